import { apiRequest } from '@/backend/request'
import { useAsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { useHasJoined } from '@/loyalty/useHasJoined'

type SignUpPayload = { email: string; firstName: string; lastName: string; ochId: string }

export async function oclSignUpRequest(payload?: SignUpPayload): Promise<unknown> {
  if (!payload) throw new Error('Request parameters empty')
  const response = await apiRequest('/ocl/signup', { method: 'PUT', body: JSON.stringify(payload) })
  if (!response.ok) throw new Error(`Failed to sign up user "${payload.ochId}" for OCL`)
  return response.json()
}

export function useOclSignUp() {
  const hasJoined = useHasJoined()
  return useAsyncStatus((payload: SignUpPayload) =>
    oclSignUpRequest(payload).catch(async (failure: unknown) => {
      if (!(await hasJoined())) throw failure
    }),
  )
}
