/*
 * Draws a category's title on a chip in the colours it is given, and opens the category's link
 * when pressed. Without a link the press stops early, so the parent's callback does not run
 * either.
 */
import { StyleSheet } from 'react-native'
import { openLink } from '@/navigation/service/openLink'
import { Colours } from '@/theme/colours'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

type CategoryCardProps = {
  titleText?: string | null
  backgroundColor?: string | null
  borderColor?: string | null
  /**
   * Takes effect only together with a border colour.
   */
  borderWidth?: number
  textColor?: string | null
  /** Without one a press does nothing. */
  link?: string | null
  onPress?: () => void
  accessibilityDescription?: string | null
  accessibilityHint?: string
  titleTextTestId?: string
}

const styles = StyleSheet.create({
  chip: { borderRadius: BorderRadius.MEDIUM, paddingVertical: Spacing.S, paddingHorizontal: Spacing.M },
})

/** A coloured chip that leads to a category. */
export function CategoryCard(props: CategoryCardProps) {
  const { link, borderColor, borderWidth = 1 } = props
  const press = () => {
    if (!link) return
    // The link's result is not awaited, so onPress runs without waiting for it to open.
    void openLink(link)
    props.onPress?.()
  }
  // An empty text colour or description falls back, to the brand colour and to no label; the
  // background falls back only when it is null or undefined.
  return (
    <Touchable
      touchableTestId="category-card-touchable"
      accessibilityRole="link"
      accessibilityLabel={props.accessibilityDescription || undefined}
      accessibilityHint={props.accessibilityHint}
      onPress={press}
      style={[
        styles.chip,
        { backgroundColor: props.backgroundColor ?? undefined },
        !!borderColor && { borderColor, borderWidth },
      ]}
    >
      <Text
        textTestId={props.titleTextTestId}
        fontStyle={FontStyle.CTA}
        style={{ color: props.textColor || Colours.BRAND_PRIMARY }}
      >
        {props.titleText}
      </Text>
    </Touchable>
  )
}
