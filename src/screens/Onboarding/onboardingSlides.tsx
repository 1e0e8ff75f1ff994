/*
 * Defines the content of the onboarding slides and the conditions under which they apply.
 * getOnboardingSlides builds a fresh list for the given translation tag and shopper, joining
 * texts, colours and a picture to an Actions component. Nothing is filtered here: a slide carries
 * showForAndroid as a plain value and may carry isRequired as a check to run later, so the caller
 * still has to choose. The shopper's state is captured at the call, so a change such as a sign-in
 * needs a new list.
 */
import type { ComponentType, ReactNode } from 'react'
import type { ImageSource } from '@/components/Image/imageSource'
import {
  canAskForATTPermission,
  canAskForNotificationsPermission,
  isDeviceCompatible,
} from '@/hooks/permissions'
import { device } from '@/platform/device'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import type { TranslationTag } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { ANDROID_MAX_API_LEVEL } from '@/utils/buildConfiguration'
import {
  AccountActions,
  LoyaltyActions,
  NotificationActions,
  TrackingActions,
  WelcomeActions,
  type SlideActionsProps,
} from './components/actions'
import { PrivacyPolicyLink } from './components/PrivacyPolicyLink'

export type OnboardingSlideData = {
  title: string
  titleAccessibilityLabel: string
  titleAccessibilityHint: string
  description: string
  backgroundColorTop: string
  backgroundColorBottom: string
  onboardingSlideTestID: string
  image: ImageSource
  /**
   * Worked out while the list is built, so it can be read at once, whereas isRequired has to be
   * awaited.
   */
  showForAndroid: boolean
  /** Without this function, the slide is always shown. */
  isRequired?(): Promise<boolean>
  /**
   * An element that is ready to render, unlike Actions.
   */
  secondaryContent?: ReactNode
  /**
   * A component and not an element, so that whoever shows the slide can pass in the current
   * callbacks and loading flag.
   */
  Actions: ComponentType<SlideActionsProps>
}

/**
 * The paths are written out because the bundler resolves require calls at build time and cannot
 * follow a path that is put together at run time.
 */
const graphics = {
  welcome: require('../../../assets/images/graphics/graphic-1.svg'),
  tracking: require('../../../assets/images/graphics/graphic-3.svg'),
  notifications: require('../../../assets/images/graphics/graphic-4.svg'),
  loyalty: require('../../../assets/images/graphics/ocl-card.svg'),
  account: require('../../../assets/images/graphics/graphic-5.svg'),
}

/**
 * Joins paragraphs for the accessibility hints: two sentences with an empty line between them end
 * up with a single space between them. A lone line break is left as it is.
 */
const inOneParagraph = (text: string) => text.replaceAll('\n\n', ' ')

/** Returns all slides in order. Each one says whether it applies to this shopper and phone. */
export const getOnboardingSlides = (
  t7e: TranslationTag,
  isLoggedIn: boolean,
  provisionalNotificationsEnabled: boolean,
  hasOcl: boolean,
): OnboardingSlideData[] => {
  // The long texts are constants because a slide uses them twice, as its description and as its
  // accessibility hint. Sharing them keeps the hint in step with what is on screen.
  const welcome = t7e`Welcome to the Fernhall app, the UK's leading health and wellness destination. Start your wellness journey today.`
  const tracking = t7e`We'd like to give you the most personalised experience, and ads that are more to your taste.\n\nAllowing this doesn't give us access to any new types of information.`
  const notifications = t7e`Don't miss out on app-exclusive offers and the latest updates, products and content.\n\nPlease allow notifications, so that we can tell you about the things you like.`
  // With '£' as the symbol this gives '£3', and without a symbol a bare '3' instead of
  // 'undefined3'. The amount enters the translated text below as a value, apart from its words.
  const pointsForJoining = `${sharedRegionConfig.currencySymbol ?? ''}3`
  const account = t7e`With an online account we save your details for a faster checkout. You can also track your orders, see your order history and access your Orchard Club account.`

  return [
    {
      title: t7e`Welcome`,
      titleAccessibilityLabel: t7e`Welcome`,
      titleAccessibilityHint: welcome,
      description: welcome,
      backgroundColorTop: Colours.MINT_75_TINT,
      backgroundColorBottom: Colours.MINT,
      onboardingSlideTestID: 'onboarding-slide-welcome',
      image: graphics.welcome,
      showForAndroid: true,
      Actions: WelcomeActions,
    },
    {
      title: t7e`Personalising your experience`,
      titleAccessibilityLabel: t7e`Set your app tracking preferences`,
      titleAccessibilityHint: inOneParagraph(tracking),
      description: tracking,
      backgroundColorTop: Colours.BLUSH_75_TINT,
      backgroundColorBottom: Colours.BLUSH,
      onboardingSlideTestID: 'onboarding-slide-att',
      image: graphics.tracking,
      showForAndroid: false,
      isRequired: canAskForATTPermission,
      Actions: TrackingActions,
    },
    {
      title: t7e`Let's keep in touch`,
      titleAccessibilityLabel: t7e`Set notification preferences`,
      titleAccessibilityHint: inOneParagraph(notifications),
      description: notifications,
      backgroundColorTop: Colours.POWDER_75_TINT,
      backgroundColorBottom: Colours.POWDER,
      onboardingSlideTestID: 'onboarding-slide-notifications',
      image: graphics.notifications,
      // Earlier Android versions do not ask for this permission.
      showForAndroid: Number(device.systemVersion) >= ANDROID_MAX_API_LEVEL,
      // If provisional notifications are on and the device is compatible, the bracket is true, its
      // negation is false, and the permission is not even looked up. Otherwise
      // canAskForNotificationsPermission decides. For example, with the feature on and an
      // incompatible device, !(true && false) is true, so its answer is the result.
      isRequired: async () =>
        !(provisionalNotificationsEnabled && isDeviceCompatible()) && canAskForNotificationsPermission(),
      secondaryContent: <PrivacyPolicyLink />,
      Actions: NotificationActions,
    },
    {
      title: t7e`Orchard Club`,
      titleAccessibilityLabel: t7e`Orchard Club`,
      titleAccessibilityHint: t7e`Orchard Club`,
      description: t7e`Collect points when you shop and turn them into money-off vouchers.\n\nMembers also get exclusive member-only offers, and ${pointsForJoining} worth of points for joining.`,
      backgroundColorTop: Colours.KELP_75_TINT,
      backgroundColorBottom: Colours.KELP,
      onboardingSlideTestID: 'onboarding-slide-ocl',
      image: graphics.loyalty,
      showForAndroid: true,
      // False only for a signed-in shopper who already has OCL. While signed out, hasOcl makes no
      // difference and the slide is required.
      isRequired: async () => !isLoggedIn || !hasOcl,
      Actions: LoyaltyActions,
    },
    {
      title: t7e`Create an account`,
      titleAccessibilityLabel: t7e`Create an account`,
      titleAccessibilityHint: account,
      description: account,
      backgroundColorTop: Colours.KELP_75_TINT,
      backgroundColorBottom: Colours.KELP,
      onboardingSlideTestID: 'onboarding-slide-authentication',
      image: graphics.account,
      showForAndroid: true,
      // Depends on the sign-in alone. A signed-in shopper without OCL needs the loyalty slide but
      // not this one, so the loyalty slide can be the last.
      isRequired: async () => !isLoggedIn,
      Actions: AccountActions,
    },
  ]
}
