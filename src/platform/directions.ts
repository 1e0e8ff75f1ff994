import { device } from './device'

const start =
  device.os === 'ios'
    ? 'https://maps.apple.com/?daddr='
    : 'https://www.google.com/maps/dir/?api=1&destination='

/** Opens the device's maps application with the way from here to a place, which is found by its name and address. */
export const directionsTo = (destination: string): string => start + encodeURIComponent(destination)
