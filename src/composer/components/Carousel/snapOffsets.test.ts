import { snapOffsets } from './snapOffsets'

it.each([
  ['with margins', { count: 3, width: 280, spacing: 10, offset: 10 }, [280, 570, 850]],
  ['from edge to edge', { count: 3, width: 300, spacing: 0, offset: 0 }, [300, 600, 900]],
  // Each value counts on from the rounded one before it.
  ['of broken width', { count: 4, width: 351.3, spacing: 10, offset: 10 }, [351, 712, 1073, 1424]],
  ['of which there is one', { count: 1, width: 280, spacing: 10, offset: 10 }, [280]],
])('stops at slides %s', (_, slides, offsets) => {
  expect(snapOffsets(slides)).toEqual(offsets)
})
