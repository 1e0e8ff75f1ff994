/*
 * Sets the width limits of the size classes and the context that carries the current class.
 * Without a provider the context stays at small, whereas `useIsTablet` measures the window itself
 * and needs none.
 */
import { createContext, use } from 'react'
import { useWindowSize } from '@/platform/size'

/** The smallest window width of each size class. */
export const ViewportSize = { SMALL: 375, MEDIUM: 768, LARGE: 1024 } as const

export const DeviceViewport = { SMALL: 'SMALL', MEDIUM: 'MEDIUM', LARGE: 'LARGE' } as const
export type DeviceViewport = keyof typeof DeviceViewport

export const defaultContext: { deviceViewport: DeviceViewport } = { deviceViewport: DeviceViewport.SMALL }
export const ViewportContext = createContext(defaultContext)
export const useViewportContext = () => use(ViewportContext)

export const useIsTablet = (): boolean => useWindowSize().width >= ViewportSize.MEDIUM
