/*
 * Lays out an optional heading and a column of cards, each with a square picture area beside its
 * text. `Cards` draws one `Card` for each entry that is not null, in the given order. Both take
 * their styles from the same themed sheet.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Image } from '@/components/Image/Image'
import { Text } from '@/components/Text/Text'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { shadow } from './shadow'

type CardProps = { text?: string | null; image?: string | null; backgroundColor?: string | null }
type CardsProps = {
  title?: string | null
  cards: readonly (CardProps | null)[]
  containerStyles?: StyleProp<ViewStyle>
}

const PICTURE = 100

/**
 * The picture area repeats the card's left corner radii because the card does not clip its
 * children; a coloured square would otherwise cover the rounded corners.
 */
const sheet = createStyles({
  list: { gap: Spacing.M, paddingVertical: Spacing.M, paddingHorizontal: SPACING_OUTSIDE },
  title: { textAlign: 'center' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.BACKGROUND_CARD,
  },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderTopLeftRadius: BorderRadius.MEDIUM,
    borderBottomLeftRadius: BorderRadius.MEDIUM,
    overflow: 'hidden',
  },
  image: { width: PICTURE, height: PICTURE },
  text: { flex: 1, padding: Spacing.M },
})

/**
 * The picture area is drawn even without an image, so texts stay aligned from card to card. With
 * `contain`, the background colour shows around an image that is not square.
 */
function Card({ text, image, backgroundColor }: CardProps) {
  const styles = useStyles(sheet)
  return (
    <View style={[shadow, styles.card]}>
      <View style={[styles.picture, !!backgroundColor && { backgroundColor }]}>
        {!!image && (
          <Image
            source={{ uri: image }}
            resizeMode="contain"
            accessible={false}
            imageTestID="card-image"
            style={styles.image}
          />
        )}
      </View>
      {!!text && (
        <Text fontStyle={FontStyle.HEADING_FIVE} style={styles.text}>
          {text}
        </Text>
      )}
    </View>
  )
}

/**
 * Null entries are skipped but still count in the index that serves as key. `containerStyles`
 * comes last, so it can override the list's own spacing.
 */
export function Cards({ title, cards, containerStyles }: CardsProps) {
  const styles = useStyles(sheet)
  return (
    <View style={[styles.list, containerStyles]}>
      {!!title && (
        <Text fontStyle={FontStyle.HEADING_THREE} accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      )}
      {cards.map((card, i) => card && <Card key={i} {...card} />)}
    </View>
  )
}
