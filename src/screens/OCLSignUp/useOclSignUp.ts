import { isRequestRefused, NoRecord } from '@/backend/failures'
import { sendRestWrite } from '@/backend/sendRestWrite'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { useCheckFailedJoin } from '@/loyalty/useCheckFailedJoin'

type SignUpPayload = { email: string; firstName: string; lastName: string; ochId: string }

export async function oclSignUpRequest(payload?: SignUpPayload): Promise<unknown> {
  if (!payload) throw new Error('Request parameters empty')
  const message = `Failed to sign up user "${payload.ochId}" for OCL`
  const record = await sendRestWrite('PUT', '/ocl/signup', payload, message)
  if (!record) throw new NoRecord()
  return record
}

export function useOclSignUp() {
  const checkFailedJoin = useCheckFailedJoin()
  return useAsyncStatus((payload: SignUpPayload) =>
    oclSignUpRequest(payload).catch(async (failure: unknown) => {
      if ((await checkFailedJoin({ wasAnswerLost: !isRequestRefused(failure) })) !== 'joined') throw failure
    }),
  )
}
