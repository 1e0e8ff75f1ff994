// Draws the logos, the stamp, the splash pictures and the app's icons. Run it after changing a shape or a colour here, and
// commit what it has drawn: node scripts/brandPictures.mjs
import { mkdirSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { chromium as playwright } from '@playwright/test'
import { chromium, launchArguments } from './chromium.mjs'

const darkGreen = '#00594c'
const lightGreen = '#93c90e'
const white = '#fff'

/** The leaf is 100 units high, and its rib lies at x = 0. */
const leaf =
  'M0 0A57.6 57.6 0 0 1 20.94 20.62L0 43.66L-20.94 20.62A57.6 57.6 0 0 1 0 0z' +
  'M2.25 47.87L23.2 24.82A57.6 57.6 0 0 1 26.34 32.69L2.25 59.18z' +
  'M2.25 65.87L27.71 37.87A57.6 57.6 0 0 1 28.96 47.8L2.25 77.18z' +
  'M2.25 83.87L28.81 54.65A57.6 57.6 0 0 1 2.25 98.64z' +
  'M-2.25 47.87L-23.2 24.82A57.6 57.6 0 0 0 -26.34 32.69L-2.25 59.18z' +
  'M-2.25 65.87L-27.71 37.87A57.6 57.6 0 0 0 -28.96 47.8L-2.25 77.18z' +
  'M-2.25 83.87L-28.81 54.65A57.6 57.6 0 0 0 -2.25 98.64z'

/** The letters are 92 units high. `width` is the visual width, so that equal gaps look equal. */
const letters = {
  A: { width: 70, path: 'M26 0h18l31 92H57l-6-19H19l-6 19H-5zM35 21L23.6 59h22.800z' },
  E: { width: 54, path: 'M0 0h56v15H17v23h34v15H17v24h39v15H0z' },
  F: { width: 51, path: 'M0 0h56v15H17v24h33v15H17v38H0z' },
  H: { width: 62, path: 'M0 0h17v38h28V0h17v92H45V53H17v39H0z' },
  L: { width: 44, path: 'M0 0h17v77h33v15H0z' },
  N: { width: 66, path: 'M0 0h16l34 59V0h16v92H50L16 33v59H0z' },
  R: { width: 59, path: 'M0 0h32a28 28 0 0 1 9 54.5L62 92H42L23 56h-6v36H0zM17 15v26h14a13 13 0 0 0 0-26z' },
}
const name = [...'FERNHALL'].map((letter) => letters[letter])

const round = (size) => Math.round(size * 100) / 100
const shape = (fill, path, transform) => `<path fill="${fill}" d="${path}" transform="${transform}"/>`

const shortLogo = (ink, green) =>
  shape(ink, letters.F.path, 'translate(0 4)') +
  shape(green, leaf, 'translate(116)') +
  shape(ink, letters.H.path, 'translate(178 4)')

function longLogo(ink, green) {
  const start = 128
  const end = 950 - 6 // the last letter's foot juts out by 6
  const gap = (end - start - name.reduce((sum, { width }) => sum + width, 0)) / (name.length - 1)
  let x = start - gap
  let before = 0
  const place = ({ width, path }) => {
    x += before + gap
    before = width
    return shape(ink, path, `translate(${round(x)} 4)`)
  }
  return shape(green, leaf, 'translate(29)') + name.map(place).join('')
}

/** Sets the name on a ring of radius 68, so that it reads upright at the ring's top or at its foot. */
function ring(isAtFoot) {
  const scale = 0.163
  const gap = 9.5
  const length = name.reduce((sum, { width }) => sum + width * scale + gap, -gap)
  let at = -length / 2
  return name
    .map(({ width, path }) => {
      const half = (width * scale) / 2
      const angle = ((at + half) / 75.5) * (180 / Math.PI)
      at += 2 * half + gap
      return shape(
        white,
        path,
        `rotate(${round(isAtFoot ? -angle : angle)}) translate(${round(-half)} ${isAtFoot ? 68 : -83}) scale(.163)`,
      )
    })
    .join('')
}

const circle = (radius) => `<circle r="${radius}" fill="none" stroke="${lightGreen}" stroke-width="1.5"/>`
const dot = (x) => `<circle cx="${x}" r="3" fill="${lightGreen}"/>`
const stamp =
  `<g transform="translate(100 100)"><circle r="100" fill="${darkGreen}"/>` +
  `${circle(93)}${circle(59)}${ring(false)}${ring(true)}${dot(-76)}${dot(76)}` +
  `${shape(lightGreen, leaf, 'translate(0 -44) scale(.88)')}</g>`

const icon = (size) =>
  `<path fill="${darkGreen}" d="M0 0h1024v1024H0z"/>` +
  shape(lightGreen, leaf, `translate(512 ${512 - 50 * size}) scale(${size})`)

/**
 * `scale` sets the intrinsic size to about what dense screens need, because some renderers rasterise an SVG at that
 * size and then enlarge it.
 */
const svg = (width, height, content, scale = 1) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * scale}" height="${height * scale}" ` +
  `viewBox="0 0 ${width} ${height}">${content}</svg>\n`

const root = join(import.meta.dirname, '..')

function write(file, drawing) {
  const path = join(root, file)
  mkdirSync(dirname(path), { recursive: true })
  writeFileSync(path, drawing)
}

write('assets/images/short-logo-rgb/Fernhall_logo_rgb.svg', svg(240, 100, shortLogo(darkGreen, lightGreen)))
write('assets/images/short-logo-white/Fernhall_logo_white.svg', svg(240, 100, shortLogo(white, white)))
write(
  'assets/images/long-logo-rgb/Fernhall_logo_long_rgb.svg',
  svg(950, 100, longLogo(darkGreen, lightGreen), 0.5),
)
write(
  'assets/images/long-logo-white/Fernhall_logo_long_white.svg',
  svg(950, 100, longLogo(white, white), 0.5),
)
write('assets/images/brand-stamp/Fernhall_stamp.svg', svg(200, 200, stamp, 2))
write('public/icon.svg', svg(1024, 1024, icon(8)))

const browser = await playwright.launch({ executablePath: chromium(), args: launchArguments })
const page = await browser.newPage({ viewport: { width: 1024, height: 1024 } })
/** Renders a drawing to a PNG file, for places that accept no SVG. */
async function photograph(file, drawing, isOpaque = false) {
  await page.setContent(`<style>body{margin:0}svg{display:block}</style>${drawing}`)
  const path = join(root, 'assets', file)
  await page.locator('svg').screenshot({ path, omitBackground: !isOpaque })
}

// Android may cut off all but the middle two thirds.
await photograph('icon.png', svg(1024, 1024, icon(6)), true)
// The phone shows this splash image until the app renders the same logo itself.
await photograph('splash.png', svg(240, 100, shortLogo(darkGreen, lightGreen), 3))
await photograph('splash-dark.png', svg(240, 100, shortLogo(white, lightGreen), 3))
// Android shows this icon beside notifications and tints it itself.
await photograph('notification.png', svg(96, 96, shape(white, leaf, 'translate(48 4) scale(.88)')))
await browser.close()
