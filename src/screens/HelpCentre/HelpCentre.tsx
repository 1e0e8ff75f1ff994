/*
 * Builds the front page from a single query, whose result holds the social networks, the
 * categories and the other links. Only that content sits inside the overlay for loading and
 * failure. The header and the contact bar stand outside it, so a shopper can still call if the
 * questions fail to load.
 */
import { useEffect } from 'react'
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import { GetFaQsDocument, useGetFaQsQuery } from '@/backend/documents/GetFAQs.generated'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import { SimpleListRow } from '@/components/SimpleListRow/SimpleListRow'
import { Socials } from '@/components/Socials/Socials'
import { Text } from '@/components/Text/Text'
import { openLink } from '@/navigation/service/openLink'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import { Categories } from './Categories'
import { ContactBar } from './ContactBar'
import { HelpCentreHeader } from './HelpCentreHeader'
import { logHelpCentreError } from './logHelpCentreError'

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginBottom: Spacing.M },
  socials: { marginBottom: Spacing.L },
  links: { marginHorizontal: SPACING_OUTSIDE, marginTop: Spacing.M, marginBottom: Spacing.M },
})

/**
 * The text is a link's own name: 'Careers' gives 'Tap to navigate to Careers'.
 */
const hintOf = (text: string) => translateTemplate`Tap to navigate to ${text}`

/** The help centre's front page, with the question categories and the ways to contact us. */
export function HelpCentre() {
  // Failure is judged by the data below and not by the error. A reply without cmsFAQ therefore
  // offers a retry even if it brings no error, and a page that did arrive stays visible beside an
  // error.
  const { data, loading, error, refetch } = useGetFaQsQuery(askAgainIfNull(GetFaQsDocument))
  // Becomes the screen's bottom padding, which keeps the contact bar clear of the system's own
  // area at the screen's edge.
  const { bottom } = useSafeAreaInsets()
  // The section below, heading included, is left out if this is empty. A link without an id takes
  // its position as the key. The test id comes from the text: 'Store finder' gives
  // 'help-centre-store-finder'.
  const links = present(data?.cmsFAQ?.links)
  // Null entries stay in the list, because Categories leaves an empty cell for them.
  const categories = data?.cmsFAQ?.categories ?? []

  // Logs in an effect, so that a render for another reason does not log the same error again. A
  // new error after a retry is a new object and is logged too.
  useEffect(() => {
    if (error) logHelpCentreError(error)
  }, [error])

  // The status bar's light text goes with the header's dark green ground. The page's own titles
  // are marked as headers, so that a screen reader can jump between its sections.
  return (
    <>
      <HelpCentreHeader />
      <Screen
        analyticsName="Help Center"
        screenTestId="help-centre"
        // The header already leaves room for the status bar.
        edgeToEdge
        style={{ paddingBottom: bottom }}
      >
        <StatusBar barStyle="light-content" />
        <OverlayStatus
          loading={loading}
          hasFailed={!data?.cmsFAQ}
          onRetry={refetch}
          errorTestId="help-center-error"
          loaderTestId="help-center-overlay-loader"
        >
          <ScrollView showsVerticalScrollIndicator={false}>
            <Text
              textTestId="help-centre-sub-title"
              fontStyle={FontStyle.MEDIUM}
              accessibilityRole="header"
              style={styles.title}
            >
              {translateTemplate`Follow us`}
            </Text>
            <Socials items={data?.cmsFAQ?.socials} style={styles.socials} />
            <Text
              textTestId="help-centre-sub-title"
              fontStyle={FontStyle.HEADING_TWO}
              accessibilityRole="header"
              style={styles.title}
            >
              {translateTemplate`FAQs`}
            </Text>
            {categories.length > 0 && <Categories entries={categories} />}
            {links.length > 0 && (
              <View style={styles.links}>
                <Text
                  textTestId="help-centre-other-links-title"
                  fontStyle={FontStyle.HEADING_TWO}
                  accessibilityRole="header"
                  style={styles.title}
                >
                  {translateTemplate`Other links`}
                </Text>
                {links.map(({ id, text, link }, index) => (
                  <SimpleListRow
                    key={id ?? index}
                    listRowTestId={`help-centre-${text?.toLowerCase().replaceAll(' ', '-')}`}
                    accessibilityHint={hintOf(text ?? '')}
                    onPress={() => void openLink(link ?? '')}
                  >
                    <Text textTestId="faq-item-text" fontStyle={FontStyle.LARGE}>
                      {text}
                    </Text>
                  </SimpleListRow>
                ))}
              </View>
            )}
          </ScrollView>
        </OverlayStatus>
        <ContactBar />
      </Screen>
    </>
  )
}
