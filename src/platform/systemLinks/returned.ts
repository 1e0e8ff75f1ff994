import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { device } from '../device'

let handedOut: string | undefined

export const noteHandedOut = (link: string): void => {
  handedOut = link
}

/**
 * Android hands the retailer's addresses to this app, even when they come from it because only the site has the page.
 * Says so once for each: without a browser it would come back for ever.
 */
export function isReturned(link: string): boolean {
  if (device.os !== 'android' || link !== handedOut) return false
  handedOut = undefined
  return true
}

/** Opens a web address in the browser, whichever app it belongs to. Rejects where there is none. */
export async function openInBrowser(link: string): Promise<void> {
  const { defaultBrowserPackage, preferredBrowserPackage } = await getCustomTabsSupportingBrowsersAsync()
  await openBrowserAsync(link, { browserPackage: defaultBrowserPackage ?? preferredBrowserPackage })
}
