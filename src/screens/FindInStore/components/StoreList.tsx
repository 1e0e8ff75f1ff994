import { View } from 'react-native'
import { StaticAlert, StaticAlertType } from '@/components/StaticAlert/StaticAlert'
import { translateTemplate } from '@/regional/translation'
import { CollectionOption } from '@/smart-components/CollectionOptions/CollectionOption'
import type { CheckoutCollectionOptionFragment } from '@/smart-components/FindInStore/GetCollectionOptions.generated'
import { openStoreOf } from '@/stores/openStoreOf'
import { sayStoresFound } from '@/stores/sayStoresFound'
import { Spacing } from '@/theme/sizes'
import { useOnMount } from '@/utils/useOnMount'

type StoreListProps = {
  options: CheckoutCollectionOptionFragment[]
  isInStockOnly: boolean
  selectedStoreId: string | undefined
  /** Also called for a press on the store that is already selected. */
  onChoose(storeId: string): void
  /** Whether the surrounding page is a modal. It is passed on to the screens that open above it. */
  isModal?: boolean
}

/** Lists the stores in the order that the backend returns. */
export function StoreList({ options, isInStockOnly, selectedStoreId, onChoose, isModal }: StoreListProps) {
  const listed = options.filter(
    ({ storeDetails }) => storeDetails?.storeId && (!isInStockOnly || storeDetails.inStock),
  )
  // The list is mounted anew for each search.
  useOnMount(() => sayStoresFound(listed.length))
  if (!options.length) {
    return (
      <StaticAlert
        type={StaticAlertType.ALERT}
        text={translateTemplate`No collection locations found. Please try again.`}
        staticAlertTestId="find-in-store-no-results"
      />
    )
  }
  return (
    <View accessibilityRole="radiogroup" style={{ gap: Spacing.M }}>
      {listed.map((option) => {
        const { storeId, name, address, storeTimes, distance, inStock } = option.storeDetails ?? {}
        if (!storeId) return null
        return (
          <CollectionOption
            key={storeId}
            id={storeId}
            active={storeId === selectedStoreId}
            name={name}
            address={address}
            storeTimes={storeTimes}
            distance={distance}
            showStock
            inStock={inStock}
            onSelectOption={onChoose}
            onDeselectOption={onChoose}
            onPressLink={() => openStoreOf(option, isModal)}
          />
        )
      })}
    </View>
  )
}
