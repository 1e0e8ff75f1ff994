/*
 * Draws the member's points balance above a card-shaped panel with a logo, a QR code and the card
 * number, and puts a wallet button below it where the device supports one. The balance and the
 * number arrive as props, while the wallet button takes none and finds the card by itself. The
 * panel, the logo and the QR code are all sized from one width, so they keep their proportions on
 * different screens.
 */
import { View } from 'react-native'
import { LogoLong } from '@/components/Logo/LogoLong'
import { QrCode } from '@/components/QrCode/QrCode'
import { Text } from '@/components/Text/Text'
import { windowSize } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle, FontWeight } from '@/theme/typeScale'
import { chunkString } from '@/utils/text'
import { AddToWalletButton } from '../../AddToWalletButton/AddToWalletButton'
import { useShowWalletButton } from '../../AddToWalletButton/useShowWalletButton'

/**
 * Read once when the module loads, so a later change of the window's size does not resize the
 * card. A window 400 wide gives a card 340 wide.
 */
const CARD_WIDTH = 0.85 * windowSize().width
/** The aspect ratio of the plastic card. */
const RATIO = 85 / 54

/**
 * With a card width of 340 the height is 340 / (85 / 54) = 216, the logo's size is 17 and the QR
 * code's is 102.
 */
const sheet = createStyles({
  header: { alignItems: 'center', marginBottom: Spacing.M },
  balance: { fontSize: 40, lineHeight: 48, fontWeight: FontWeight.SEMI_BOLD, color: Colours.INTERACTIVE },
  label: { color: { light: Colours.DARK_GREY, dark: Colours.LIGHT_GREY } },
  card: {
    alignSelf: 'center',
    width: CARD_WIDTH,
    height: CARD_WIDTH / RATIO,
    borderRadius: BorderRadius.MEDIUM,
    overflow: 'hidden',
    backgroundColor: Colours.OCL_CARD_PRIMARY,
  },
  band: { alignItems: 'center', paddingVertical: Spacing.S, backgroundColor: Colours.OCL_CARD_SECONDARY },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  code: {
    alignItems: 'center',
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.S,
    borderRadius: BorderRadius.SMALL,
    backgroundColor: Colours.WHITE,
  },
  wallet: { marginTop: Spacing.M },
})

/**
 * A missing balance leaves the line above the label blank, whereas a balance of 0 is passed on as
 * 0.
 */
type AccountOCLCardProps = { balance?: number; cardNumber?: string }

/** The member's loyalty card, for scanning at the till. */
export function AccountOCLCard({ balance, cardNumber = '' }: AccountOCLCardProps) {
  const styles = useStyles(sheet)
  // On iOS this starts as false and may turn true once the device has answered, so the button can
  // appear after the first render.
  const { showWalletButton } = useShowWalletButton()
  return (
    <View>
      <View accessible style={styles.header}>
        <Text textTestId="account-ocl-card-points" style={styles.balance}>
          {balance}
        </Text>
        <Text textTestId="account-ocl-card-points-text" fontStyle={FontStyle.SMALL} style={styles.label}>
          {translateTemplate`Orchard Club points`}
        </Text>
      </View>
      <View testID="account-ocl-card" style={styles.card}>
        <View style={styles.band}>
          <LogoLong size={0.05 * CARD_WIDTH} display="dark" />
        </View>
        <View style={styles.body}>
          <View style={styles.code}>
            <QrCode value={cardNumber} size={0.3 * CARD_WIDTH} />
            <Text textTestId="account-ocl-card-number" fontStyle={FontStyle.SMALL} display="dark">
              {chunkString(cardNumber, 4)}
            </Text>
          </View>
        </View>
      </View>
      {showWalletButton && (
        <View style={styles.wallet}>
          <AddToWalletButton />
        </View>
      )}
    </View>
  )
}
