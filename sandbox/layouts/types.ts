import type { Content } from './nodes'
import type { Visit } from './visit'

export type Page = {
  /** Analytics and logs use this name. It is the same in every language. */
  name: string
  /** The page's web content reports the view itself. */
  countsItself?: boolean
  content(visit: Visit): Content[]
  /** Returns the widgets that lie over the page, such as modals. */
  above?(visit: Visit): Content[]
}
