import { createContext, use } from 'react'
import { asyncNoop } from '@/utils/noop'

/** The shopper's cards and points of the Orchard Club. */
export type Loyalty = {
  hasOCL: boolean
  /** False until the cards have been read: `hasOCL` is then false for a member too. */
  areCardsKnown: boolean
  oclPoints: number
  oclCards: string[]
  oclCard: string | null
  oclError?: Error
  loadingOcl: boolean
  /** Resolves to the first card and the list of all cards. It rejects if they cannot be fetched. */
  refetchOclCards(): Promise<[string | null, string[]]>
  refetchOclPoints(): Promise<number>
}

export const defaultContext: Loyalty = {
  hasOCL: false,
  areCardsKnown: false,
  oclPoints: 0,
  oclCards: [],
  oclCard: null,
  loadingOcl: true,
  refetchOclCards: asyncNoop<[string | null, string[]]>([null, []]),
  refetchOclPoints: asyncNoop(0),
}

export const OCLContext = createContext(defaultContext)
export const useLoyalty = (): Loyalty => use(OCLContext)
