import { RequestFailed } from '@/backend/failures'
import { apiRequest } from '@/backend/request'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { useCheckFailedJoin } from '@/loyalty/useCheckFailedJoin'

type SignUpPayload = { email: string; firstName: string; lastName: string; ochId: string }

export async function oclSignUpRequest(payload?: SignUpPayload): Promise<unknown> {
  if (!payload) throw new Error('Request parameters empty')
  const response = await apiRequest('/ocl/signup', { method: 'PUT', body: JSON.stringify(payload) })
  if (!response.ok)
    throw new RequestFailed(response.status, `Failed to sign up user "${payload.ochId}" for OCL`)
  return response.json()
}

export function useOclSignUp() {
  const checkFailedJoin = useCheckFailedJoin()
  return useAsyncStatus((payload: SignUpPayload) =>
    oclSignUpRequest(payload).catch(async (failure: unknown) => {
      const isRefused = failure instanceof RequestFailed && failure.status < 500
      if ((await checkFailedJoin({ wasAnswerLost: !isRefused })) !== 'joined') throw failure
    }),
  )
}
