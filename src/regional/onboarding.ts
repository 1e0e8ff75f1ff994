import { get, remove } from '@/platform/asyncStore'
import { syncStore } from '@/platform/syncStore'
import { logError } from '@/utils/log'

export const ONBOARDING_ID = 'ONBOARDING_STORAGE_ID'
export const ONBOARDING_KEY = 'ONBOARDING_COMPLETED_FLAG'

const MIGRATED_KEY = 'onboarding-completed-migrated'
/** Earlier versions kept the flag under this key, as a string in the asynchronous storage. */
const LEGACY_KEY = 'fh-onboarding-status'

const store = () => syncStore(ONBOARDING_ID)

/** Returns false for a new shopper. Any stored value counts as completed, because an earlier version stored strings. */
export const getOnboardingCompleted = (): boolean => store().contains(ONBOARDING_KEY)

export function setOnboardingCompleted(): void {
  try {
    store().set(ONBOARDING_KEY, true)
  } catch (failure) {
    logError({
      scope: 'Onboarding',
      message: 'Persisting onboarding completed flag failed',
      error: failure,
    })
  }
}

export const resetOnboardingCompleted = (): void => void store().remove(ONBOARDING_KEY)

/** The migration is tried only once, so that a failure does not hold up every later start. */
async function moveLegacyFlag() {
  try {
    if ((await get(LEGACY_KEY)) === null) return
    store().set(ONBOARDING_KEY, true)
    await remove(LEGACY_KEY)
  } finally {
    store().set(MIGRATED_KEY, true)
  }
}

/** Await this before the flag is first read. Full storage does not make it fail. */
export async function migrateOnboardingFromAsyncStorage(): Promise<void> {
  if (store().getBoolean(MIGRATED_KEY)) return
  await moveLegacyFlag().catch((failure: unknown) =>
    logError({
      scope: 'Onboarding',
      message: 'Moving the onboarding flag from the asynchronous store to the fast store failed',
      error: failure,
    }),
  )
}
