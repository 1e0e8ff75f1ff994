/*
 * Checks which top inset the header uses for its padding.
 */
import { render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Header } from './Header'

it("stays below the buttons of an iPad's window", () => {
  // The plain top of 24 differs from the corner-adapted 40, so the result shows which one was
  // taken.
  const insets = { top: 24, bottom: 0, left: 0, right: 0 }
  const frame = { x: 0, y: 0, width: 820, height: 1180 }
  render(
    <SafeAreaProvider initialMetrics={{ insets, frame, verticalCornerAdaptedInsets: { ...insets, top: 40 } }}>
      <Header headerTestId="header" />
    </SafeAreaProvider>,
  )
  expect(screen.getByTestId('header')).toHaveStyle({ paddingTop: 40 })
})
