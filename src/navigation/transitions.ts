import { device } from '@/platform/device'

const isAndroid = device.os === 'android'

/** The animation for screens that open as a sheet. iOS slides those up by default. */
export const fromBottom = { animation: isAndroid ? 'slide_from_bottom' : 'default' } as const

export const fade = { animation: isAndroid ? 'default' : 'fade', animationMatchesGesture: true } as const
