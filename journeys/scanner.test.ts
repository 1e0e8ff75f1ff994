/*
 * Scans a real product's barcode with the browser's fake camera. The film is drawn and written to
 * a temporary file while the tests are being loaded, because the browser needs its path at launch.
 * The test then makes the first lookup fail and lets the second through.
 */
import { writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect } from '@playwright/test'
import encode from 'jsbarcode'
import { productsOf } from '../sandbox/assortment/selections'
import { sites } from '../sandbox/regions/sites'
import { chromium, launchArguments } from '../scripts/chromium.mjs'
import { returning, test } from './shopper'

/**
 * With no sites or no products this is undefined, which the uses below allow for.
 */
const [product] = sites.slice(0, 1).flatMap((site) => productsOf(site))

/** Writes the video for the browser's fake camera: a barcode on a white label, on a grey table. */
function filmOf(code: string): string {
  const symbol: { encodings?: { data: string }[] } = {}
  encode(symbol, code, { format: 'EAN13', flat: true })
  const bars = symbol.encodings?.[0]?.data ?? ''
  const [width, height, module] = [480, 854, 2]
  // Centres the bars. An EAN-13 code has 95 modules, so at 2 pixels each they take 190 pixels and
  // start at (480 - 190) / 2 = 145.
  const left = (width - bars.length * module) / 2
  const grey = Buffer.alloc(width * height, 90)
  for (let y = 300; y < 400; y++) {
    // Turns a module's number into an offset in the picture. The label starts 12 modules before
    // the bars and ends 12 after them, from pixel 121 up to 359, which leaves the scanner a quiet
    // margin.
    const at = (x: number) => y * width + left + x * module
    grey.fill(235, at(-12), at(bars.length + 12))
    ;[...bars].forEach((bar, x) => bar === '1' && grey.fill(16, at(x), at(x + 1)))
  }
  const file = join(tmpdir(), `${code}.y4m`)
  // In 4:2:0 the two colour planes hold a quarter of the pixels each, so together half as many
  // bytes as the grey plane. The value 128 means no colour.
  const colours = Buffer.alloc((width * height) / 2, 128)
  const frame = Buffer.concat([Buffer.from('FRAME\n'), grey, colours])
  writeFileSync(
    file,
    Buffer.concat([Buffer.from(`YUV4MPEG2 W${width} H${height} F10:1 Ip A1:1 C420jpeg\n`), frame, frame]),
  )
  return file
}

test.use({
  permissions: ['camera'],
  launchOptions: {
    executablePath: chromium(),
    args: [
      ...launchArguments,
      // A headless browser cannot show the permission prompt and would refuse the camera.
      '--use-fake-ui-for-media-stream',
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${filmOf(product?.barcode ?? '')}`,
    ],
  },
})

test('a shopper scans a product that is not known at first, tries again and gets to its page', async ({
  page,
}) => {
  let isKnown = false
  // Only the first barcode lookup gets an empty answer. Other operations, and later lookups, go to
  // the server.
  await page.route('**/api/graphql', (route) => {
    const { operationName } = route.request().postDataJSON() as { operationName?: string }
    if (operationName !== 'productBarcode' || isKnown) return route.continue()
    isKnown = true
    return route.fulfill({ json: { data: { productBarcode: null } } })
  })
  await returning(page)
  await page.goto('/')
  await page.getByRole('button', { name: 'Tap to open the barcode scanner' }).click()
  await expect(page.getByText('Sorry! Can’t find a match.')).toBeVisible()
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByText(product?.name ?? '', { exact: true }).filter({ visible: true })).toBeVisible()
  await page.goBack()
  await expect(page.getByText('Top sellers')).toBeVisible()
})
