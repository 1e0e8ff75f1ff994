/*
 * Changes the window under a mounted provider and checks the widths on both sides of each limit.
 */
import { act, renderHook } from '@testing-library/react-native'
import { Dimensions } from 'react-native'
import { useViewportContext } from './viewport'
import { ViewportProvider } from './ViewportProvider'

it('counts a window as medium from a width of 768, and as large from 1024', () => {
  const { result } = renderHook(useViewportContext, { wrapper: ViewportProvider })
  const classAt = (width: number) => {
    const window = { width, height: 800, scale: 2, fontScale: 1 }
    // `act` applies the update before the result is read; otherwise the class could still be the
    // previous one.
    act(() => Dimensions.set({ window, screen: window }))
    return result.current.deviceViewport
  }
  expect([767, 768, 1023, 1024].map(classAt)).toEqual(['SMALL', 'MEDIUM', 'MEDIUM', 'LARGE'])
})
