import { act, render, screen } from '@testing-library/react-native'
import { Dimensions, StyleSheet, type TextStyle } from 'react-native'
import { device } from '@/platform/device'
import { FontStyle, LineHeight } from '@/theme/typeScale'
import { Text } from './Text'

const setTextSize = (fontScale: number) =>
  act(() => Dimensions.set({ window: { ...Dimensions.get('window'), fontScale } }))
beforeEach(() => setTextSize(1))

it.each([
  ['android', '12', 2],
  ['android', '16', 1],
  ['ios', '26.1', 1],
] as const)('keeps the lines of an enlarged heading together on %s %s', (os, systemVersion, enlarged) => {
  jest.replaceProperty(device, 'os', os)
  jest.replaceProperty(device, 'systemVersion', systemVersion)
  render(
    <Text textTestId="heading" fontStyle={FontStyle.HEADING_ONE}>
      The Leafline
    </Text>,
  )
  const lineHeight = () =>
    (StyleSheet.flatten(screen.getByTestId('heading').props.style) as TextStyle).lineHeight
  expect(lineHeight()).toBe(LineHeight.HEADING_ONE)
  setTextSize(2)
  // The system multiplies this by the size of texts.
  expect(lineHeight()).toBe(LineHeight.HEADING_ONE / enlarged)
})
