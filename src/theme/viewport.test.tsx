import { act, renderHook } from '@testing-library/react-native'
import { Dimensions } from 'react-native'
import { useViewportContext } from './viewport'
import { ViewportProvider } from './ViewportProvider'

it('follows the width of the window, both bounds belonging to the wider class', () => {
  const { result } = renderHook(useViewportContext, { wrapper: ViewportProvider })
  const classAt = (width: number) => {
    const window = { width, height: 800, scale: 2, fontScale: 1 }
    act(() => Dimensions.set({ window, screen: window }))
    return result.current.deviceViewport
  }
  expect([767, 768, 1023, 1024].map(classAt)).toEqual(['SMALL', 'MEDIUM', 'MEDIUM', 'LARGE'])
})
