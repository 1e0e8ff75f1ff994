import { roundAmount } from '../assortment/prices'
import { clockOf } from '../core/days'
import { inLanguageOf } from '../core/words'
import { vouchers, type Voucher, type VoucherCode } from '../baskets/vouchers'
import { lettering } from '../pictures/lettering'
import { circle, path, placed, svg } from '../pictures/shapes'
import type { Site } from '../regions/sites'

/** The last one wins nothing. */
const prizes: (VoucherCode | '')[] = ['SPIN10', 'SPINTHREE', 'SPIN5', 'SPINFIVE', 'SPIN20', '']

const colours = ['#00594c', '#c8e59a', '#fcd189', '#018476', '#ffb7ae', '#aacae6']
const isDark = (i: number) => i % 3 === 0

const angle = 360 / prizes.length

/**
 * Returns the angle of a segment's middle, clockwise from the top. The app turns the wheel by 120 degrees less one
 * segment for each after the second, and its pointer is 20 degrees past the top.
 */
const middleOf = (i: number) => (i - 1) * angle - 100

function segment(i: number, text: string) {
  const half = (angle * Math.PI) / 360
  const [x, y] = [190 * Math.sin(half), 190 * Math.cos(half)]
  const letters = lettering(
    text,
    { weight: 'bold', size: text.length > 4 ? 26 : 44 },
    { x: 0, y: -118, anchor: 'middle', fill: isDark(i) ? '#ffffff' : '#00594c' },
  )
  const piece = path(svg`M0 0L${-x} ${-y}A190 190 0 0 1 ${x} ${-y}Z`, colours[i] ?? '#ffffff')
  return placed(piece + letters, { x: 200, y: 200, turn: middleOf(i) })
}

/** Each country lets a different group play: members, everybody, or signed-in shoppers. */
const playersOf = ({ countryCode }: Site) => ({
  requiresLogin: countryCode !== 'IE',
  requiresOcl: countryCode === 'GB',
})

export function wheelOf(site: Site) {
  const say = inLanguageOf(site)
  const reduction = ({ percent, amount = 0 }: Voucher) =>
    percent ? `${percent}%` : roundAmount(amount, site)
  const segments = prizes.map((prize, i) => {
    const voucher: Voucher = prize ? vouchers[prize] : {}
    const value = reduction(voucher)
    const from = voucher.minimum ? roundAmount(voucher.minimum, site) : ''
    return {
      id: `wheel-${i}`,
      prize,
      prizeDescription: prize
        ? say([
            `You win ${value} off${from && ` when you spend ${from}`}!`,
            `Je wint ${value} korting${from && ` vanaf ${from}`}!`,
          ])
        : say([
            'No luck this time. Come back for another go!',
            'Helaas, deze keer niet. Kom terug voor nog een kans!',
          ]),
      prizeTextColor: isDark(i) ? '#ffffff' : '#00594c',
      segmentColor: colours[i],
      text: prize ? value : say(['Again', 'Nog eens']),
    }
  })
  const today = clockOf(site)
  const { requiresLogin, requiresOcl } = playersOf(site)
  return {
    // The app stores what was won under this id. It changes each month, which lets shoppers spin again.
    id: `wheel-${site.countryCode}-${today.getUTCFullYear()}-${today.getUTCMonth() + 1}`,
    title: say(['Spin & save', 'Draai & bespaar']),
    description: say([
      `One spin a month for ${requiresOcl ? 'members of Orchard Club' : 'everybody'}. What will it be?`,
      'Elke maand één keer draaien met je account. Wat wordt het?',
    ]),
    tickerColor: '#f7403a',
    requiresLogin,
    requiresOcl,
    showPrizes: true,
    segments,
    endDescription: say([
      'The wheel is having a rest. Come back next month for a new spin.',
      'Het rad rust even uit. Kom volgende maand terug om weer te draaien.',
    ]),
    svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">${
      circle(200, 200, 200, '#ffffff') +
      segments.map(({ text }, i) => segment(i, text)).join('') +
      circle(200, 200, 22, '#ffffff')
    }</svg>`,
  }
}
