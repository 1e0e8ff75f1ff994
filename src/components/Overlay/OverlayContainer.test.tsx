/*
 * Checks that overlays hide what they cover, both from screen readers and from view while one
 * layer replaces another.
 */
import { act, render, screen } from '@testing-library/react-native'
import { animatedStyleOf } from '@/testing/animatedStyleOf'
import { Text } from '../Text/Text'
import { OverlayStatus } from './OverlayStatus'
import { OverlayLoader } from './OverlayLoader'

type State = { isChecking?: boolean; loading?: boolean; hasFailed?: boolean }

/**
 * Nests the layers as a page would: the check lies outside, the loader and the error inside. "0
 * points" is the unfinished content that must not show through.
 */
const page = ({ isChecking = false, loading = false, hasFailed = false }: State) => (
  <OverlayLoader loading={isChecking} overlayLoaderTestId="check">
    <OverlayStatus loading={loading} hasFailed={hasFailed} errorTestId="error" loaderTestId="loader">
      <Text>0 points</Text>
    </OverlayStatus>
  </OverlayLoader>
)

// Fake timers let a test stop in the middle of a fade.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// Text queries skip elements hidden from accessibility, so finding "Vegan" means that a screen
// reader can reach it.
it('leaves its children to screen readers only if they are to keep their place', () => {
  const covered = (keepsFocus: boolean) => (
    <OverlayLoader loading keepsFocus={keepsFocus}>
      <Text>Vegan</Text>
    </OverlayLoader>
  )
  const { rerender } = render(covered(true))
  expect(screen.getByText('Vegan')).toBeOnTheScreen()
  rerender(covered(false))
  expect(screen.queryByText('Vegan')).toBeNull()
})

it.each<[string, State, State]>([
  ['a check gives way to a loader', { isChecking: true }, { loading: true }],
  ['a loader gives way to an error', { loading: true }, { hasFailed: true }],
  ['an error gives way to a loader', { hasFailed: true }, { loading: true }],
])('keeps unfinished content covered while %s', (_, before, after) => {
  const { rerender } = render(page(before))
  rerender(page(after))
  // The fade lasts 320 ms, so at 100 ms two crossing layers would both be partly transparent.
  act(() => jest.advanceTimersByTime(100))
  const opacities = ['check', 'loader', 'error'].flatMap((id) => {
    // A layer may itself be hidden from accessibility at this point, but its opacity still counts.
    const layer = screen.queryByTestId(`${id}-animated`, { includeHiddenElements: true })
    return layer ? animatedStyleOf(layer).opacity : []
  })
  expect(opacities).toContain(1)
})
