/*
 * Lays out the question categories as square cards and decides where a press leads. If the
 * composer is on, a category with a link opens that link. Otherwise its articles travel to the
 * list screen as route params, so that no second query is needed.
 */
import { View } from 'react-native'
import { useComposerEnabled } from '@/analytics/experiments'
import type { GetFaQsQuery } from '@/backend/documents/GetFAQs.generated'
import { IconButtonCard } from '@/components/IconButtonCard/IconButtonCard'
import { List } from '@/components/List/List'
import { openLink } from '@/navigation/service/openLink'
import { push } from '@/navigation/service/navigationService'
import { HelpCentreScreens } from '@/navigation/service/routes'
import { useWindowSize } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { present } from '@/utils/present'
import { getCategoryIcon } from './categoryIcons'

/**
 * The query's type allows null at several levels. These are stripped to name the list, but a
 * single entry in it may still be null.
 */
type Entries = NonNullable<NonNullable<GetFaQsQuery['cmsFAQ']>['categories']>
type Category = NonNullable<Entries[number]>

// Limits the width: on a tablet, the squares would be huge and hold one word each.
const grid = { width: '100%', maxWidth: 660, alignSelf: 'center' } as const

const hintOf = (label: string) => translateTemplate`Tap to navigate to ${label}, FAQs`

/**
 * A missing title or content becomes an empty string, so the next screens get plain strings.
 */
const questionsOf = (articles: Category['articles']) =>
  present(articles).map(({ title, content }) => ({ title: title ?? '', content: content ?? '' }))

/** Shows a grid of question categories. A category without questions leaves its cell empty. */
export function Categories({ entries }: { entries: Entries }) {
  const hasPages = useComposerEnabled()
  // Large system text gets fewer and wider squares: a scale of 1.2 still gives three columns, 1.3
  // gives two.
  const { fontScale } = useWindowSize()

  const open = ({ category, articles }: Category) => {
    // The return keeps the list screen from opening as well. A category without a link goes on to
    // its articles even if the composer is on.
    if (hasPages && category?.link) return void openLink(category.link)
    push(HelpCentreScreens.FAQS_LIST, { title: category?.label ?? '', faqs: questionsOf(articles) })
  }

  return (
    <View style={grid}>
      <List
        listTestId="help-centre-categories-list"
        squareItems
        verticalSpacing={Spacing.M}
        numberOfColumns={fontScale > 1.2 ? 2 : 3}
      >
        {entries.map((entry, index) =>
          entry?.category && entry.articles ? (
            <IconButtonCard
              key={index}
              iconButtonCardTestId="help-centre-categories-card"
              Icon={getCategoryIcon(entry.category.value)}
              text={entry.category.label ?? ''}
              accessibilityLabel={translateTemplate`Tap to navigate to this FAQ category`}
              accessibilityHint={hintOf(entry.category.label ?? '')}
              onPress={() => open(entry)}
            />
          ) : null,
        )}
      </List>
    </View>
  )
}
