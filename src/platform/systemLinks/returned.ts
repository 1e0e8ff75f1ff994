import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { device } from '../device'

let handedOut: string | undefined

export const noteHandedOut = (link: string): void => {
  handedOut = link
}

/**
 * Returns whether a link is one that the app has just handed to the system, because only the site has that page.
 * Android routes the retailer's addresses straight back to this app. It is true only once per link: without a browser
 * the link would keep coming back.
 */
export function isReturned(link: string): boolean {
  if (device.os !== 'android' || link !== handedOut) return false
  handedOut = undefined
  return true
}

/** Opens a web address in the browser, even if an app claims it. Rejects when there is no browser. */
export async function openInBrowser(link: string): Promise<void> {
  const { defaultBrowserPackage, preferredBrowserPackage } = await getCustomTabsSupportingBrowsersAsync()
  await openBrowserAsync(link, { browserPackage: defaultBrowserPackage ?? preferredBrowserPackage })
}
