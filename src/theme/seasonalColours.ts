import { createContext, use } from 'react'

type SeasonalColours = { colors: { SEASONAL_PROMOTION?: string } }

/** Empty until the provider has set this season's colours. */
export const defaultContext: SeasonalColours = { colors: {} }
export const SeasonalContext = createContext(defaultContext)
export const useSeasonalColours = (): SeasonalColours => use(SeasonalContext)
