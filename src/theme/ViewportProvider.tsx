/*
 * Sorts the current window width into one of three size classes and shares the class through
 * context, so that it follows a resized window.
 */
import type { PropsWithChildren } from 'react'
import { useWindowSize } from '@/platform/size'
import { DeviceViewport, ViewportContext, ViewportSize } from './viewport'

/**
 * The widest class is tested first; any width below 768 is small, even one under 375.
 */
const classOf = (width: number): DeviceViewport =>
  width >= ViewportSize.LARGE
    ? DeviceViewport.LARGE
    : width >= ViewportSize.MEDIUM
      ? DeviceViewport.MEDIUM
      : DeviceViewport.SMALL

export function ViewportProvider({ children }: PropsWithChildren) {
  const deviceViewport = classOf(useWindowSize().width)
  return <ViewportContext value={{ deviceViewport }}>{children}</ViewportContext>
}
