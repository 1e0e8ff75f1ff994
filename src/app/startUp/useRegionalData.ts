import { useQuery, type QueryFunctionContext, type UseQueryResult } from '@tanstack/react-query'
import { queryClient } from '@/backend/queryClient'
import { getSessionState } from '@/backend/session'
import { fetchLayoutAhead } from '@/composer/fetchLayout'
import { setLocales, type Locales } from '@/regional/locales'
import { getOnboardingCompleted } from '@/regional/onboarding'
import type { InitialiseState, RegionConfig } from '@/regional/regionConfig'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { loadOwnTexts, setLanguages } from '@/regional/translation'
import { initializeUsabilla } from '@/smart-components/FeedbackPrompt/initializeUsabilla'
import { updateRegionConfig } from '@/utils/buildConfiguration'
import { publishLocales, startLocales } from './firstLocales'
import { fetchRegionConfig, getTranslation } from './regionalRequests'

// Each answer is published in the step that receives it: texts and prices are drawn from it right afterwards.
// One that was given up may still arrive, when another region is there.

async function loadTranslations({ signal }: QueryFunctionContext) {
  // Both, whatever becomes of the other: the backend's texts lie over the app's own, and an error needs words too.
  const [own, answer] = await Promise.allSettled([loadOwnTexts(), getTranslation()])
  if (own.status === 'rejected') throw own.reason
  if (answer.status === 'rejected') throw answer.reason
  const translations = answer.value
  if (!signal.aborted) setLanguages(translations)
  return translations
}

async function loadRegionConfig({ signal }: QueryFunctionContext): Promise<RegionConfig> {
  const config = await fetchRegionConfig()
  if (signal.aborted) return config
  const { currency, currencySymbol } = config
  updateRegionConfig(config)
  initializeUsabilla()
  sharedRegionConfig.setConfig({ currency, currencySymbol })
  return config
}

const stateOf = ({ isFetching, isPending, isError }: UseQueryResult): InitialiseState =>
  isFetching || isPending ? 'pending' : isError ? 'error' : 'finished'

const forever = { staleTime: Infinity, gcTime: Infinity }
const localesQuery = { queryKey: ['locales'], queryFn: startLocales, ...forever }
const translationsQuery = { queryKey: ['getTranslation'], queryFn: loadTranslations, ...forever }
const regionConfigQuery = { queryKey: ['fetchRegionConfig'], queryFn: loadRegionConfig, ...forever }

/** Gives up what is on its way: on a cut line it might never end. */
const askAnew = ({ queryKey }: { queryKey: string[] }) => void queryClient.resetQueries({ queryKey })

/** Another try keeps what has arrived: the rest would not belong to a region that is chosen anew. */
const item = (query: UseQueryResult, tryAgain: () => unknown) => ({
  state: stateOf(query),
  refetch: () => query.isSuccess || tryAgain(),
})

/** Home, for who knows the app already. */
async function askForHome() {
  const isGuest = !(await getSessionState()).authorization
  if (isGuest && getOnboardingCompleted() && queryClient.getQueryData(regionConfigQuery.queryKey))
    fetchLayoutAhead('')
}

/** Asks before there is anything to draw, and ends with the answers or without. */
export async function askForRegionalData(): Promise<void> {
  await queryClient.prefetchQuery(localesQuery)
  if (!queryClient.getQueryData(localesQuery.queryKey)) return
  await Promise.all([
    queryClient.prefetchQuery(translationsQuery),
    queryClient.prefetchQuery(regionConfigQuery).then(askForHome),
  ])
}

/** What the first screen cannot be drawn without. */
export function useRegionalData() {
  const locales = useQuery(localesQuery)
  const enabled = Boolean(locales.data)
  const translations = useQuery({ ...translationsQuery, enabled })
  const regionConfig = useQuery({ ...regionConfigQuery, enabled })

  return {
    locales: locales.data,
    translations: translations.data,
    regionConfig: regionConfig.data,
    requests: [
      item(locales, () => locales.refetch()),
      ...(enabled
        ? [
            item(translations, () => askAnew(translationsQuery)),
            item(regionConfig, () => askAnew(regionConfigQuery)),
          ]
        : []),
    ],
    /** Stores the new choice, and fetches what belongs to it as at a start. */
    change(selected: Locales) {
      setLocales(selected)
      publishLocales(selected)
      setLanguages(undefined)
      queryClient.setQueryData(localesQuery.queryKey, selected)
      askAnew(translationsQuery)
      askAnew(regionConfigQuery)
    },
  }
}
