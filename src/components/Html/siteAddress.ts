/**
 * Completes an address that begins with a slash, as it is written on the retailer's site. In the app it would be taken
 * for one of the app's own pages.
 */
export const siteAddress = (address: string, sitePrefix = ''): string =>
  address.startsWith('//') ? `https:${address}` : address.startsWith('/') ? sitePrefix + address : address
