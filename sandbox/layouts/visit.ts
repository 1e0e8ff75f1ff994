import { inLanguageOf, type Words } from '../assortment/words'
import type { SandboxRequest } from '../core/answers'
import { customerOf, type Customer } from '../customers'
import type { Shopper } from '../shoppers'
import type { Site } from '../sites'

/** Who looks at a page, and from where. */
export type Visit = {
  site: Site
  shopper?: Shopper
  customer?: Customer
  say(words: Words): string
  /** The full address of something that the sandbox serves. */
  at(path: string): string
}

export const visitOf = ({ site, shopper, origin }: SandboxRequest): Visit => ({
  site,
  shopper,
  customer: customerOf(shopper),
  say: inLanguageOf(site),
  at: (path) => origin + path,
})
