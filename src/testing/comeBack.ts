import { act } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { HOUR } from '@/utils/freshness'

/** Has the shopper leave the app and come back to it after some hours. What is fetched then counts as fetched now. */
export async function comeBackAfter(hours: number): Promise<void> {
  const now = Date.now()
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + hours * HOUR)
  for (const state of ['background', 'active'] as const)
    act(() => jest.mocked(AppState.addEventListener).mock.calls.forEach(([, change]) => change(state)))
  clock.mockRestore()
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)))
}
