/*
 * Draws a dashed box with a code and a copy icon, and leaves the copying to `CopyToClipboard`. The
 * code is handed over as it was given, while the visible text is put in capitals. So "Use code:"
 * with "appy20" reads "USE CODE: APPY20", but "appy20" is the text to copy.
 */
import { StyleSheet } from 'react-native'
import { copiedText } from '@/components/CopyToClipboard/copiedText'
import { CopyToClipboard } from '@/composer/components/CopyToClipboard/CopyToClipboard'
import { Icon } from '@/composer/components/Icon/Icon'
import type { PressProperties } from '@/composer/pressOf'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { TextWidget } from '../Text/TextWidget'

/**
 * Only the label and the hint are used from `accessibility`; the test ID is fixed.
 */
type DiscountCodeProps = Pick<PressProperties, 'analytics' | 'accessibility'> & {
  /**
   * The code and the text may both be missing. Missing parts are filtered out before joining, so
   * no stray space remains.
   */
  code?: string
  /** Shown before the code. */
  text?: string
  /** Runs before the code is copied. */
  onPress?: () => void
}

/**
 * The same colour for both schemes, to match the border and the text, which do not change in dark
 * mode either.
 */
const red = { light: Colours.POMEGRANATE, dark: Colours.POMEGRANATE }

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.S,
    padding: Spacing.M,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: Colours.POMEGRANATE,
    borderRadius: 1,
    backgroundColor: `rgba(${Colours.POMEGRANATE_RGB}, 0.1)`,
  },
  text: { color: Colours.POMEGRANATE },
})

/** A code that is copied by a press. */
export const DiscountCode = ({ code, text, onPress, analytics, accessibility }: DiscountCodeProps) => (
  <CopyToClipboard
    text={code}
    copiedText={copiedText(code)}
    onPress={onPress}
    analytics={analytics}
    accessibilityLabel={accessibility?.label}
    accessibilityHint={accessibility?.hint}
    testID="discount-code"
    style={styles.box}
  >
    <TextWidget
      properties={{ text: [text, code].filter(Boolean).join(' ').toUpperCase(), size: 'h5' }}
      style={styles.text}
    />
    <Icon type="Copy" color={red} />
  </CopyToClipboard>
)
