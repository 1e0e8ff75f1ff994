import { box, circle, flatPicture, stroke } from './shapes'

/** Draws three vertical or horizontal bands. */
const bands = (colours: [string, string, string], upright: boolean) =>
  colours
    .map((colour, i) => (upright ? box(i * 33.4, 0, 33.4, 100, colour) : box(0, i * 33.4, 100, 33.4, colour)))
    .join('')

const corners = 'M0 0L100 100M100 0L0 100'
const cross = 'M50 0V100M0 50H100'

/** The flags are round and keyed by country code. */
export const flags = Object.fromEntries(
  Object.entries({
    GB:
      box(0, 0, 100, 100, '#012169') +
      stroke(corners, '#ffffff', 18) +
      stroke(corners, '#c8102e', 7) +
      stroke(cross, '#ffffff', 30) +
      stroke(cross, '#c8102e', 18),
    IE: bands(['#169b62', '#ffffff', '#ff883e'], true),
    NL: bands(['#ae1c28', '#ffffff', '#21468b'], false),
  }).map(([country, drawn]) => [
    country,
    flatPicture(
      100,
      100,
      `<clipPath id="round">${circle(50, 50, 50, '#ffffff')}</clipPath><g clip-path="url(#round)">${drawn}</g>`,
    ),
  ]),
)
