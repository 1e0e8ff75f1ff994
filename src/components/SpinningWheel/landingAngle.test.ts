import { sites } from '../../../sandbox/regions/sites'
import { wheelOf } from '../../../sandbox/content/wheel'
import { landingAngle, POINTER_ANGLE } from './landingAngle'

it('stops the wheel with the winning segment under the pointer', () => {
  for (const site of sites) {
    const { svg, segments } = wheelOf(site)
    // The middle of each segment, clockwise from the top.
    const middles = [...svg.matchAll(/translate\(200 200\) rotate\((-?[\d.]+)\)/g)].map(([, turn]) =>
      Number(turn),
    )
    expect(middles).toHaveLength(segments.length)
    const stops = middles.map((middle, i) => (middle + landingAngle(i, segments.length)) % 360)
    expect(stops).toEqual(segments.map(() => POINTER_ANGLE))
  }
})
