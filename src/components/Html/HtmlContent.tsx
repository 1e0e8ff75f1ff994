import RenderHTML, {
  TNodeRenderer,
  type CustomBlockRenderer,
  type CustomTextualRenderer,
} from '@native-html/render'
import { use, useId } from 'react'
import { StyleSheet, View } from 'react-native'
import { openLink } from '@/navigation/service/openLink'
import { pressKey } from '@/platform/pressKey'
import { useWindowSize } from '@/platform/size'
import { useStyles } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle, FontStyleSheet, fontScaleLimit } from '@/theme/typeScale'
import { ScrollViewContext, type Waypoint } from '../ScrollView/waypoints'
import { Text } from '../Text/Text'
import { AnchorTarget, blockTags } from './AnchorTarget'
import type { HtmlProps } from './Html'
import { fontSize, htmlSheet } from './htmlStyles'
import { safeStyles } from './safeStyles'

type HtmlContentProps = Required<Pick<HtmlProps, 'ignoreTags'>> &
  Pick<HtmlProps, 'fontStyles'> & { html: string }

const styles = StyleSheet.create({
  // With this padding the text starts where it would without our custom markers.
  list: { paddingLeft: Spacing.S },
  nested: { marginTop: 0, marginBottom: 0 },
  item: { flexDirection: 'row' },
  itemContent: { flexShrink: 1 },
  dot: {
    width: 0.4 * fontSize,
    height: 0.4 * fontSize,
    marginTop: 0.55 * fontSize,
    marginRight: Spacing.M,
    borderRadius: fontSize,
  },
  number: { marginRight: Spacing.S },
})

const List: CustomBlockRenderer = function List({ tnode, style }) {
  // A marker takes the colour of the text beside it, as the background may not follow the colour scheme.
  const { color } = tnode.styles.nativeTextFlow
  return (
    <View style={[style, styles.list, tnode.parent?.tagName === 'li' && styles.nested]}>
      {tnode.children.map((item, index) => (
        <View key={index} style={styles.item}>
          {tnode.tagName === 'ol' ? (
            <Text textTestId="html-ordered-list-indicator" style={[styles.number, { color }]}>
              {`${index + 1}.`}
            </Text>
          ) : (
            <View testID="html-unordered-list-indicator" style={[styles.dot, { backgroundColor: color }]} />
          )}
          <View style={styles.itemContent}>
            <TNodeRenderer tnode={item} renderIndex={index} renderLength={tnode.children.length} />
          </View>
        </View>
      ))}
    </View>
  )
}

const Link: CustomTextualRenderer = function Link({ TDefaultRenderer, textProps, ...props }) {
  const href = props.tnode.attributes.href?.trim() ?? ''
  const { scrollToWaypoint } = use(ScrollViewContext)
  const open = () => (href.startsWith('#') ? scrollToWaypoint(href) : void openLink(href))
  return (
    <TDefaultRenderer
      {...props}
      {...(href && { onPress: open })}
      textProps={{ ...textProps, ...pressKey('Enter', open) }}
    />
  )
}

const renderers = {
  ...Object.fromEntries(blockTags.map((tag) => [tag, AnchorTarget])),
  a: Link,
  ul: List,
  ol: List,
}
const textProps = { selectable: true, maxFontSizeMultiplier: fontScaleLimit(FontStyle.BODY) }

/** The library's own sizes do not grow with the window: on a tablet a heading would be smaller than its text. */
const headings = { h1: FontStyle.HEADING_FOUR, h2: FontStyle.HEADING_FIVE, h3: FontStyle.HEADING_SIX }

/**
 * Several texts of a page may have an anchor of the same name. So each text also registers its anchors under an id of
 * its own, which its links try first.
 */
function useOwnAnchors() {
  const { registerWaypoint, scrollToWaypoint, ...page } = use(ScrollViewContext)
  const textId = useId()
  return {
    ...page,
    registerWaypoint: (anchor: string, waypoint: Waypoint) => {
      registerWaypoint(anchor, waypoint)
      registerWaypoint(textId + anchor, waypoint)
    },
    scrollToWaypoint: (anchor: string) => scrollToWaypoint(textId + anchor, anchor),
  }
}

/** A break that is left out must not join the words around it. */
const withoutBreaks = (html: string) => html.replace(/<br\b[^>]*>/gi, ' ')

export function HtmlContent({ html, ignoreTags, fontStyles }: HtmlContentProps) {
  const { body, paragraph } = useStyles(htmlSheet)
  const fonts = useStyles(FontStyleSheet)
  const { width } = useWindowSize()
  const anchors = useOwnAnchors()
  const headingStyles = Object.entries(headings).map(([tag, name]) => {
    const { fontSize, lineHeight } = fonts[name]
    return [tag, { fontSize, lineHeight }]
  })
  return (
    <ScrollViewContext value={anchors}>
      <RenderHTML
        contentWidth={width - 2 * SPACING_OUTSIDE}
        source={{ html: ignoreTags.includes('br') ? withoutBreaks(html) : html }}
        ignoredDomTags={ignoreTags}
        domVisitors={safeStyles}
        baseStyle={{ ...body, ...fontStyles }}
        tagsStyles={{
          ...Object.fromEntries(headingStyles),
          p: paragraph,
          a: { ...fonts[FontStyle.LINK], textDecorationLine: 'none' },
          b: fonts[FontStyle.MEDIUM],
        }}
        defaultTextProps={textProps}
        renderers={renderers}
      />
    </ScrollViewContext>
  )
}
