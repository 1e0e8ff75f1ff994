import { inLanguageOf, type Words } from '../core/words'
import type { SandboxRequest } from '../core/answers'
import { customerOf, type Customer } from '../users/customers'
import type { Shopper } from '../users/shoppers'
import type { Site } from '../regions/sites'

/** Describes who requests a page, and on which site. */
export type Visit = {
  site: Site
  shopper?: Shopper
  customer?: Customer
  say(words: Words): string
  /** Turns a path of the sandbox into a full address. */
  at(path: string): string
}

export const visitOf = ({ site, shopper, origin }: SandboxRequest): Visit => ({
  site,
  shopper,
  customer: customerOf(shopper),
  say: inLanguageOf(site),
  at: (path) => origin + path,
})
