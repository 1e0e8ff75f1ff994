/*
 * Checks that a completed flag under the old asynchronous key is moved to the synchronous store
 * and deleted from its old place.
 */
import { get, save } from '@/platform/asyncStore'
import {
  getOnboardingCompleted,
  migrateOnboardingFromAsyncStorage,
  resetOnboardingCompleted,
} from './onboarding'

it('knows from an earlier version that the onboarding is done, but reads that only once', async () => {
  const legacy = 'fh-onboarding-status'
  await save(legacy, 'done')
  await migrateOnboardingFromAsyncStorage()
  expect(getOnboardingCompleted()).toBe(true)
  expect(await get(legacy)).toBeNull()

  // The reset leaves the migration marker in place, so the second run returns before it looks at
  // the old key.
  resetOnboardingCompleted()
  await save(legacy, 'done')
  await migrateOnboardingFromAsyncStorage()
  expect(getOnboardingCompleted()).toBe(false)
})
