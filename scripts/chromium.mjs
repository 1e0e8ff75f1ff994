import { existsSync, readFileSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'Google Chrome',
  'chrome.exe',
]
const places = [
  ...(process.env.PATH ?? '').split(delimiter),
  '/Applications/Google Chrome.app/Contents/MacOS',
  ...['PROGRAMFILES', 'PROGRAMFILES(X86)', 'LOCALAPPDATA'].map((name) =>
    join(process.env[name] ?? '', 'Google/Chrome/Application'),
  ),
]

/** Ubuntu's package holds no browser, only a script that starts the snap or asks for it. */
const isForSnap = (file) =>
  file.endsWith('chromium-browser') && readFileSync(file, 'latin1').includes('/snap/bin/')

/**
 * Returns the browser named by CHROMIUM, else the first one found. When there is none it returns undefined, and Playwright
 * uses the one that it has fetched.
 */
export const chromium = () =>
  process.env.CHROMIUM ??
  places
    .flatMap((place) => names.map((name) => join(place, name)))
    .find((file) => existsSync(file) && !isForSnap(file))

/** Keeps the browser from looking for services of its maker. */
export const launchArguments = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--disable-quic',
]
