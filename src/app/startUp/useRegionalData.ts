import { useQuery, type QueryFunctionContext, type UseQueryResult } from '@tanstack/react-query'
import { getStoredIdToken } from '@/authentication/identityOperations'
import { queryClient } from '@/backend/queryClient'
import { fetchLayoutAhead } from '@/composer/fetchLayout'
import { getLocales, setLocales, type Locales } from '@/regional/locales'
import { getOnboardingCompleted } from '@/regional/onboarding'
import type { InitialiseState, RegionConfig } from '@/regional/regionConfig'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { loadOwnTexts, setLanguages } from '@/regional/translation'
import { initializeUsabilla } from '@/smart-components/FeedbackPrompt/initializeUsabilla'
import { updateRegionConfig } from '@/utils/buildConfiguration'
import { askForFlagsAgain } from './beginExperiments'
import { publishLocales, startLocales } from './firstLocales'
import { fetchRegionConfig, getTranslation } from './regionalRequests'

// Each loader publishes its answer as soon as it arrives, because texts and prices render from it right afterwards. The
// answer to a cancelled request may still arrive after a change of region, and is not published.

async function loadTranslations({ signal }: QueryFunctionContext) {
  // We wait for both even if one fails: the backend's texts override the app's own, and the error needs texts too.
  const [own, answer] = await Promise.allSettled([loadOwnTexts(), getTranslation()])
  if (own.status === 'rejected') throw own.reason
  if (answer.status === 'rejected') throw answer.reason
  const translations = answer.value
  if (!signal.aborted) setLanguages(translations)
  return translations
}

/** Prefetches the home layout, unless the sign-in has to be renewed first. */
function askForHome(idToken: string | null | undefined) {
  if (getOnboardingCompleted() && idToken !== undefined) fetchLayoutAhead(idToken ?? '', '')
}

async function loadRegionConfig({ signal }: QueryFunctionContext): Promise<RegionConfig> {
  // The whole app renders as soon as this has returned, which takes a while. The request for Home goes out before that, so
  // the sign-in that it needs is read beside the configuration.
  const idToken = getStoredIdToken()
  const config = await fetchRegionConfig()
  if (signal.aborted) return config
  const { currency, currencySymbol } = config
  updateRegionConfig(config)
  initializeUsabilla()
  sharedRegionConfig.setConfig({ currency, currencySymbol })
  void idToken.then(askForHome)
  return config
}

const stateOf = ({ isFetching, isPending, isError }: UseQueryResult): InitialiseState =>
  isFetching || isPending ? 'pending' : isError ? 'error' : 'finished'

const forever = { staleTime: Infinity, gcTime: Infinity }
const translationsQuery = { queryKey: ['getTranslation'], queryFn: loadTranslations, ...forever }
const regionConfigQuery = { queryKey: ['fetchRegionConfig'], queryFn: loadRegionConfig, ...forever }

/** Cancels the running request and fetches again, because a request on a broken connection might never end. */
const restartQuery = ({ queryKey }: { queryKey: string[] }) => void queryClient.resetQueries({ queryKey })

/** Chooses the locales. After another try, what was fetched for the first choice may not match them. */
async function loadLocales(): Promise<Locales> {
  const locales = await startLocales()
  restartQuery(translationsQuery)
  restartQuery(regionConfigQuery)
  return locales
}
const localesQuery = { queryKey: ['locales'], queryFn: loadLocales, ...forever }

/** A retry skips a query that has succeeded. */
const item = (query: UseQueryResult, tryAgain: () => unknown) => ({
  state: stateOf(query),
  refetch: () => query.isSuccess || tryAgain(),
})

/** Prefetches the regional data before the first render. It resolves even when the requests fail. */
export async function askForRegionalData(): Promise<void> {
  await queryClient.prefetchQuery(localesQuery)
  if (!queryClient.getQueryData(localesQuery.queryKey)) return
  await Promise.all([
    queryClient.prefetchQuery(translationsQuery),
    queryClient.prefetchQuery(regionConfigQuery),
  ])
}

/** Loads the data that the first screen needs before it can render. */
export function useRegionalData() {
  const locales = useQuery(localesQuery)
  const enabled = Boolean(locales.data)
  const translations = useQuery({ ...translationsQuery, enabled })
  const regionConfig = useQuery({ ...regionConfigQuery, enabled })
  /** Without a connection, a first start can only take the default country, and stores none. */
  const chooseAgain = () => {
    askForFlagsAgain()
    return locales.refetch()
  }

  return {
    locales: locales.data,
    translations: translations.data,
    regionConfig: regionConfig.data,
    requests: [
      { state: stateOf(locales), refetch: () => (getLocales() && locales.isSuccess) || chooseAgain() },
      ...(enabled
        ? [
            item(translations, () => restartQuery(translationsQuery)),
            item(regionConfig, () => restartQuery(regionConfigQuery)),
          ]
        : []),
    ],
    /** Stores the newly chosen region and fetches its data, as at start-up. */
    change(selected: Locales) {
      setLocales(selected)
      publishLocales(selected)
      setLanguages(undefined)
      queryClient.setQueryData(localesQuery.queryKey, selected)
      restartQuery(translationsQuery)
      restartQuery(regionConfigQuery)
    },
  }
}
