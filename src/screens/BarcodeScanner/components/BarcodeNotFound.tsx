/*
 * Covers the scanner with a dark layer and a card that offers another scan or a typed search. The
 * exported component mounts the card only while it is visible, so the announcement and the modal
 * layer start with the card and end with it. The card decides nothing itself: its three presses go
 * to callbacks from the parent, while the system's back action goes straight to navigation.
 */
import { ScrollView, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { CrossIcon } from '@/components/icons/CrossIcon'
import { SearchIcon } from '@/components/icons/SearchIcon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { goBack } from '@/navigation/service/navigationService'
import { useModalLayer } from '@/platform/modalLayer'
import { useAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { CameraIcon } from './icons'

type CardProps = {
  /** Where the card begins: at the top of the scan window. */
  top: number
  /**
   * Runs for the cross alone. The system's back action doesn't pass through here.
   */
  onClose(): void
  onTryAgain(): void
  onTypeToSearch(): void
}

/**
 * The card is as tall as its content, but may shrink to the space that is left below its top edge.
 * Its content then scrolls, so the buttons stay within reach on a short screen or with large text.
 */
const sheet = createStyles({
  layer: { position: 'absolute', inset: 0, zIndex: 2, backgroundColor: Colours.BLACK_SMOKE },
  card: { flexGrow: 0, flexShrink: 1, borderRadius: BorderRadius.LARGE, backgroundColor: Colours.BACKGROUND },
  content: { padding: Spacing.M, gap: Spacing.M },
  head: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between', gap: Spacing.S },
  button: { flexGrow: 0 },
  label: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  green: { color: Colours.LIGHT_GREEN },
})

/**
 * The top offset becomes padding of the full-size layer and doesn't move the layer itself. With a
 * top of 300, the first 300 points still show the dark background and the card starts right below
 * them.
 */
function Card({ top, onClose, onTryAgain, onTypeToSearch }: CardProps) {
  const styles = useStyles(sheet)
  // The icon takes its colour as a prop and not through a style, so it is resolved for light and
  // dark mode apart from the sheet.
  const crossColour = useColour({ light: Colours.DARK_GREEN, dark: Colours.WHITE })
  // The system's back action closes the whole scanner, not just this card.
  const modal = useModalLayer(true, goBack)
  // The heading and the announcement share this one string, so what is read aloud can't differ
  // from what is shown.
  const title = translateTemplate`Sorry! Can’t find a match.`
  useAnnouncement(title)
  return (
    <View {...modal} style={[styles.layer, { paddingTop: top }]}>
      <ScrollView testID="barcode-not-found" style={styles.card} contentContainerStyle={styles.content}>
        <View style={styles.head}>
          <Text
            textTestId="barcode-not-found-label"
            fontStyle={FontStyle.HEADING_THREE}
            accessibilityRole="header"
            accessibilityLiveRegion="polite"
          >
            {title}
          </Text>
          <Touchable
            touchableTestId="barcode-not-found-close-button"
            accessibilityRole="button"
            accessibilityLabel={translateTemplate`Close`}
            hitSlop={Spacing.S}
            onPress={onClose}
          >
            <CrossIcon svgTestID="close-button-icon" size={30} color={crossColour} />
          </Touchable>
        </View>
        <Text textTestId="barcode-not-found-details">
          {translateTemplate`Please try scanning again, speaking to a store member or searching manually.`}
        </Text>
        <Button
          type="primary"
          touchableTestId="barcode-not-found-try-again-button"
          accessibilityLabel={translateTemplate`Try again`}
          accessibilityHint={translateTemplate`Tap to scan again the barcode`}
          onPress={onTryAgain}
          style={styles.button}
        >
          <View style={styles.label}>
            <CameraIcon width={24} filled strokeWidth={0} color={Colours.WHITE} />
            <Text textTestId="barcode-not-found-try-again-label" fontStyle={FontStyle.BUTTON}>
              {translateTemplate`Try again`}
            </Text>
          </View>
        </Button>
        <Button
          type="primary"
          variant="outlined"
          touchableTestId="barcode-not-found-type-search-button"
          accessibilityLabel={translateTemplate`Type to search`}
          accessibilityHint={translateTemplate`Tap to search product`}
          onPress={onTypeToSearch}
          style={styles.button}
        >
          <View style={styles.label}>
            <SearchIcon width={24} color={Colours.LIGHT_GREEN} />
            <Text
              textTestId="barcode-not-found-type-search-label"
              fontStyle={FontStyle.BUTTON}
              style={styles.green}
            >
              {translateTemplate`Type to search`}
            </Text>
          </View>
        </Button>
      </ScrollView>
    </View>
  )
}

/** Covers the scanner when a code matches no product or could not be looked up. */
export const BarcodeNotFound = ({ isVisible, ...card }: CardProps & { isVisible: boolean }) =>
  isVisible && <Card {...card} />
