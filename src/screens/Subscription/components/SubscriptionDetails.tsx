/*
 * Lays out one loaded subscription as a scrolling page above a fixed row of buttons.
 * SubscriptionDetails hands the whole record to Product, Frequency and Payment, which each pick
 * the fields they need, and it builds the address and next delivery cards itself. Product is shown
 * even with missing data, while a card without its value is left out completely, title included.
 * Card and Line give the cards their common look.
 */
import { StyleSheet, View } from 'react-native'
import type { GetSubscriptionOrderQuery } from '@/backend/documents/GetSubscriptionOrder.generated'
import { Button } from '@/components/Button/Button'
import { CardIcon } from '@/components/CardIcon/CardIcon'
import { HiddenCardNumber } from '@/components/HiddenCardNumber/HiddenCardNumber'
import type { IconProps } from '@/components/icons/createSvg'
import { LocationPinIcon } from '@/components/icons/LocationPinIcon'
import { RepeatIcon } from '@/components/icons/RepeatIcon'
import { IconText } from '@/components/IconText/IconText'
import { getImageSet } from '@/components/Image/imageSource'
import { NumberChooser } from '@/components/NumberChooser/NumberChooser'
import { useOptionsPickerState } from '@/components/OptionsPicker/OptionsPickerContext'
import { ProductPicture } from '@/components/ProductPicture/ProductPicture'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { SheetButtonGroup } from '@/components/SheetButtonGroup/SheetButtonGroup'
import { SummaryCard, type SummaryCardProps } from '@/components/SummaryCard/SummaryCard'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour, useIsDark } from '@/theme/darkMode'
import { formColumn } from '@/theme/pageColumn'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { unbroken } from '@/utils/text'
import { syncNoop } from '@/utils/noop'
import { present } from '@/utils/present'

/**
 * The query may answer null for the subscription. This type excludes that, so the parent has to
 * check before it renders the details.
 */
type LoadedSubscription = NonNullable<GetSubscriptionOrderQuery['subscriptionOrder']>

/**
 * Used for both width and height, which keeps the picture square.
 */
const PICTURE = 100

/**
 * The scroller's flex takes up the height that the buttons leave, so they stay in view below the
 * page however long it is. In the product row, the flex on facts gives the text the width left
 * beside the picture.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  scroller: { flex: 1 },
  page: { ...formColumn, paddingVertical: Spacing.M },
  product: {
    flexDirection: 'row',
    gap: Spacing.M,
    paddingHorizontal: SPACING_OUTSIDE,
    marginBottom: Spacing.M,
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: BorderRadius.MEDIUM },
  facts: { flex: 1 },
  name: { marginBottom: Spacing.M },
  card: { flexDirection: 'row', alignItems: 'center' },
  cardIcon: { marginRight: Spacing.M },
})

/** Nothing can be edited here yet, so the edit controls do nothing. */
const unchanged = syncNoop()

/**
 * The caller's props are spread last, so they win over these defaults. Frequency relies on this to
 * open its picker from the edit control.
 */
const Card = (props: SummaryCardProps) => <SummaryCard complete onPressEdit={unchanged} {...props} />

/**
 * The card icon's fallback in Payment uses this pair as well, so a change here affects both.
 */
const iconGround = { light: Colours.BRAND_PRIMARY, dark: Colours.WHITE }

/**
 * Children may be null because the backend's descriptions may be. The colour is looked up in here
 * because useColour is a hook and needs a component.
 */
function Line({ Icon, id, children }: { Icon: typeof RepeatIcon; id: string; children?: string | null }) {
  const icon: IconProps = { size: 15, color: useColour(iconGround) }
  return (
    <IconText iconTextTestId={id} Icon={<Icon {...icon} />}>
      {children}
    </IconText>
  )
}

/**
 * The product may be null: the name is then an empty text and the image source is made from
 * undefined. A missing quantity is shown as 1, but a quantity of 0 would stay 0, since only null
 * and undefined are replaced.
 */
function Product({ product, quantity }: LoadedSubscription) {
  return (
    <View style={styles.product}>
      <ProductPicture
        source={getImageSet(product?.images?.[0])}
        imageTestID="subscription-product-image"
        style={styles.picture}
      />
      <View style={styles.facts}>
        <Text
          fontStyle={FontStyle.HEADING_FIVE}
          textTestId="subscription-product-name-label"
          style={styles.name}
        >
          {unbroken(product?.name ?? '')}
        </Text>
        <NumberChooser
          containerTestId="subscription-quantity-chooser"
          value={quantity ?? 1}
          onIncrease={unchanged}
          onDecrease={unchanged}
        />
      </View>
    </View>
  )
}

/**
 * The picker hook has to stay above the early return, because hooks must run in the same order on
 * every render.
 */
function Frequency({ frequencyOptions, subscriptionFrequencyDays }: LoadedSubscription) {
  const { showPicker } = useOptionsPickerState()
  const options = present(frequencyOptions)
  // The number of days has to match an option exactly. With a single option of 28, a subscription
  // of 28 days shows that option's description, but one of 30 days finds nothing and the card is
  // left out.
  const current = options.find(({ value }) => value === subscriptionFrequencyDays)
  if (!current) return null
  // Options and initial value are turned into text in the same way, 28 into "28", so the current
  // choice can be found among the options. An option without a description gets an empty label.
  const choose = () =>
    showPicker({
      title: translateTemplate`How often would you like to receive your order?`,
      submitText: translateTemplate`Update`,
      options: options.map(({ value, description }) => ({ value: `${value}`, label: description ?? '' })),
      initialValue: `${current.value}`,
    })
  return (
    <Card
      title={translateTemplate`Delivers`}
      summaryCardTestId="subscription-frequency-summary"
      onPressEdit={choose}
    >
      <Line Icon={LocationPinIcon} id="subscription-frequency-label">
        {current.description}
      </Line>
    </Card>
  )
}

/**
 * Both colour hooks run before the check for a card number, so the hook order holds when the
 * payment changes between renders. The digits take the light display on a dark theme and the dark
 * one otherwise.
 */
function Payment({ payment }: LoadedSubscription) {
  const isDark = useIsDark()
  const fallbackColor = useColour(iconGround)
  // A payment without a card number, null or empty, shows no card at all, even if its type is
  // known.
  if (!payment?.cardNumber) return null
  return (
    <Card title={translateTemplate`Payment`} summaryCardTestId="subscription-payment-summary">
      <View style={styles.card}>
        <CardIcon brand={payment.paymentType ?? ''} fallbackColor={fallbackColor} style={styles.cardIcon} />
        <HiddenCardNumber lastDigits={payment.cardNumber} display={isDark ? 'light' : 'dark'} />
      </View>
    </Card>
  )
}

/** Shows a subscription's products, frequency, address and payment method. */
export function SubscriptionDetails({ subscription }: { subscription: LoadedSubscription }) {
  // Both are tested for truth below, so an empty string hides its card just as null does.
  const { addressSummary, nextDueDate } = subscription
  return (
    <View style={styles.screen}>
      <View style={styles.scroller}>
        <ScrollView scrollViewTestId="subscription-scroll-view" style={styles.page}>
          <Product {...subscription} />
          <Frequency {...subscription} />
          <Payment {...subscription} />
          {!!addressSummary && (
            <Card title={translateTemplate`Delivering to`} summaryCardTestId="subscription-address-summary">
              <Line Icon={LocationPinIcon} id="subscription-delivery-address-label">
                {addressSummary}
              </Line>
            </Card>
          )}
          {!!nextDueDate && (
            <Card
              title={translateTemplate`Next delivery`}
              summaryCardTestId="subscription-next-delivery-summary"
            >
              <Line Icon={RepeatIcon} id="subscription-next-due-label">
                {nextDueDate}
              </Line>
            </Card>
          )}
        </ScrollView>
      </View>
      <SheetButtonGroup boxShadow>
        <Button
          type="secondary"
          touchableTestId="subscription-cancel-changes-button"
          text={translateTemplate`Cancel`}
          accessibilityLabel={translateTemplate`Button to cancel your subscription changes`}
          accessibilityHint={translateTemplate`Tap to cancel your subscription changes`}
        />
        <Button
          type="primary"
          touchableTestId="subscription-save-changes-button"
          text={translateTemplate`Save`}
          accessibilityLabel={translateTemplate`Button to save your subscription changes`}
          accessibilityHint={translateTemplate`Tap to save your subscription changes`}
        />
      </SheetButtonGroup>
    </View>
  )
}
