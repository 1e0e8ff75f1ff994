/*
 * Shows category cards in a horizontal list, with a ghost loader for the time they load. Each
 * record from the content service becomes one card inside its own error boundary, so a card that
 * fails to render does not take the others with it. A press travels from the card, which first
 * needs a link, to onSelectItem with the record's id and index.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import type { Maybe } from '@/utils/present'
import { ErrorBoundary } from '../ErrorBoundary/ErrorBoundary'
import { GhostLoaderCategories } from '../GhostLoader/GhostLoaderCategories'
import { HorizontalScrollList } from '../HorizontalScrollList/HorizontalScrollList'
import { OverlayGhostLoader } from '../OverlayGhostLoader/OverlayGhostLoader'
import { CategoryCard } from './CategoryCard'

/** A category card as the content service sends it. */
export type CategoryCardRecord = {
  /**
   * May be missing; onSelectItem then receives an empty string, and only the index tells the cards
   * apart.
   */
  id?: Maybe<string>
  title?: Maybe<string>
  backgroundColor?: Maybe<string>
  borderColor?: Maybe<string>
  textColor?: Maybe<string>
  link?: Maybe<string>
  accessibilityDescription?: Maybe<string>
}

export type CategoryCardsProps = {
  categoryCards: CategoryCardRecord[]
  loading?: boolean
  /** Called with the card's id and position. */
  onSelectItem?: (id: string, index: number) => void
  containerStyles?: StyleProp<ViewStyle>
}

/**
 * The position counts from 1, unlike the index for onSelectItem: the third of five cards is read
 * as 3 of 5 but reported as 2.
 */
const hintOf = (title: Maybe<string>, position: number, count: number) =>
  translateTemplate`Opens category card ${title}, which is ${position} of ${count} items in category cards list.`

/** Categories side by side. Without any it takes no room. */
export function CategoryCards({ categoryCards, loading, onSelectItem, containerStyles }: CategoryCardsProps) {
  // An empty list that is still loading must pass, or the ghost loader would not appear.
  if (!loading && !categoryCards.length) return null
  // The keys include the index because ids can be missing or repeated: two cards without one
  // become "undefined-0" and "undefined-1". A card that changes position is therefore mounted
  // anew.
  return (
    <OverlayGhostLoader
      loading={loading}
      GhostLoaderComponent={<GhostLoaderCategories />}
      containerStyles={containerStyles}
    >
      <View testID="category-cards">
        <HorizontalScrollList spacing={Spacing.M}>
          {categoryCards.map((card, i) => (
            <ErrorBoundary key={`${card.id}-${i}`}>
              <CategoryCard
                titleText={card.title}
                titleTextTestId={`${card.title}-test-id`}
                backgroundColor={card.backgroundColor}
                borderColor={card.borderColor}
                textColor={card.textColor}
                link={card.link}
                accessibilityDescription={card.accessibilityDescription}
                accessibilityHint={hintOf(card.title, i + 1, categoryCards.length)}
                onPress={() => onSelectItem?.(card.id ?? '', i)}
              />
            </ErrorBoundary>
          ))}
        </HorizontalScrollList>
      </View>
    </OverlayGhostLoader>
  )
}
