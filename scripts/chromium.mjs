import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'Google Chrome']
const places = [
  ...(process.env.PATH ?? '').split(delimiter),
  '/Applications/Google Chrome.app/Contents/MacOS',
]

/** Returns the browser named by CHROMIUM, else the first one found, or undefined when there is none. */
export const chromium = () =>
  process.env.CHROMIUM ??
  places.flatMap((place) => names.map((name) => join(place, name))).find((file) => existsSync(file))

/** Keeps the browser from looking for services of its maker. */
export const launchArguments = [
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--disable-quic',
]
