import { StyleSheet, View } from 'react-native'
import { IconText } from '@/components/IconText/IconText'
import { CheckIcon } from '@/components/icons/CheckIcon'
import { PriceLabel } from '@/components/PriceLabel/PriceLabel'
import { RadioButton } from '@/components/Radio/RadioButton'
import { rowEnd } from '@/components/RowItem/rowEnd'
import { StockMessage } from '@/components/StockMessage/StockMessage'
import { Text } from '@/components/Text/Text'
import { TextLink } from '@/components/TextLink/TextLink'
import { useNow } from '@/hooks/useNow'
import { dateUtils } from '@/regional/dates'
import { translateTemplate } from '@/regional/translation'
import { storeDistance } from '@/stores/distance'
import { todayOpenHours } from '@/stores/openingTimes'
import { convertStoreTimesToOpeningTimes, type StoreTimes } from '@/stores/storeInformation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle, LineHeight } from '@/theme/typeScale'

type CollectionOptionProps = {
  id: string
  active?: boolean
  name?: string | null
  address?: string | null
  distance?: { value?: number | string | null; unit?: string | null } | null
  price?: number | null
  /** The date from which the order can be collected, as text. */
  collectFrom?: string | null
  storeTimes?: StoreTimes | null
  showStock?: boolean
  inStock?: boolean | null
  /** Whether there is a mark that shows the choice. */
  isSelectable?: boolean
  onSelectOption?: (id: string) => void
  /** Called for a press on the card that is already selected. */
  onDeselectOption?: (id: string) => void
  /** Opens the store's page. */
  onPressLink?: () => void
}

const styles = StyleSheet.create({
  card: { gap: Spacing.XS },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.S },
  name: { flex: 1 },
  // This aligns the price with the name.
  price: { lineHeight: LineHeight.MEDIUM },
  link: { alignSelf: 'flex-end' },
})

const openToday = (hours: string) => translateTemplate`Open today ${hours}`
const pickupOn = (day: string) => translateTemplate`Order now, pickup ${day}`

/** A store, or another shop that hands out parcels. */
export function CollectionOption({
  id,
  inStock,
  isSelectable = true,
  onPressLink,
  ...props
}: CollectionOptionProps) {
  const interactive = useColour(Colours.INTERACTIVE)
  const distance = storeDistance(props.distance)
  const now = useNow()
  const hours = todayOpenHours(convertStoreTimesToOpeningTimes(props.storeTimes), now)
  return (
    <RadioButton
      value={id}
      active={props.active}
      hideRadio={!isSelectable}
      onPress={props.onSelectOption}
      onPressActive={props.onDeselectOption}
      radioButtonTestId={`collection-option-${id}`}
      renderSelectableChild={
        onPressLink &&
        (() => (
          <TextLink
            textLinkTestID="collection-option-store-info"
            linkText={translateTemplate`See map & full store info`}
            accessibilityLabel={translateTemplate`Store information`}
            accessibilityHint={translateTemplate`Tap to open store information screen`}
            onPressLink={onPressLink}
            style={styles.link}
          />
        ))
      }
    >
      <View style={styles.card}>
        <View style={styles.head}>
          <View style={styles.name}>
            {!!props.name && (
              <Text fontStyle={FontStyle.MEDIUM} textTestId="collection-option-name-text">
                {props.name}
              </Text>
            )}
            {!!distance && (
              <Text fontStyle={FontStyle.SMALL} textTestId="collection-option-distance-text">
                {`(${distance})`}
              </Text>
            )}
          </View>
          {!!props.price && (
            <PriceLabel
              size="small"
              textTestId="collection-option-price-text"
              containerStyle={rowEnd}
              style={styles.price}
            >
              {props.price}
            </PriceLabel>
          )}
        </View>
        {props.showStock && <StockMessage inStock={Boolean(inStock)} fontStyle={FontStyle.MEDIUM} />}
        {!!props.address && <Text textTestId="collection-option-address-text">{props.address}</Text>}
        {!!hours && <Text textTestId="collection-option-address-text">{openToday(hours)}</Text>}
        {!!props.collectFrom && (
          <IconText
            iconTextTestId="collection-option-collection-timeframe"
            fontStyle={FontStyle.MEDIUM}
            Icon={<CheckIcon size={18} color={interactive} />}
          >
            {pickupOn(dateUtils.getFriendlyDateLabel(dateUtils.getDateFrom(props.collectFrom), now))}
          </IconText>
        )}
      </View>
    </RadioButton>
  )
}
