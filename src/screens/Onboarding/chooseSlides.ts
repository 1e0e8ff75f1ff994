import { NoAnswer } from '@/backend/failures'
import { within } from '@/backend/timeLimit'
import { initPermissions, isDeviceCompatible } from '@/hooks/permissions'
import { device } from '@/platform/device'
import { asyncFilter } from '@/utils/arrays'
import { logError } from '@/utils/log'
import type { OnboardingSlideData } from './onboardingSlides'

/** How long to wait for a permission status, in milliseconds. Meanwhile a new shopper is looking at an empty page. */
const PERMISSION_CHECK_TIMEOUT = 3000

const findOut = <T>(answer: Promise<T>, message: string) =>
  within(PERMISSION_CHECK_TIMEOUT, () => answer).catch((error: unknown) => {
    if (!(error instanceof NoAnswer)) logError({ scope: 'Onboarding', message, error })
  })

/** Chooses the slides for this shopper and phone. A slide is skipped if its check fails or takes too long. */
export async function chooseSlides(
  slides: OnboardingSlideData[],
  provisionalNotificationsEnabled: boolean,
): Promise<OnboardingSlideData[]> {
  const required = await asyncFilter(
    slides,
    async ({ isRequired }) =>
      !isRequired || findOut(isRequired(), 'Whether a slide is needed was not found out'),
  )
  if (provisionalNotificationsEnabled && isDeviceCompatible()) {
    await findOut(initPermissions(), 'Provisional notifications were not asked for')
  }
  return required.filter(({ showForAndroid }) => showForAndroid || device.os !== 'android')
}
