import type { PropsWithChildren } from 'react'
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native'
import { Container } from '@/composer/widgets/Container/Container'
import { Row } from '@/composer/widgets/Row/Row'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { useItemWidth } from '@/theme/useItemWidth'

type ScrollViewHorizontalProps = PropsWithChildren<{
  /** So many are in view at once; without it items keep their own width. */
  itemsToShow?: number
  /** Between two items. */
  spacing?: number
  /** After the last item. */
  buffer?: number
  /** Of the content that is scrolled. */
  style?: StyleProp<ViewStyle>
  testID?: string
}>

/** A few items side by side, all of them drawn. For long lists there is `FlatListHorizontal`. */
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
    <ScrollView horizontal showsHorizontalScrollIndicator={false} testID={testID} style={{ flexGrow: 0 }}>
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
