/*
 * Puts an optional title above a `FlatListHorizontal` and passes the other props to the list
 * unchanged. A missing or empty title leaves out the whole title block, not just its text.
 */
import { View } from 'react-native'
import { Container } from '@/composer/widgets/Container/Container'
import { Title } from '@/composer/widgets/Title/Title'
import { Spacing } from '@/theme/sizes'
import { FlatListHorizontal, type FlatListHorizontalProps } from '../FlatListHorizontal/FlatListHorizontal'

/**
 * Generic, so that `renderItem` gets the type of the entries in `data`.
 */
type HorizontalScrollAreaProps<Item> = FlatListHorizontalProps<Item> & { title?: string }

/** Items side by side below their title. */
export const HorizontalScrollArea = <Item,>({ title, ...list }: HorizontalScrollAreaProps<Item>) => (
  <View style={{ marginBottom: Spacing.L }}>
    {!!title && (
      <Container>
        <Title
          properties={{
            text: title,
            size: 'h3',
            accessibility: { testID: 'horizontal-scroll-area-title' },
          }}
          style={{ marginBottom: 0 }}
        />
      </Container>
    )}
    <FlatListHorizontal {...list} />
  </View>
)
