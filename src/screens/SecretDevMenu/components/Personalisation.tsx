import { StyleSheet, View } from 'react-native'
import { useGetAffinityUserQuery } from '@/backend/documents/GetAffinityUser.generated'
import { useGetTopAffinitiesQuery } from '@/backend/documents/GetTopAffinities.generated'
import { Text } from '@/components/Text/Text'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import { Section } from './Section'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: Spacing.M, paddingHorizontal: SPACING_OUTSIDE },
  column: { flex: 1 },
})

type RowProps = { texts: readonly (string | number | null | undefined)[]; testId: string }

const Row = ({ texts, testId }: RowProps) => (
  <View style={styles.row}>
    {texts.map((text, i) => (
      <View key={i} style={styles.column}>
        <Text textTestId={testId} fontStyle={FontStyle.SMALL}>
          {text}
        </Text>
      </View>
    ))}
  </View>
)

type BlockProps = {
  title: string
  titleTestId: string
  heading?: RowProps
  rows: RowProps['texts'][]
  rowTestId: string
  /** This text is also shown while the data is loading or has failed. */
  empty: string
  emptyTestId: string
}

const Block = ({ title, titleTestId, heading, rows, rowTestId, empty, emptyTestId }: BlockProps) => (
  <>
    <Text textTestId={titleTestId} accessibilityRole="header" fontStyle={FontStyle.HEADING_THREE}>
      {title}
    </Text>
    {rows.length > 0 ? (
      <>
        {heading && <Row {...heading} />}
        {rows.map((texts, i) => (
          <Row key={i} texts={texts} testId={rowTestId} />
        ))}
      </>
    ) : (
      <Row texts={[empty]} testId={emptyTestId} />
    )}
  </>
)

const id = 'secret-dev-menu'

/** Shows the shopper's interests as the backend has inferred them. */
export function Personalisation() {
  const user = useGetAffinityUserQuery({ fetchPolicy: 'no-cache' }).data?.affinityUser
  const top = useGetTopAffinitiesQuery({ variables: { count: 10 }, fetchPolicy: 'no-cache' }).data
    ?.affinityTop
  const journeys = present(top?.journeys).map(({ name }) => [name])
  return (
    <Section title="P13n" titleTestId={`${id}-category-model-section-title`}>
      <Block
        title="Category Model"
        titleTestId={`${id}-category-model-section-subtitle`}
        heading={{ texts: ['Category', 'Views'], testId: `${id}-category-model-column-heading` }}
        rows={present(user?.categories).map(({ name, view }) => [name, view])}
        rowTestId={`${id}-category-model-section-text`}
        empty="No category model could be found. Visit a list or detail page to begin populating the category model."
        emptyTestId={`${id}-category-model-error`}
      />
      <Block
        title="Top Affinity Links"
        titleTestId={`${id}-top-affinity-links-section-subtitle`}
        rows={present(top?.categories).map(({ slug }) => [slug])}
        rowTestId="journey-affinity"
        empty="No top affinity links could be found. Visit a list or detail page to begin populating the category model."
        emptyTestId={`${id}-category-model-error`}
      />
      <Block
        title="Journey Affinity"
        titleTestId={`${id}-journey-affinity-section-subtitle`}
        rows={journeys}
        rowTestId="journey-affinity"
        empty="No journey affinity found. Journey affinities are created when visiting applicable categories with enough frequency."
        emptyTestId={`${id}-journey-affinity-error`}
      />
      <Block
        title="Journey Categories"
        titleTestId={`${id}-journey-categories-section-subtitle`}
        rows={journeys}
        rowTestId="journey-category"
        empty="No journey categories found. Journey categories are created when visiting applicable categories with enough frequency."
        emptyTestId={`${id}-journey-categories-error`}
      />
    </Section>
  )
}
