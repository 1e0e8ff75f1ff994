import { initPermissions, isDeviceCompatible } from '@/hooks/permissions'
import { device } from '@/platform/device'
import { logError } from '@/utils/log'
import { nothingAfter } from '@/utils/nothingAfter'
import type { OnboardingSlideData } from './onboardingSlides'

/** How long the phone may take to say what it allows, in milliseconds: a new shopper is looking at an empty page. */
const PATIENCE = 3000

const failed = (message: string) => (failure: unknown) =>
  logError({ scope: 'Onboarding', message, error: String(failure) })

const inTime = <T>(answer: Promise<T>, message: string) =>
  Promise.race([answer.catch(failed(message)), nothingAfter(PATIENCE)])

/** The slides for this shopper and phone. What cannot be found out is not asked, and holds up nothing. */
export async function chooseSlides(
  slides: OnboardingSlideData[],
  provisionalNotificationsEnabled: boolean,
): Promise<OnboardingSlideData[]> {
  const required = await Promise.all(
    slides.map(
      ({ isRequired }) => !isRequired || inTime(isRequired(), 'Whether a slide is needed was not found out'),
    ),
  )
  if (provisionalNotificationsEnabled && isDeviceCompatible()) {
    await inTime(initPermissions(), 'Provisional notifications were not asked for')
  }
  return slides.filter(
    ({ showForAndroid }, index) => required[index] && (showForAndroid || device.os !== 'android'),
  )
}
