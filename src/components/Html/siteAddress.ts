/**
 * Completes an address as it is written on the retailer's site. In the app it would be taken for one of the app's own
 * pages. Editors write paths also without a slash, or beginning with "../".
 */
export function siteAddress(address: string, sitePrefix = ''): string {
  if (address.startsWith('//')) return `https:${address}`
  if (/^([a-z][a-z\d+.-]*:|[?#])/i.test(address)) return address
  return `${sitePrefix}/${address.replace(/^(\.{0,2}\/)+/, '')}`
}
