/*
 * Draws an article as one large button, with the picture on the left and the tags, title and
 * preview on the right. The picture is sized by the page width, and the length of the preview
 * depends on the viewport. A press anywhere on the card calls `onSelectItem`.
 */
import { StyleSheet, View } from 'react-native'
import { usePageWidth } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { BorderRadius, Spacing, SPACING_GUTTER } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { DeviceViewport, useViewportContext } from '@/theme/viewport'
import { Image } from '../Image/Image'
import { Tags, type TagRecord } from '../Tags/Tags'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

type ArticleCardProps = {
  title: string
  tags: TagRecord[]
  preview: string
  /** Address of the picture. */
  coverImage: string
  onSelectItem(): void
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: SPACING_GUTTER },
  picture: { flexShrink: 0, borderRadius: BorderRadius.MEDIUM },
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 0, gap: Spacing.XS },
})

/**
 * The card's label is the same for each article, so this hint is what names the article to a
 * screen reader.
 */
const hintOf = (title: string) => translateTemplate`Selects the leafline article ${title}`

/** Leads to an article: its picture beside the first words. */
export function ArticleCard({ title, tags, preview, coverImage, onSelectItem }: ArticleCardProps) {
  // The picture scales with the page: at a width of 400 it is 119 wide and 112 high. It does not
  // shrink, and the texts share what is left of the row.
  const width = usePageWidth()
  // A large viewport shows up to 240 characters on at most 6 lines, others 90 characters on at
  // most 2. A preview of 100 characters is therefore whole on a large one, if it fits the lines,
  // and loses its last 10 elsewhere.
  const isLarge = useViewportContext().deviceViewport === DeviceViewport.LARGE
  return (
    <Touchable
      touchableTestId="article-preview-touchable"
      accessibilityRole="button"
      accessibilityLabel={translateTemplate`Button to preview article`}
      accessibilityHint={hintOf(title)}
      accessibilityIgnoresInvertColors
      activeOpacity={1}
      onPress={() => onSelectItem()}
      style={styles.card}
    >
      <Image
        imageTestID="article-preview-image"
        source={{ uri: coverImage }}
        priority="high"
        accessible={false}
        accessibilityIgnoresInvertColors
        style={[styles.picture, { width: 0.2975 * width, height: 0.28 * width }]}
      />
      <View style={styles.texts}>
        <Tags tags={tags} />
        <Text textTestId="article-preview-title" fontStyle={FontStyle.HEADING_FOUR}>
          {title}
        </Text>
        <Text textTestId="article-preview-text" numberOfLines={isLarge ? 6 : 2}>
          {preview.slice(0, isLarge ? 240 : 90)}
        </Text>
      </View>
    </Touchable>
  )
}
