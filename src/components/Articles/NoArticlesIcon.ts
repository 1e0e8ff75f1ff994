/*
 * Makes the icon that the article list hands to `NoResults` when it has no articles.
 */
import { createSvg } from '../icons/createSvg'

export const NoArticlesIcon = createSvg(`
  <svg viewBox="0 0 44 46" stroke-linecap="round" stroke-linejoin="round">
    <path d="M26 6H9a4 4 0 0 0-4 4v29a4 4 0 0 0 4 4h23a4 4 0 0 0 4-4V21"/>
    <path d="M12 21h14M12 28h11M12 35h7"/>
    <path d="M37.500 3.500a3 3 0 0 1 4 4L30 19l-6 2 2-6z"/>
  </svg>
`)
