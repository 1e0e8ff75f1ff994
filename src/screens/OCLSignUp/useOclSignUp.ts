/*
 * Sends the sign-up and decides what a failure really means. A failed request may still have
 * created a card, so the loyalty state is checked before the failure is passed on.
 */
import { isRequestRefused, NoRecord } from '@/backend/failures'
import { sendRestWrite } from '@/backend/sendRestWrite'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { useTellIfLeft } from '@/hooks/useTellIfLeft'
import { useCheckFailedJoin } from '@/loyalty/useCheckFailedJoin'

type SignUpPayload = { email: string; firstName: string; lastName: string; ochId: string }

export async function oclSignUpRequest(payload?: SignUpPayload): Promise<unknown> {
  if (!payload) throw new Error('Request parameters empty')
  const message = `Failed to sign up user "${payload.ochId}" for OCL`
  const record = await sendRestWrite('PUT', '/ocl/signup', payload, message)
  // An empty answer counts as a failure, so a resolved request always carries a record.
  if (!record) throw new NoRecord()
  return record
}

export function useOclSignUp() {
  const checkFailedJoin = useCheckFailedJoin()
  const tellIfLeft = useTellIfLeft()
  return useAsyncStatus(async (payload: SignUpPayload) => {
    const join = oclSignUpRequest(payload).then(
      () => 'joined',
      async (failure: unknown) => {
        // Only a refusal proves that the backend answered; after any other failure the join may
        // have gone through.
        const status = await checkFailedJoin({ wasAnswerLost: !isRequestRefused(failure) })
        // Without a card the original failure is thrown on, so callers see its real cause.
        if (status === 'noCard') throw failure
        return status
      },
    )
    // A member has left for their card by now, and must not be told there that something went wrong.
    if ((await tellIfLeft(join)) === 'member') throw new Error('The shopper has a card already')
  })
}
