import type { Content } from './nodes'
import type { Visit } from './visit'

export type Page = {
  /** Under which it is counted and logged, the same in every language. */
  name: string
  /** Its web page tells by itself that it was seen. */
  countsItself?: boolean
  content(visit: Visit): Content[]
  /** What lies above the page, such as modals. */
  above?(visit: Visit): Content[]
}
