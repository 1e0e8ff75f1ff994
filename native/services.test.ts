/** @jest-environment node */
import { normalize } from 'node:path'
import madeUp from '../config/sandbox.json'
import { dependencies } from '../package.json'
import type * as Services from './services'

type Release = { keys?: object; files?: string[]; packages?: object }

/** Lists the services that a release contains, with these keys, files and packages of its own. */
function servicesOf({ keys, files = [], packages }: Release) {
  // Clears the module registry so that the require below evaluates the services module again. A
  // copy cached by an earlier case would still hold that case's keys and files.
  jest.resetModules()
  jest.replaceProperty(process, 'env', { ...process.env, FERNHALL_ENV: 'release' })
  // Starts from the sandbox's keys, so a case names just what it changes, and a key given twice
  // takes the case's value. Unlike `jest.mock`, `doMock` is not hoisted: it can use the arguments,
  // but must run before the require.
  jest.doMock('../config/release.json', () => ({ ...madeUp, ...keys }), { virtual: true })
  jest.doMock('../package.json', () => ({ dependencies: { ...dependencies, ...packages } }))
  // Compares endings, as the module may ask for longer paths. A listed folder does not stand for
  // its contents: `config/release` does not match `config/release/google-services.json`.
  const existsSync = (path: string) => files.some((file) => path.endsWith(normalize(file)))
  jest.doMock('node:fs', () => ({ existsSync }))
  const { libraries } = jest.requireActual<typeof Services>('./services')
  // Keeps the order of `libraries`, which the lists expected below must follow.
  return Object.entries(libraries).flatMap(([name, isIncluded]) => (isIncluded ? [name] : []))
}

const folder = 'config/release'
const [forIos, forAndroid] = [`${folder}/GoogleService-Info.plist`, `${folder}/google-services.json`]
const messages = {
  BRAZE_API_KEY: 'a',
  BRAZE_SENDER_ID: 'b',
  REGION_BRAZE_API_KEY_IOS: 'c',
  REGION_BRAZE_API_KEY_ANDROID: 'd',
}

it.each<[string, Release, string[]]>([
  ['none', {}, []],
  [
    'analytics',
    { files: [folder, forIos, forAndroid] },
    ['@react-native-firebase/app', '@react-native-firebase/analytics'],
  ],
  [
    'messages',
    { keys: messages, packages: { '@braze/react-native-sdk': '1.0.0' } },
    ['@braze/react-native-sdk'],
  ],
])('builds the services that have all they need: %s', (_, release, included) => {
  expect(servicesOf(release)).toEqual(included)
})

// Each first entry is both the test's title and a text that the error message must contain.
it.each<[string, Release]>([
  [forAndroid, { files: [folder, forIos] }],
  [`${forIos}, ./${forAndroid}`, { files: [folder] }],
  ['APP_STORE_ID', { keys: { APPS_FLYER_DEV_KEY: 'a' } }],
  ['USABILLA_KEY', { keys: { REGION_USABILLA_KEY: 'a', REGION_USABILLA_FORM_KEY: 'b' } }],
  ['BRAZE_SENDER_ID', { keys: { ...messages, BRAZE_SENDER_ID: 'sandbox' } }],
  ['package.json', { keys: messages }],
  ['ENABLE_SESSION_REPLAY', { keys: { ENABLE_SESSION_REPLAY: true } }],
])('refuses a build that would lose a service for want of %s', (missing, release) => {
  expect(() => servicesOf(release)).toThrow(missing)
})
