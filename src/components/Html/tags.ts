import type { TextStyle } from 'react-native'
import { FontStyle, FontStyleSheet, FontWeight } from '@/theme/typeScale'

const words = (text: string) => text.split(' ')

/** Tags that browsers put on lines of their own. All others, also unknown ones, are part of the line around them. */
export const blockTags = new Set(
  words(
    'address article aside blockquote body button caption center dd details dialog dir div dl dt fieldset figcaption figure ' +
      'footer form h1 h2 h3 h4 h5 h6 header hgroup hr html legend li listing main menu nav ol optgroup option p ' +
      'plaintext pre search section summary table tbody td text tfoot th thead tr ul xmp',
  ),
)

/** Tags whose content browsers do not show as text. */
export const unseenTags = new Set(
  words(
    'area audio canvas datalist defs desc embed frameset iframe link map meta metadata noembed noframes noscript ' +
      'object rp script style symbol template textarea title video',
  ),
)

export const listTags = new Set(words('dir menu ol ul'))
export const preformattedTags = new Set(words('listing plaintext pre xmp'))

const { light: fonts } = FontStyleSheet
/** Headings are smaller here than those of a page. */
const headings = new Map([
  ['h1', fonts[FontStyle.HEADING_FOUR].fontSize],
  ['h2', fonts[FontStyle.HEADING_FIVE].fontSize],
  ['h3', fonts[FontStyle.HEADING_SIX].fontSize],
  ...words('h4 h5 h6').map((tag) => [tag, fonts[FontStyle.BODY].fontSize] as const),
])
export const headingSize = (tag: string) => headings.get(tag)

const sizes = new Map([['big', 'larger'], ...words('small sub sup').map((tag) => [tag, 'smaller'] as const)])
/** The font size that a tag gives its text, as in a style. */
export const relativeSize = (tag: string) => sizes.get(tag)

const spaced = new Set(words('blockquote details dir dl figure hr listing menu ol p pre table ul xmp'))
/** The space above and below a tag, in steps of `Spacing.S`. A heading stands closer to its own text. */
export const spaceOf = (tag: string): [above: number, below: number] =>
  headings.has(tag) ? [1, 0.5] : spaced.has(tag) ? [1, 1] : [0, 0]

const looks = new Map<string, TextStyle>([
  ...words('h1 h2 h3 h4 h5 h6 strong th dt legend summary').map(
    (tag) => [tag, { fontWeight: 'bold' }] as const,
  ),
  ...words('a b').map((tag) => [tag, { fontWeight: FontWeight.SEMI_BOLD }] as const),
  ...words('address cite dfn em figcaption i var').map((tag) => [tag, { fontStyle: 'italic' }] as const),
])
export const lookOf = (tag: string) => looks.get(tag)

const decorations = new Map([
  ...words('ins u').map((tag) => [tag, 'underline'] as const),
  ...words('del s strike').map((tag) => [tag, 'line-through'] as const),
])
/** The line that a tag draws along its text, as in a style. */
export const decorationOf = (tag: string) => decorations.get(tag)
