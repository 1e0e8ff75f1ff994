import { CombinedGraphQLErrors, ServerError } from '@apollo/client/errors'
import { createLog } from '@/utils/log'
import { logSink } from '@/utils/logSink'

/** Logs only the fields that describe the fault: the whole error includes the request, and may be circular. */
export function logHelpCentreError(error: Error): void {
  const known = {
    message: error.message,
    errors: CombinedGraphQLErrors.is(error) ? error.errors : undefined,
    status: ServerError.is(error) ? error.statusCode : undefined,
  }
  const meta = { error: JSON.stringify(known, null, 2) }
  logSink.error(`Help Center error: ${error.message}`, createLog(undefined, meta))
}
