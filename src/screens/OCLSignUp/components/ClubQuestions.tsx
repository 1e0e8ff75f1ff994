/*
 * Loads the club's questions and lists each one that has a title, with its answer as HTML. The
 * heading appears once loading is over and there is something to put under it, either questions or
 * an error with a retry. An empty answer from the backend therefore leaves the section blank
 * instead of showing a lone heading.
 */
import { StyleSheet, View, type TextStyle } from 'react-native'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage'
import { Fade } from '@/components/Fade/Fade'
import { Html } from '@/components/Html/Html'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import { GetOclFaQsDocument, useGetOclFaQsQuery } from '../faqs.generated'

const styles = StyleSheet.create({
  section: { marginHorizontal: SPACING_OUTSIDE },
  item: { marginBottom: Spacing.M },
  title: { marginBottom: Spacing.S },
})

/** Shows the frequently asked questions about the club, once they have loaded. */
export function ClubQuestions({ headingStyle }: { headingStyle: TextStyle }) {
  const { data, loading, error, refetch } = useGetOclFaQsQuery(askAgainIfNull(GetOclFaQsDocument))
  // The list and its entries may each be null. The destructuring in the map below needs entries
  // that are not null, which is why the list passes through present first.
  const questions = present(data?.cmsOclFAQs?.results)
  // An error counts only when there is no data at all. If a refetch fails while earlier questions
  // are still held, they stay and no error message replaces them.
  const hasFailed = !!error && !data
  return (
    <View style={styles.section}>
      <Fade visible={!loading && (hasFailed || questions.length > 0)}>
        <Text
          textTestId="ocl-benefits-screen-description"
          fontStyle={FontStyle.HEADING_THREE}
          accessibilityRole="header"
          style={headingStyle}
        >
          {translateTemplate`Orchard Club FAQs`}
        </Text>
        {hasFailed && <ErrorMessage onAction={() => void refetch()} />}
      </Fade>
      {questions.map(
        ({ id, title, content }) =>
          title && (
            <Fade key={id} visible={!loading}>
              <View testID="ocl-benefits-screen-item" style={styles.item}>
                <Text
                  textTestId="ocl-benefits-screen-item-title"
                  fontStyle={FontStyle.MEDIUM}
                  style={styles.title}
                >
                  {title}
                </Text>
                {!!content && <Html htmlTestId="ocl-benefits-screen-item-content" html={content} />}
              </View>
            </Fade>
          ),
      )}
    </View>
  )
}
