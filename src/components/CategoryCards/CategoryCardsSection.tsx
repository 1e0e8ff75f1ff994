import type { StyleProp, ViewStyle } from 'react-native'
import { present } from '@/utils/present'
import { CategoryCards, type CategoryCardRecord } from './CategoryCards'

type CategoryCardsSectionProps = {
  /** A section of a content page. */
  categoryCards?: { items?: readonly (CategoryCardRecord | null)[] | null } | null
  loading?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** Cards without a title do not report their presses. */
  onPress?: (card: CategoryCardRecord, index: number) => void
}

/** The category cards of a content page, if it has any. */
export function CategoryCardsSection(props: CategoryCardsSectionProps) {
  const cards = present(props.categoryCards?.items)
  return (
    <CategoryCards
      categoryCards={cards}
      loading={props.loading}
      containerStyles={props.containerStyle}
      onSelectItem={(id, index) => {
        const card = cards.find((one) => one.id === id)
        if (card?.title) props.onPress?.(card, index)
      }}
    />
  )
}
