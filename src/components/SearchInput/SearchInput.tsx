/*
 * Wraps the search form and adds two optional parts: an invisible button that covers the field,
 * and a scanner button at its right end. A tap on the cover goes through a debounce to
 * onPressSearch, while typed and submitted text goes straight from the form to the caller.
 * Pressing the scanner button works out the origin from the navigation state and opens the scanner
 * with it.
 */
import { useDecision } from '@optimizely/react-sdk'
import { Keyboard, StyleSheet, View } from 'react-native'
import { DecisionKeys } from '@/analytics/experiments'
import { trackTapBarcodeScanner } from '@/analytics/tracking/barcodeScanner'
import { getRootState, navigate } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { Pressable } from '@/platform/pressable'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'
import { useIsCramped } from '@/theme/useIsCramped'
import { useDebounce } from '@/utils/useDebounce'
import { SearchForm, type SearchFormProps } from '../SearchForm/SearchForm'
import { Touchable } from '../Touchable/Touchable'
import { BarcodeScannerIcon } from './BarcodeScannerIcon'
import { scannerOrigin } from './scannerOrigin'

export type SearchInputProps = Pick<
  SearchFormProps,
  'placeholder' | 'autoFocus' | 'multiline' | 'textInputRef' | 'initialValues' | 'onChange'
> & {
  onSubmitSearch: SearchFormProps['onSubmit']
  /** Makes the field a button, for places where a tap opens the search screen. */
  onPressSearch?: () => void
  /** Disables that button, so that the field can be typed in again. */
  disabled?: boolean
  /**
   * On by default, but the button also needs the experiment to be enabled. SearchFilter passes
   * false, so its field has no scanner.
   */
  withScanner?: boolean
}

const styles = StyleSheet.create({
  // The cover leaves the scanner's button free.
  cover: { position: 'absolute', top: 0, bottom: 0, left: 0, right: normalizeSize(44) },
})
/** The field that can be typed in begins on the left. */
const reach = { top: 10, right: Spacing.M, bottom: 10 }

function openScanner() {
  // The field may still have the focus when the button is pressed, so its keyboard is closed
  // before the screen changes.
  Keyboard.dismiss()
  // The origin is worked out before navigate runs, while the screen that holds the field is still
  // on top. For example, with Browse:Search open above Browse:Categories, the scanner gets
  // Browse:Categories as its screen.
  navigate(MainStackScreens.BARCODE_SCANNER, { screen: scannerOrigin(getRootState()) })
  trackTapBarcodeScanner()
}

function ScannerButton() {
  const color = useColour({ light: Colours.DARK_GREEN, dark: Colours.LIGHT_GREY })
  return (
    <Touchable
      activeOpacity={1}
      accessibilityRole="button"
      accessibilityLabel={translateTemplate`Tap to open the barcode scanner`}
      accessibilityHint={translateTemplate`Opens the barcode scanner`}
      touchableTestId="scanner-pressable"
      hitSlop={reach}
      onPress={openScanner}
    >
      <BarcodeScannerIcon
        svgTestID="search-form-scanner-icon"
        size={24}
        filled
        strokeWidth={0}
        color={color}
      />
    </Touchable>
  )
}

/** The search field of headers. */
export function SearchInput({
  onSubmitSearch,
  onPressSearch,
  disabled = false,
  withScanner = true,
  placeholder,
  ...form
}: SearchInputProps) {
  // When the experiment is off, rightIcon becomes false and the form gets no button.
  const [scanner] = useDecision(DecisionKeys.BARCODE_SCANNER_ENABLED)
  const debounce = useDebounce()
  // When space is short, the word Search replaces the placeholder, whatever the caller passed.
  const isCramped = useIsCramped()
  // The cover comes before the form in the tree, so it needs a zIndex of 1 to lie above it and
  // catch the taps. With disabled set it drops to 0, and the form, which comes later, receives the
  // touches.
  return (
    <View>
      {onPressSearch && (
        <Pressable
          // Screen readers and the keyboard go straight to the field, which they can type in.
          aria-hidden
          focusable={false}
          tabIndex={-1}
          accessibilityRole="button"
          testID="search-input-faux-touchable"
          disabled={disabled}
          onPress={() => debounce(onPressSearch)}
          style={[styles.cover, { zIndex: disabled ? 0 : 1 }]}
        />
      )}
      <SearchForm
        {...form}
        placeholder={isCramped ? translateTemplate`Search` : placeholder}
        onSubmit={onSubmitSearch}
        a11yLabel={translateTemplate`Product search bar`}
        a11yHint={translateTemplate`Search for products`}
        rightIcon={scanner.enabled && withScanner && <ScannerButton />}
      />
    </View>
  )
}
