import { device } from './device'

const start =
  device.os === 'ios'
    ? 'https://maps.apple.com/?daddr='
    : 'https://www.google.com/maps/dir/?api=1&destination='

/** Returns the link that opens the device's maps app with directions to a place, given by its name and address. */
export const directionsTo = (destination: string): string => start + encodeURIComponent(destination)
