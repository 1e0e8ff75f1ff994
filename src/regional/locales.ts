import { createContext, use } from 'react'
import { syncStore } from '@/platform/syncStore'
import { logError } from '@/utils/log'
import { translateTemplate, type TranslationTag } from './translation'

/** The shopper's country and language, and the site that serves them. */
export type Locales = {
  /** "en" */
  languageCode: string
  languageName: string
  /** "GB" */
  countryCode: string
  countryName: string
  siteId: number
}

export const defaultLocales: Locales = {
  languageCode: 'en',
  countryCode: 'GB',
  languageName: 'English',
  countryName: 'United Kingdom',
  siteId: 10,
}

export const LOCALES_STORAGE_ID = 'x-fhx-locales-storage'
export const LOCALES_KEY = 'x-fhx-locales'

const isLocales = (value: unknown): value is Locales => {
  const record = value as Locales | null
  return typeof record?.languageCode === 'string' && typeof record.countryCode === 'string'
}

/** Returns a new object on each call, so compare its content, not its identity. */
export function getLocales(): Locales | undefined {
  const text = syncStore(LOCALES_STORAGE_ID).getString(LOCALES_KEY)
  if (!text) return undefined
  try {
    const stored: unknown = JSON.parse(text)
    if (isLocales(stored)) return stored
    throw new Error('No country and language in it')
  } catch (failure) {
    const error = (failure as Error).message
    logError({ scope: 'Locales', message: 'Parsing locales string failed', error })
    return undefined
  }
}

export function setLocales(locales: Locales): void {
  try {
    syncStore(LOCALES_STORAGE_ID).set(LOCALES_KEY, JSON.stringify(locales))
  } catch (failure) {
    logError({ scope: 'Locales', message: 'Persisting locales failed', error: failure })
  }
}

const OPEN_KEY = 'x-fhx-locales-open'

/** Notes that a new shopper sees the default country only because the app could not find out theirs. */
export function leaveLocalesOpen(): void {
  try {
    syncStore(LOCALES_STORAGE_ID).set(OPEN_KEY, true)
  } catch (failure) {
    logError({ scope: 'Locales', message: 'Leaving the locales open failed', error: failure })
  }
}

/** Whether the shopper still has to be asked for the country, although they may know the app by now. */
export const areLocalesOpen = (): boolean =>
  Boolean(syncStore(LOCALES_STORAGE_ID).getBoolean(OPEN_KEY)) && !getLocales()

export const clearLocales = (): void =>
  [LOCALES_KEY, OPEN_KEY].forEach((key) => syncStore(LOCALES_STORAGE_ID).remove(key))

export type Localisation = { locales: Locales; t7e: TranslationTag }

export const defaultContext: Localisation = { locales: defaultLocales, t7e: translateTemplate }
export const LocalesContext = createContext(defaultContext)
export const useLocalisation = (): Localisation => use(LocalesContext)
