import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser'
import { device } from '../device'

let handedOut: string | undefined

export const noteHandedOut = (link: string): void => {
  handedOut = link
}

/**
 * Returns whether a link is one that the app has just handed to the system, because only the site has that page.
 * Android routes the retailer's addresses straight back to this app. It is true only once per link, because the same one
 * may later come from outside.
 */
export function isReturned(link: string): boolean {
  if (device.os !== 'android' || link !== handedOut) return false
  handedOut = undefined
  return true
}

/** Opens a web address in Android's browser, even if an app claims it. Rejects when there is no browser. */
export async function openInBrowser(link: string): Promise<void> {
  const browsers = await getCustomTabsSupportingBrowsersAsync()
  const browserPackage =
    browsers.defaultBrowserPackage ?? browsers.preferredBrowserPackage ?? browsers.browserPackages[0]
  // Without a package Android would hand our own addresses back to this app, again and again.
  if (!browserPackage) throw new Error('There is no browser')
  // As a separate task, the page would stay open when the shopper goes back to their mail, and Android would bring it to
  // the front again in place of the next one.
  await openBrowserAsync(link, { browserPackage, createTask: false })
}
