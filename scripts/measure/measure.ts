import { chromium as playwright, type Browser, type Page } from '@playwright/test'
import { readFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { brotliCompressSync, constants } from 'node:zlib'
import { exportedApp } from '../../sandbox/core/exportedApp'
import { sandbox } from '../../sandbox/handler'
import { buildPhones, buildWeb } from '../bundles.mjs'
import { chromium, launchArguments } from '../chromium.mjs'

const RUNS = 9
/** The bare app's text, or our first product. */
const firstContent = '[data-testid="first-content"], [data-testid^="product-card-"]'

declare global {
  // Filled in by the scripts that run before the page's own.
  var ran: string[]
  var contentAt: number
  var shift: number
  var slowestPress: number
}

/** Notes when the first content is there, how much the page has moved, and how long a press took. */
const watch = (selector: string) => {
  // A later start: the welcome has been seen, the country is known.
  localStorage.setItem('ONBOARDING_STORAGE_ID\\ONBOARDING_COMPLETED_FLAG', 'true')
  const locales = {
    languageCode: 'en',
    languageName: 'English',
    countryCode: 'GB',
    countryName: 'GB',
    siteId: 10,
  }
  localStorage.setItem('x-fhx-locales-storage\\x-fhx-locales', JSON.stringify(locales))
  globalThis.shift = 0
  globalThis.slowestPress = 0
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) {
      globalThis.slowestPress = Math.max(globalThis.slowestPress, duration)
    }
  }).observe({ type: 'event', durationThreshold: 16, buffered: true } as PerformanceObserverInit)
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries()) globalThis.shift += (entry as unknown as { value: number }).value
  }).observe({ type: 'layout-shift', buffered: true })
  const look = () => {
    if (document.querySelector(selector)) globalThis.contentAt ??= performance.now()
    else requestAnimationFrame(look)
  }
  look()
}

/** Notes every module that runs, by the file it was written in. */
const watchModules = () => {
  type Define = (factory: (...args: unknown[]) => void, id: string, dependencies: unknown) => void
  const ran: string[] = (globalThis.ran = [])
  let wrapped: Define | undefined // the bundle asks whether it is set already
  Object.defineProperty(globalThis, '__d', {
    get: () => wrapped,
    set: (define: Define) => {
      wrapped = (factory, id, dependencies) =>
        define((...args) => (ran.push(id), factory(...args)), id, dependencies)
    },
  })
}

async function serve(folder: string) {
  const app = exportedApp(join(process.cwd(), folder))
  const server = createServer((req, res) => void sandbox(req, res, () => app(req, res))).listen(0)
  await new Promise((ready) => server.once('listening', ready))
  return { url: `http://localhost:${(server.address() as AddressInfo).port}`, close: () => server.close() }
}

type Visit = { url: string; slower?: number; delay?: number; prepare?: () => void }

/** Opens the app as a new visitor does, waits for its first content and asks for one thing. */
async function visit<T>(
  browser: Browser,
  { url, slower = 1, delay = 0, prepare }: Visit,
  ask: (page: Page) => Promise<T>,
) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 })
  const page = await context.newPage()
  // The functions below were compiled with a helper that the page does not have.
  await page.addInitScript('globalThis.__name = (named) => named')
  await page.addInitScript(watch, firstContent)
  if (prepare) await page.addInitScript(prepare)
  if (slower > 1)
    await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slower })
  if (delay) {
    await page.route(/\/(api|v1|flags|idp)\//, async (route) => {
      await new Promise((later) => setTimeout(later, delay))
      await route.continue()
    })
  }
  const sizes = await received(page)
  await page.goto(url)
  await page.waitForFunction(() => globalThis.contentAt !== undefined)
  const bytes = { ...sizes }
  const answer = await ask(page)
  await context.close()
  return { answer, bytes }
}

/** Bytes as they came over the line, scripts apart. */
async function received(page: Page) {
  const bytes = { script: 0, all: 0 }
  const session = await page.context().newCDPSession(page)
  const scripts = new Set<string>()
  session.on('Network.responseReceived', ({ requestId, type }) => type === 'Script' && scripts.add(requestId))
  session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    bytes.all += encodedDataLength
    if (scripts.has(requestId)) bytes.script += encodedDataLength
  })
  await session.send('Network.enable')
  return bytes
}

/** How many times wider pictures are than they are shown. */
const largestPicture = () =>
  Math.max(
    0,
    ...Array.from(document.images, (picture) => {
      const { width, right, left, top, bottom } = picture.getBoundingClientRect()
      const isVisible = width > 0 && right > 0 && bottom > 0 && left < innerWidth && top < innerHeight
      return isVisible ? picture.naturalWidth / (width * devicePixelRatio) : 0
    }),
  )

/** Ten presses on the tabs, where there are any. */
async function pressTabs(page: Page) {
  for (const tab of ['browse', 'account', 'basket', 'leafline', 'home'].flatMap((name) => [name, name])) {
    const button = page.getByTestId(`${tab}-tab-button`)
    if (await button.count()) await button.click()
  }
}

const contentAt = (page: Page) => page.evaluate(() => globalThis.contentAt)
const median = (numbers: number[]) => [...numbers].sort((a, b) => a - b)[Math.floor(numbers.length / 2)] ?? 0
const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} KB`

const hermesSizes = ([, android = '']: string[]) => {
  const bytecode = readFileSync(android)
  const params = { [constants.BROTLI_PARAM_QUALITY]: 5 }
  return [bytecode.length, brotliCompressSync(bytecode, { params }).length] as const
}

async function measure() {
  const bare = { FERNHALL_START: 'scripts/measure/bareStart.tsx' }
  const named = { EXPO_USE_METRO_REQUIRE: '1' } // modules keep their file names
  console.log('Building …')
  await buildWeb()
  await buildWeb('build/measure/bare', bare)
  await buildWeb('build/measure/named', named)
  await buildWeb('build/measure/bare-named', { ...bare, ...named })
  const phone = [
    hermesSizes(await buildPhones()),
    hermesSizes(await buildPhones('build/measure/bare-phones', bare)),
  ] as const

  const folders = ['build/web', 'build/measure/bare', 'build/measure/named', 'build/measure/bare-named']
  const servers = await Promise.all(folders.map(serve))
  const [app = '', without = '', appNamed = '', withoutNamed = ''] = servers.map(({ url }) => url)
  const browser = await playwright.launch({ executablePath: chromium(), args: launchArguments })

  console.log('Measuring …')
  const both = <T>(one: (url: string) => Promise<T>) =>
    one(app).then(async (first) => [first, await one(without)] as const)
  const loaded = await both((url) =>
    visit(browser, { url }, async (page) => {
      await page.waitForTimeout(1000)
      const shift = await page.evaluate(() => globalThis.shift)
      const picture = await page.evaluate(largestPicture)
      await pressTabs(page)
      return { shift, picture, press: await page.evaluate(() => globalThis.slowestPress) }
    }),
  )
  const modules = async (url: string) =>
    (
      await visit(browser, { url, prepare: watchModules }, (page) =>
        page.evaluate(() => globalThis.ran.length),
      )
    ).answer
  const depth = async (url: string) => {
    const [fast, slow] = [
      await visit(browser, { url }, contentAt),
      await visit(browser, { url, delay: 1000 }, contentAt),
    ]
    return Math.max(0, Math.round((slow.answer - fast.answer) / 1000))
  }
  const times: [number[], number[]] = [[], []]
  for (let run = 0; run < RUNS; run++) {
    times[0].push((await visit(browser, { url: app, slower: 4 }, contentAt)).answer)
    times[1].push((await visit(browser, { url: without, slower: 4 }, contentAt)).answer)
  }
  const start = times.map(median) as [number, number]
  const ran = [await modules(appNamed), await modules(withoutNamed)] as const
  const series = await both(depth)
  await browser.close()
  servers.forEach(({ close }) => close())

  const ratio = ([ours, theirs]: readonly [number, number]) => (ours / theirs).toFixed(2)
  const scripts = [loaded[0].bytes.script, loaded[1].bytes.script] as const
  const hermes = [phone[0][0], phone[1][0]] as const
  const row = (measured: string, ours: unknown, theirs: unknown, times: string, wanted: string) => ({
    measured,
    app: ours,
    'bare app': theirs,
    ratio: times,
    wanted,
  })
  console.table([
    row(
      'Script before the first content',
      ...(scripts.map(kilobytes) as [string, string]),
      ratio(scripts),
      '≤ 600 KB, ≤ 1.5',
    ),
    row(
      'All bytes before it',
      kilobytes(loaded[0].bytes.all),
      kilobytes(loaded[1].bytes.all),
      '',
      '≤ 1200 KB',
    ),
    row('Hermes bytecode', ...(hermes.map(kilobytes) as [string, string]), ratio(hermes), '≤ 2'),
    row(
      '… compressed',
      kilobytes(phone[0][1]),
      kilobytes(phone[1][1]),
      ratio([phone[0][1], phone[1][1]]),
      '',
    ),
    row('Modules run before the first content', ...ran, ratio(ran), '≤ 1.3'),
    row(
      'Time to it, at a quarter of the speed',
      ...(start.map((ms) => `${Math.round(ms)} ms`) as [string, string]),
      ratio(start),
      '≤ 2',
    ),
    row('Requests in series before it', ...series, '', '≤ 2'),
    row('Layout shift', loaded[0].answer.shift.toFixed(3), loaded[1].answer.shift.toFixed(3), '', '≤ 0.02'),
    row('Largest picture, by the size shown', loaded[0].answer.picture.toFixed(2), '', '', '≤ 1.5'),
    row('Slowest of ten presses', `${loaded[0].answer.press} ms`, '', '', '≤ 200 ms'),
  ])
}

measure().catch((failure: Error) => {
  console.error(failure.message)
  process.exit(1)
})
