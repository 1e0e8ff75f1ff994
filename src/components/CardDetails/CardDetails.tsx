/*
 * Shows a saved payment card and lets the shopper remove it or make it the preferred one. Both
 * actions take the same path: a press calls `ask`, which opens an alert, and the alert's button
 * runs the parent's callback and closes the alert. The parent reports progress through `loading`,
 * which swaps the bin for an animation and makes `ask` ignore presses.
 */
import { StyleSheet, View } from 'react-native'
import { AnimationPlayer } from '@/platform/animationPlayer'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { BorderRadius, ROW_ACCESSORY_SIZE_M, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useAlert } from '../Alert/AlertContext'
import { Button } from '../Button/Button'
import { CardIcon } from '../CardIcon/CardIcon'
import { HiddenCardNumber } from '../HiddenCardNumber/HiddenCardNumber'
import { BinIcon } from '../icons/BinIcon'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'
import { busyAnimation, CIRCLE } from './busyAnimation'

export type CardDetailsProps = {
  /**
   * Also repeated in the questions, so the shopper knows which card is meant.
   */
  last4Digits: string
  /** The expiry date, formatted for display. */
  expiry: string
  brand: string
  /** The variant of the card behind the details. The dark variant gets light text. */
  variant: 'default' | 'preferred'
  /** True while a change to the card is in progress. */
  loading: boolean
  /** This and `onPress` are called only after the shopper has confirmed. */
  onRemove(): void
  /**
   * Makes this card the preferred one. It is not called for a card that already is, since that
   * card has no button for it.
   */
  onPress(): void
}

/**
 * The bin's size before normalizing. It also decides where the overlay button ends, so the two
 * change together.
 */
const BIN = 28
/** How far the bin's touch area reaches beyond it. */
const REACH = 10

/**
 * `choose` stops at the normalized bin width plus the reach of its touch area, which is 38 from
 * the right if 28 stays 28. The two touch areas then meet without overlapping.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.M },
  // The button overlays the texts, because screen readers would skip them inside it. It ends before the bin.
  choose: {
    position: 'absolute',
    top: 0,
    right: normalizeSize(BIN) + REACH,
    bottom: 0,
    left: 0,
    borderRadius: BorderRadius.SMALL,
  },
  facts: { flexShrink: 1, alignItems: 'flex-start' },
  icon: { marginBottom: Spacing.S },
  preferred: {
    marginTop: Spacing.XS,
    paddingVertical: Spacing.XXS,
    paddingHorizontal: Spacing.S,
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.LIGHT_GREEN,
  },
  preferredText: { color: Colours.DARK_GREEN },
  busy: { width: ROW_ACCESSORY_SIZE_M, height: ROW_ACCESSORY_SIZE_M },
})

/**
 * For the bin, the busy animation and the card icon's fallback: dark on the default surface, white
 * on the dark green one.
 */
const colours = { default: Colours.DARK_GREEN, preferred: Colours.WHITE }
/**
 * Built once, so that each render hands the player the same arrays.
 */
const paints = {
  default: [{ keypath: CIRCLE, color: colours.default }],
  preferred: [{ keypath: CIRCLE, color: colours.preferred }],
}

/**
 * These are functions, so that each text is translated when it is needed and not when the module
 * loads.
 */
const expiryText = (expiry: string) => translateTemplate`Exp: ${expiry}`
const removeHint = (digits: string) => translateTemplate`Remove card ending in ${digits}`
const preferQuestion = (digits: string) =>
  translateTemplate`Set card ending in ${digits} as your preferred payment method?`
const removeQuestion = (digits: string) =>
  translateTemplate`Remove card ending in ${digits} from your account?`

/** A payment card of the shopper's account. */
export function CardDetails(props: CardDetailsProps) {
  const { last4Digits, variant, onRemove, onPress } = props
  const { alert, closeAlert } = useAlert()
  const isPreferred = variant === 'preferred'
  // `display` names the shade of the text, not of the background behind it.
  const display = isPreferred ? 'light' : 'dark'

  // `act` runs only after a press on Yes. `id` is the stem of the test ids: `card-removed-prompt`
  // gives `card-removed-prompt-alert` and `card-removed-prompt-action`.
  const ask = (title: string, question: string, id: string, act: () => void) => {
    // The touchables stay enabled while a change is in progress, so this check is what keeps a
    // press from opening another question.
    if (props.loading) return
    const confirm = () => {
      // Nothing waits for the callback's work to finish: the alert closes right after the call,
      // and progress shows through `loading`.
      act()
      closeAlert()
    }
    alert(
      title,
      question,
      `${id}-alert`,
      <Button
        type="primary"
        touchableTestId={`${id}-action`}
        textTestId={`${id}-action-label`}
        text={translateTemplate`Yes`}
        onPress={confirm}
      />,
      { cancelable: true },
    )
  }

  // The overlay comes after the facts, so it lies over them and takes their presses. An empty
  // expiry leaves its line out.
  return (
    <View style={styles.row}>
      <View style={styles.facts}>
        <CardIcon brand={props.brand} fallbackColor={colours[variant]} style={styles.icon} />
        <HiddenCardNumber lastDigits={last4Digits} display={display} />
        {!!props.expiry && (
          <Text textTestId="card-details-expiry" fontStyle={FontStyle.SMALL} display={display}>
            {expiryText(props.expiry)}
          </Text>
        )}
        {isPreferred && (
          <View style={styles.preferred}>
            <Text
              textTestId="card-details-preferred-tag"
              fontStyle={FontStyle.EXTRA_SMALL}
              style={styles.preferredText}
            >
              {translateTemplate`Preferred payment method`}
            </Text>
          </View>
        )}
      </View>
      {!isPreferred && (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={translateTemplate`Set default payment card`}
          accessibilityHint={translateTemplate`Select to make this your default card at checkout`}
          onPress={() =>
            ask(
              translateTemplate`Preferred card`,
              preferQuestion(last4Digits),
              'card-preferred-prompt',
              onPress,
            )
          }
          style={styles.choose}
        />
      )}
      {/* The control stays mounted and enabled while busy, so that it keeps the focus and screen readers announce
          its state. */}
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={translateTemplate`Remove card`}
        accessibilityHint={removeHint(last4Digits)}
        aria-busy={props.loading}
        hitSlop={REACH}
        onPress={() =>
          ask(translateTemplate`Remove card`, removeQuestion(last4Digits), 'card-removed-prompt', onRemove)
        }
      >
        {props.loading ? (
          <AnimationPlayer
            source={busyAnimation}
            autoPlay
            loop
            colorFilters={paints[variant]}
            style={styles.busy}
            testID="card-details-busy"
          />
        ) : (
          <BinIcon size={BIN} strokeWidth={1.5} color={colours[variant]} />
        )}
      </Touchable>
    </View>
  )
}
