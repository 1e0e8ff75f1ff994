import { StyleSheet } from 'react-native'
import {
  trackAddDeliveryOption,
  trackSelectClickAndCollect,
  trackSelectDelivery,
} from '@/analytics/tracking/checkout'
import type { DeliveryMethod } from '@/checkout/checkoutRules'
import { useLocalisation } from '@/regional/locales'
import { StoreCountry } from '@/regional/regionConfig'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour, useIsDark } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { ButtonGroup } from '../ButtonGroup/ButtonGroup'
import { ClickAndCollectIcon } from '../icons/ClickAndCollectIcon'
import { DeliveryVanIcon } from '../icons/DeliveryVanIcon'
import { IconText } from '../IconText/IconText'
import { RadioButton } from '../Radio/RadioButton'
import { ClickAndCollectWordmark, ClickAndCollectWordmarkDark } from './ClickAndCollectWordmark'
import { HomeDeliveryIcon } from './HomeDeliveryIcon'

type DeliveryMethodsProps = {
  selected: DeliveryMethod
  onSwitch(method: DeliveryMethod): void
  isClickAndCollectEnabled: boolean
}

const styles = StyleSheet.create({
  // On a small phone this leaves room for each icon beside its word.
  radio: { marginRight: Spacing.XXS },
  content: { alignSelf: 'center' },
  // An enlarged label wraps below its icon, so that the word does not have to break.
  word: { alignSelf: 'center', flexWrap: 'wrap', justifyContent: 'center' },
})

const useIsDutch = () => useLocalisation().locales.countryCode === StoreCountry.NL

export function Delivery() {
  const isDutch = useIsDutch()
  const color = useColour(Colours.INTERACTIVE)
  return (
    <IconText
      iconTextTestId="delivery-type-delivery"
      style={styles.word}
      Icon={
        isDutch ? (
          <HomeDeliveryIcon width={22} height={17} color={color} />
        ) : (
          <DeliveryVanIcon size={18} color={color} />
        )
      }
    >
      {translateTemplate`Delivery`}
    </IconText>
  )
}

export function ClickAndCollect() {
  const isDutch = useIsDutch()
  const color = useColour(Colours.INTERACTIVE)
  const isDark = useIsDark()
  const Wordmark = isDark ? ClickAndCollectWordmarkDark : ClickAndCollectWordmark
  if (!isDutch) return <Wordmark width="100%" height={14} strokeWidth={0} style={styles.content} />
  return (
    <IconText
      iconTextTestId="delivery-type-delivery"
      style={styles.word}
      Icon={<ClickAndCollectIcon width={21} height={19} color={color} />}
    >
      {translateTemplate`Pick up from the store`}
    </IconText>
  )
}

/** Lets the shopper choose between home delivery and collection from a store. */
export function DeliveryMethods({ selected, onSwitch, isClickAndCollectEnabled }: DeliveryMethodsProps) {
  const hint = translateTemplate`You can choose how to get your items`
  return (
    <ButtonGroup testID="delivery-method-switcher">
      <RadioButton
        value="DELIVERY"
        radioStyle={styles.radio}
        active={selected === 'DELIVERY'}
        radioButtonTestId="radio-option-delivery"
        accessible
        accessibilityLabel={translateTemplate`Tap to choose delivery option`}
        accessibilityHint={hint}
        onPress={() => {
          onSwitch('DELIVERY')
          trackAddDeliveryOption('DELIVERY')
          trackSelectDelivery()
        }}
      >
        <Delivery />
      </RadioButton>
      <RadioButton
        value="STORE"
        radioStyle={styles.radio}
        active={selected === 'STORE'}
        disabled={!isClickAndCollectEnabled}
        radioButtonTestId="radio-option-collection"
        accessible
        accessibilityLabel={translateTemplate`Tap to choose collection option`}
        accessibilityHint={hint}
        onPress={() => {
          onSwitch('STORE')
          trackAddDeliveryOption('COLLECTION')
          trackSelectClickAndCollect()
        }}
      >
        <ClickAndCollect />
      </RadioButton>
    </ButtonGroup>
  )
}
