/*
 * Strips a fragment down to lines and draws each as a text of its own, the first 40 at once.
 * `Html` falls back on it while the formatter loads, if loading fails and if formatting throws.
 */
import { useStyles } from '@/theme/darkMode'
import { Text } from '../Text/Text'
import type { HtmlProps } from './Html'
import { htmlSheet } from './htmlStyles'
import { plainLines } from './plainLines'
import { Portions } from './Portions'

type PlainTextProps = Required<Pick<HtmlProps, 'ignoreTags'>> &
  Pick<HtmlProps, 'fontStyles'> & { html: string }

/** Shows an HTML fragment as plain text, at about the height of the rendered HTML. */
export function PlainText({ html, ignoreTags, fontStyles }: PlainTextProps) {
  const styles = useStyles(htmlSheet)
  // The `\b` keeps `<pre>` from counting as a paragraph. One real paragraph gives all lines the
  // margin.
  const hasParagraphs = /<p\b/i.test(html)
  return (
    <Portions
      items={plainLines(html, !ignoreTags.includes('br'))}
      draw={(line, index) => (
        <Text key={index} style={[styles.body, hasParagraphs && styles.paragraph, fontStyles as object]}>
          {line}
        </Text>
      )}
    />
  )
}
