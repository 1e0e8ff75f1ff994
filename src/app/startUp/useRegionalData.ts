import { useQuery, type UseQueryResult } from '@tanstack/react-query'
import { queryClient } from '@/backend/queryClient'
import { setLocales, type Locales } from '@/regional/locales'
import type { InitialiseState, RegionConfig } from '@/regional/regionConfig'
import { sharedRegionConfig } from '@/regional/sharedRegionConfig'
import { setLanguages } from '@/regional/translation'
import { updateRegionConfig } from '@/utils/buildConfiguration'
import { publishLocales, startLocales } from './firstLocales'
import { fetchRegionConfig, getTranslation } from './regionalRequests'

// Each answer is published in the step that receives it: texts and prices are drawn from it right afterwards.

async function loadTranslations() {
  const translations = await getTranslation()
  setLanguages(translations)
  return translations
}

async function loadRegionConfig(): Promise<RegionConfig> {
  const config = await fetchRegionConfig()
  const { currency, currencySymbol } = config
  updateRegionConfig(config)
  sharedRegionConfig.setConfig({ currency, currencySymbol })
  return config
}

const stateOf = ({ isFetching, isPending, isError }: UseQueryResult): InitialiseState =>
  isFetching || isPending ? 'pending' : isError ? 'error' : 'finished'

const item = (query: UseQueryResult) => ({ state: stateOf(query), refetch: () => query.refetch() })

const forever = { staleTime: Infinity, gcTime: Infinity }

/** What the first screen cannot be drawn without. */
export function useRegionalData() {
  const locales = useQuery({ queryKey: ['locales'], queryFn: startLocales, ...forever })
  const rest = { enabled: Boolean(locales.data), ...forever }
  const translations = useQuery({ queryKey: ['getTranslation'], queryFn: loadTranslations, ...rest })
  const regionConfig = useQuery({ queryKey: ['fetchRegionConfig'], queryFn: loadRegionConfig, ...rest })

  return {
    locales: locales.data,
    translations: translations.data,
    regionConfig: regionConfig.data,
    requests: [locales, translations, regionConfig].filter(({ isEnabled }) => isEnabled).map(item),
    /** Stores the new choice, and fetches what belongs to it as at a start. */
    change(selected: Locales) {
      setLocales(selected)
      publishLocales(selected)
      setLanguages(undefined)
      queryClient.setQueryData(['locales'], selected)
      void queryClient.resetQueries({ queryKey: ['getTranslation'] })
      void queryClient.resetQueries({ queryKey: ['fetchRegionConfig'] })
    },
  }
}
