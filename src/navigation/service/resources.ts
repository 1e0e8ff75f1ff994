/*
 * Pairs the identifier of each legal or information text with a title. The identifiers are fixed,
 * while the titles are translated anew on each call, so a map that is kept across a change of
 * language still holds the old ones.
 */
import { translateTemplate } from '@/regional/translation'

/** The legal and information texts that the route "Resource" can show. */
export const ResourceType = {
  DATA_PRIVACY: 'Resource:DataPrivacy',
  DISCOUNTS_TERMS_CONDITIONS: 'Resource:DiscountTermsAndConditions',
  OCL_TERMS_CONDITIONS: 'Resource:OCLTermsAndConditions',
  TERMS_CONDITIONS: 'Resource:TermsAndConditions',
  REVIEWS_TERMS_CONDITIONS: 'Resource:ReviewsTermsAndConditions',
  CLICK_AND_COLLECT: 'Resource:ClickAndCollectTermsAndConditions',
  NEWSLETTER_TERMS_CONDITIONS: 'Resource:NewsletterTermsAndConditions',
  SOCIAL_MEDIA_TERMS_CONDITIONS: 'Resource:SocialMediaTermsAndConditions',
} as const
/**
 * The union of the strings, such as 'Resource:DataPrivacy', not of the keys. The route "Resource"
 * declares its parameter as a plain `string`, so the compiler does not check it against this type.
 */
export type ResourceType = (typeof ResourceType)[keyof typeof ResourceType]

/** Returns the resources' titles in the current language. */
export const getResourceMap = (): Record<ResourceType, string> => ({
  [ResourceType.DATA_PRIVACY]: translateTemplate`Data privacy`,
  [ResourceType.DISCOUNTS_TERMS_CONDITIONS]: translateTemplate`Discounts explained`,
  [ResourceType.OCL_TERMS_CONDITIONS]: translateTemplate`OCL Terms & conditions`,
  [ResourceType.TERMS_CONDITIONS]: translateTemplate`Terms & conditions`,
  [ResourceType.REVIEWS_TERMS_CONDITIONS]: translateTemplate`Customer reviews terms & conditions`,
  [ResourceType.CLICK_AND_COLLECT]: translateTemplate`Click & Collect`,
  [ResourceType.NEWSLETTER_TERMS_CONDITIONS]: translateTemplate`Newsletter terms & conditions`,
  [ResourceType.SOCIAL_MEDIA_TERMS_CONDITIONS]: translateTemplate`Social Media terms & conditions`,
})
