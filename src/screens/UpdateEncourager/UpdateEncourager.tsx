/*
 * Fetches a title, an HTML text and a link, and shows them above a button that opens the link. An
 * overlay covers loading and failure, and its retry fetches again. Each of the three values may be
 * missing on its own: the title and text are then left out, while the button stays but is
 * disabled.
 */
import { ScrollView, View } from 'react-native'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import { Button } from '@/components/Button/Button'
import { Html } from '@/components/Html/Html'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import { openLink } from '@/navigation/service/openLink'
import { device } from '@/platform/device'
import { translateTemplate } from '@/regional/translation'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import {
  GetUpdateEncouragerContentDocument,
  useGetUpdateEncouragerContentQuery,
} from './GetUpdateEncouragerContent.generated'

/**
 * Lets the scroll view take the height above the button, which keeps the button at the bottom when
 * the text is short.
 */
const fill = { flex: 1 }
const page = { paddingHorizontal: SPACING_OUTSIDE, paddingVertical: Spacing.M }
const foot = { marginHorizontal: SPACING_OUTSIDE, marginVertical: Spacing.M }

/**
 * This is a function so that the texts are translated when the screen renders and not once when
 * the module loads. Any platform other than iOS gets the play store wording.
 */
const storeTexts = () =>
  device.os === 'ios'
    ? {
        accessibilityLabel: translateTemplate`Open the app store so you can update your app there`,
        accessibilityHint: translateTemplate`Press to update the app in the app store`,
      }
    : {
        accessibilityLabel: translateTemplate`Open the play store so you can update your app there`,
        accessibilityHint: translateTemplate`Press to update the app in the play store`,
      }

/** Asks the shopper to update the app, and links to the app store. */
export function UpdateEncourager() {
  const { data, loading, error, refetch } = useGetUpdateEncouragerContentQuery(
    askAgainIfNull(GetUpdateEncouragerContentDocument),
  )
  // All three conditions matter. Status 400 on the first request gives an error, no data and no
  // loading, so it counts as a failure. Data that is still held stays in view despite an error,
  // and a running retry is not a failure yet. Content that is null without an error does not count
  // either.
  const hasFailed = !!error && !data && !loading
  // The empty object covers both a pending answer and null content: all three values are then
  // undefined.
  const { title, content, link } = data?.cmsAppUpdateEncourager ?? {}
  return (
    <Screen analyticsName="Update Encourager" screenTestId="update-encourager-screen">
      <OverlayStatus
        loading={loading}
        hasFailed={hasFailed}
        onRetry={refetch}
        errorTestId="update-encourager-screen-error"
        loaderTestId="update-encourager-screen-loader"
      >
        <ScrollView style={fill} contentContainerStyle={page}>
          {!!title && (
            <Text
              textTestId="update-encourager-title-label"
              fontStyle={FontStyle.HEADING_THREE}
              accessibilityRole="header"
            >
              {title}
            </Text>
          )}
          {!!content && <Html htmlTestId="update-encourager-main-content" html={content} />}
        </ScrollView>
        {/* The button is hidden after a failure, or it would show through the retry overlay. */}
        {!hasFailed && (
          <View style={foot}>
            <Button
              type="primary"
              disabled={!link}
              touchableTestId="update-encourager-update-button"
              textTestId="update-encourager-update-button-text"
              text={translateTemplate`Update now`}
              {...storeTexts()}
              onPress={() => link && void openLink(link)}
            />
          </View>
        )}
      </OverlayStatus>
    </Screen>
  )
}
