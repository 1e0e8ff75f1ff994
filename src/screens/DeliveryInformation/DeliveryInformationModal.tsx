/*
 * Asks the backend for the delivery and returns texts and draws them as titled sections on one
 * scrolling page. The query result feeds both the list of sections and the overlay, which gets the
 * loading state, a failure flag and refetch as its retry.
 */
import { StyleSheet, View } from 'react-native'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import { Html } from '@/components/Html/Html'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { Text } from '@/components/Text/Text'
import { textPage } from '@/theme/pageColumn'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import {
  GetDeliveryInformationContentDocument,
  useGetDeliveryInformationContentQuery,
} from './GetDeliveryInformationContent.generated'

const styles = StyleSheet.create({
  section: { marginBottom: Spacing.M },
  title: { marginBottom: Spacing.S },
})

/** No tags are ignored here: the text's addresses and tables rely on line breaks. */
const nothingLeftOut: string[] = []

/** What delivery and returns cost, and how they work. */
export function DeliveryInformationModal() {
  // The failure flag below is the absence of cmsDeliveryInformation, not an error object. It is
  // therefore also true while the first request runs, which is why loading is passed beside it. An
  // answer with null results does not count as failed.
  const { data, loading, refetch } = useGetDeliveryInformationContentQuery(
    askAgainIfNull(GetDeliveryInformationContentDocument),
  )
  // present() has to drop null entries first, because taking title out of null would throw. An
  // entry without a title goes together with its content, while a title without content stays and
  // is drawn alone.
  const sections = present(data?.cmsDeliveryInformation?.results).filter(({ title }) => title)
  return (
    <Screen analyticsName="Delivery Information" screenTestId="delivery-information-modal" edgeToEdge>
      <OverlayStatus
        loading={loading}
        hasFailed={!data?.cmsDeliveryInformation}
        onRetry={refetch}
        errorTestId="delivery-information-error"
        loaderTestId="delivery-information-overlay-loader"
      >
        <ScrollView style={textPage} showsScrollIndicator removeClippedSubviews={false}>
          {sections.map(({ id, title, content }, index) => (
            <View key={id ?? index} testID="delivery-information-item" style={styles.section}>
              <Text
                textTestId="delivery-information-item-title"
                fontStyle={FontStyle.LARGE}
                accessibilityRole="header"
                style={styles.title}
              >
                {title}
              </Text>
              {!!content && (
                <Html
                  htmlTestId="delivery-information-item-content"
                  html={content}
                  ignoreTags={nothingLeftOut}
                />
              )}
            </View>
          ))}
        </ScrollView>
      </OverlayStatus>
    </Screen>
  )
}
