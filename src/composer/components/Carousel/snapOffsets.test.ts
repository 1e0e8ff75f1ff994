import { snapOffsets } from './snapOffsets'

it.each([
  ['with margins', { width: 280, spacing: 10, offset: 10 }, [0, 290, 580]],
  ['from edge to edge', { width: 300, spacing: 0, offset: 0 }, [0, 300, 600]],
  // The last slide cannot scroll that far, because the content ends at 555.
  ['with a part of the next one in view', { width: 271.8, spacing: 10, offset: 10 }, [0, 278, 560]],
])('stops in the right places for slides %s', (_, slides, offsets) => {
  expect(snapOffsets({ ...slides, count: 3, screenWidth: 300 })).toEqual(offsets)
})
