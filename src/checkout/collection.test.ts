/*
 * Runs the search hook through a race between locating the device and other actions of the
 * shopper. Each step goes through `search`, which returns the point after the hook has rendered
 * again.
 */
import { act, renderHook } from '@testing-library/react-native'
import { useSearchPoint } from './collection'

const here = { latitude: 55.95, longitude: -3.19 }

it('drops a position that comes after a town was chosen, or after the screen has closed', () => {
  const { result, unmount } = renderHook(() => useSearchPoint())
  const search = (step: () => unknown) => {
    act(() => void step())
    return result.current.point
  }
  search(() => result.current.searchHere())
  expect(search(() => result.current.searchHere(here))).toEqual(here)

  expect(search(() => result.current.searchHere())).toBeUndefined()
  search(() => result.current.searchTown(51, -2))
  expect(search(() => result.current.searchHere(here))).toEqual({ latitude: 51, longitude: -2 })

  search(() => result.current.searchHere())
  // Closing clears the flag for locating, so the late position is refused.
  unmount()
  expect(result.current.searchHere(here)).toBe(false)
})
