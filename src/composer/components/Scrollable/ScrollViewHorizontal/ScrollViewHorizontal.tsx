import type { PropsWithChildren } from 'react'
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { Container } from '@/composer/widgets/Container/Container'
import { Row } from '@/composer/widgets/Row/Row'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { useItemWidth } from '@/theme/useItemWidth'

type ScrollViewHorizontalProps = PropsWithChildren<{
  /** How many items are visible at once. Without it, items keep their own width. */
  itemsToShow?: number
  /** The space between two items. */
  spacing?: number
  /** The space after the last item. */
  buffer?: number
  /** Styles the scrolled content. */
  style?: StyleProp<ViewStyle>
  testID?: string
}>

/** A horizontal list that renders all its items. Use `FlatListHorizontal` for long lists. */
export function ScrollViewHorizontal({
  children,
  itemsToShow,
  spacing,
  buffer,
  style,
  testID = 'scroll-view-horizontal',
}: ScrollViewHorizontalProps) {
  const width = useItemWidth(itemsToShow)
  return (
    <ScrollView
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      testID={testID}
      style={{ flexGrow: 0 }}
    >
      <Container style={[{ paddingVertical: Spacing.S }, style]}>
        <Row
          grow={0}
          spacing={spacing}
          childStyle={{ width }}
          style={{ paddingRight: buffer || SPACING_OUTSIDE }}
        >
          {children}
        </Row>
      </Container>
    </ScrollView>
  )
}
