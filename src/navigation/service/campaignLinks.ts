import { appsFlyer } from '@/platform/appsFlyer'
import { originOf } from '@/platform/webPage/originOf'
import { getCampaignHost } from '@/utils/buildConfiguration'

/** What the attribution service reports about a campaign. */
type DeepLinkResult = { deepLinkStatus?: string; data?: { deep_link_value?: unknown } }

/** Returns the campaign's link, for `openLink`. A result with a failure status may carry a link too. */
export function getCampaignLink({ deepLinkStatus, data }: DeepLinkResult): string | undefined {
  const link = data?.deep_link_value
  return deepLinkStatus !== 'NOT_FOUND' && typeof link === 'string' && link ? link : undefined
}

/** The attribution service reads these addresses, and then names the page that a campaign advertises. */
export function isCampaign(link: string): boolean {
  const host = getCampaignHost()
  return !!host && [`https://${host}`, `http://${host}`].includes(originOf(link) ?? '')
}

/** Asks the service for the page of a campaign's address that was pressed within the app. */
export async function findCampaignPage(address: string): Promise<string | undefined> {
  const result = await appsFlyer.readLink(address).catch(() => undefined)
  const page = result && getCampaignLink(result)
  return page && !isCampaign(page) ? page : undefined
}
