/*
 * Compares the app with the bare start and prints a table of sizes, times and counts beside the
 * values wanted. Both are built for the web with and without module names, and for phones; the web
 * builds are then served and visited in a browser. Visits follow one another, as parallel ones
 * would compete for the processor and distort the times. Pairs hold the app first and the baseline
 * second, which the ratios rely on. A missed limit shows only in the table, while a thrown error
 * ends the process with code 1.
 */
import { chromium as playwright } from '@playwright/test'
import { readFileSync } from 'node:fs'
import { brotliCompressSync, constants } from 'node:zlib'
import { buildPhones, buildWeb } from '../bundles.mjs'
import { chromium, launchArguments } from '../chromium.mjs'
import { memoryRows } from './memory'
import { openingRows } from './opening'
import { renderRows } from './renders'
import { scrollingRows } from './scrolling'
import { steadinessRows } from './steadiness'
import { contentAt, median, row, serve, visit } from './visit'
import { watchModules } from './watchModules'

const RUNS = 9

/** The screen that opens the component catalogue is the only part of it that may run at the start. */
const laterScreens = /^src\/screens\/(?!Storybook\/)|^storybook\/|\.stories\./

/**
 * A kilobyte is 1000 bytes here, so 614,400 bytes are shown as 614 KB.
 */
const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} KB`
const milliseconds = (time: number) => `${Math.round(time)} ms`

/**
 * Reads the second path that buildPhones returns and gives the raw size, then the compressed one;
 * the table picks them by that position.
 */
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

  // The order counts: the addresses are taken apart by position below.
  const folders = ['build/web', 'build/measure/bare', 'build/measure/named', 'build/measure/bare-named']
  const servers = await Promise.all(folders.map(serve))
  const [app = '', without = '', appNamed = '', withoutNamed = ''] = servers.map(({ url }) => url)
  const browser = await playwright.launch({ executablePath: chromium(), args: launchArguments })

  console.log('Measuring …')
  // Waits for the app's result before it starts on the baseline, so that the two never overlap.
  const both = <T>(one: (url: string) => Promise<T>) =>
    one(app).then(async (first) => [first, await one(without)] as const)
  const loaded = await both((url) => visit(browser, { url }, contentAt))
  // Needs a build with module names, since laterScreens matches the ids as file paths.
  const modules = async (url: string) =>
    (await visit(browser, { url, prepare: watchModules }, (page) => page.evaluate(() => globalThis.ran)))
      .answer
  // Divides the extra time that a delay of 1000 ms causes by that delay. Requests sent together
  // wait together, while those in a chain add up: 900 ms without and 3100 ms with the delay give
  // 2.2, so 2 in series. A negative result, which can only be noise, becomes 0.
  const depth = async (url: string) => {
    const [fast, slow] = [
      await visit(browser, { url }, contentAt),
      await visit(browser, { url, delay: 1000 }, contentAt),
    ]
    return Math.max(0, Math.round((slow.answer - fast.answer) / 1000))
  }
  const times: [number[], number[]] = [[], []]
  // The two take turns within a run, so that a machine that slows down midway affects both series
  // and not just one.
  for (let run = 0; run < RUNS; run++) {
    times[0].push((await visit(browser, { url: app, slower: 4 }, contentAt)).answer)
    times[1].push((await visit(browser, { url: without, slower: 4 }, contentAt)).answer)
  }
  const start = times.map(median) as [number, number]
  const ran = [await modules(appNamed), await modules(withoutNamed)] as const
  const series = await both(depth)
  const further = [
    ...(await openingRows(browser, app, without)),
    ...(await renderRows(browser, app)),
    ...(await scrollingRows(browser, app)),
    ...(await memoryRows(app)),
    ...(await steadinessRows(browser, app, without)),
  ]
  await browser.close()
  servers.forEach(({ close }) => close())

  type Pair = readonly [number, number]
  // The app's value by the baseline's: 900 and 600 give 1.50.
  const ratio = ([ours, theirs]: Pair) => (ours / theirs).toFixed(2)
  const sizes = (measured: string, [ours, theirs]: Pair, wanted: string) =>
    row(measured, kilobytes(ours), wanted, kilobytes(theirs), ratio([ours, theirs]))
  console.table([
    sizes(
      'Script before the first content',
      [loaded[0].bytes.script, loaded[1].bytes.script],
      '≤ 600 KB, ≤ 1.5',
    ),
    sizes('All bytes before it', [loaded[0].bytes.all, loaded[1].bytes.all], '≤ 1200 KB'),
    sizes('Hermes bytecode', [phone[0][0], phone[1][0]], '≤ 2'),
    sizes('… compressed', [phone[0][1], phone[1][1]], ''),
    row(
      'Modules run before the first content',
      ran[0].length,
      '',
      ran[1].length,
      ratio([ran[0].length, ran[1].length]),
    ),
    row('… that belong to later screens', ran[0].filter((id) => laterScreens.test(id)).length, '0'),
    row(
      'Time to it, at a quarter of the speed',
      milliseconds(start[0]),
      '≤ 1.6',
      milliseconds(start[1]),
      ratio(start),
    ),
    row('Requests in series before it', series[0], '≤ 2', series[1]),
    ...further,
  ])
}

measure().catch((failure: Error) => {
  console.error(failure.message)
  process.exit(1)
})
