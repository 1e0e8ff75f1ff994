import { initPermissions, isDeviceCompatible } from '@/hooks/permissions'
import { device } from '@/platform/device'
import { asyncFilter } from '@/utils/arrays'
import { inTime } from '@/utils/inTime'
import { logError } from '@/utils/log'
import type { OnboardingSlideData } from './onboardingSlides'

/** How long the phone may take to say what it allows, in milliseconds: a new shopper is looking at an empty page. */
const PATIENCE = 3000

const findOut = <T>(answer: Promise<T>, message: string) =>
  inTime(answer, PATIENCE).catch((error: unknown) => logError({ scope: 'Onboarding', message, error }))

/** The slides for this shopper and phone. What cannot be found out is not asked, and holds up nothing. */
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
