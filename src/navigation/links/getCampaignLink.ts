/** What the attribution service reports about the campaign that led here. */
export type DeepLinkResult = { deepLinkStatus?: string; data?: { deep_link_value?: unknown } }

/** The campaign's link, for `openLink`. A status of failure may come with one, too. */
export function getCampaignLink({ deepLinkStatus, data }: DeepLinkResult): string | undefined {
  const link = data?.deep_link_value
  return deepLinkStatus !== 'NOT_FOUND' && typeof link === 'string' && link ? link : undefined
}
