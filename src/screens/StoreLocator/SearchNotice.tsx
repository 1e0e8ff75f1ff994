/*
 * Explains an empty map: a spinner while a search runs, and afterwards a text saying that it
 * failed or found nothing. A failure also brings a button to try again. The same text goes to the
 * screen reader once loading is over. There is no state here, so the props alone decide what is
 * shown.
 */
import { ActivityIndicator } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { useAlertAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

/**
 * No prop stands for a search that did find stores, so the caller has to leave the notice out in
 * that case.
 */
type SearchNoticeProps = { isLoading: boolean; hasFailed: boolean; onRetry(): void }

const sheet = createStyles({
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: Spacing.S,
    padding: Spacing.M,
    backgroundColor: Colours.BACKGROUND_TRANSLUCENT_2,
  },
  text: { textAlign: 'center' },
})

/** Covers the bottom of the map while it has no stores to show. */
export function SearchNotice({ isLoading, hasFailed, onRetry }: SearchNoticeProps) {
  const styles = useStyles(sheet)
  const interactive = useColour(Colours.INTERACTIVE)
  // Chosen even while loading, when it is neither shown nor announced. Without a failure it takes
  // for granted that the search came back empty.
  const notice = hasFailed
    ? translateTemplate`Something went wrong`
    : translateTemplate`No stores found near here. Try another town or postcode.`
  // Passes false during loading, so that a running search is not announced as empty before its
  // result is known.
  useAlertAnnouncement(!isLoading && notice)
  return (
    <SafeAreaView edges={['bottom']} style={styles.foot} testID="store-locator-notice">
      {isLoading ? (
        <ActivityIndicator testID="store-locator-loader" color={interactive} />
      ) : (
        <Text fontStyle={FontStyle.MEDIUM} accessibilityRole="alert" style={styles.text}>
          {notice}
        </Text>
      )}
      {hasFailed && !isLoading && (
        <Button
          touchableTestId="store-locator-try-again"
          text={translateTemplate`Try again`}
          onPress={onRetry}
        />
      )}
    </SafeAreaView>
  )
}
