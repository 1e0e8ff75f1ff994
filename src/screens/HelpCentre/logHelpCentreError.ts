import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors'
import { createLog } from '@/utils/log'
import { logSink } from '@/utils/logSink'

/** Only what tells the fault: the whole error also holds what was sent, and may refer to itself. */
export function logHelpCentreError(error: Error): void {
  const known = {
    message: error.message,
    errors: CombinedGraphQLErrors.is(error) ? error.errors : undefined,
    status: ServerError.is(error) ? error.statusCode : undefined,
  }
  const meta = { error: JSON.stringify(known, null, 2) }
  logSink.error(`Help Center error: ${error.message}`, createLog(undefined, meta))
}
