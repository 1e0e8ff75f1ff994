import type { GetCmsResourcesQuery } from '@/backend/documents/GetCMSResources.generated'
import { ResourceType } from '@/navigation/service/resources'

type Entry = keyof NonNullable<GetCmsResourcesQuery['cmsResources']>

/** The content service has other names for some of the resources. */
const entries: Record<ResourceType, Entry> = {
  [ResourceType.DATA_PRIVACY]: 'dataPrivacy',
  [ResourceType.DISCOUNTS_TERMS_CONDITIONS]: 'discountsTermsAndConditions',
  [ResourceType.OCL_TERMS_CONDITIONS]: 'promotionsTermsAndConditions',
  [ResourceType.TERMS_CONDITIONS]: 'termsAndConditions',
  [ResourceType.REVIEWS_TERMS_CONDITIONS]: 'reviewsTermsAndConditions',
  [ResourceType.CLICK_AND_COLLECT]: 'checkoutClickAndCollect',
  [ResourceType.NEWSLETTER_TERMS_CONDITIONS]: 'newsletterTermsAndConditions',
  [ResourceType.SOCIAL_MEDIA_TERMS_CONDITIONS]: 'socialMediaTermsAndConditions',
}

/** Returns the resource's HTML, if the response holds it. */
export const renderResourceContent = (type: ResourceType | undefined, data: GetCmsResourcesQuery) =>
  type && data.cmsResources?.[entries[type]]?.content
