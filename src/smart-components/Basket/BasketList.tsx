import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { NativeBasketItem } from '@/basket/basketState'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { BasketListItem } from './BasketListItem'

export type BasketListProps = {
  items: readonly NativeBasketItem[]
  onSelectItem?(line: NativeBasketItem, index: number): void
  onPressEdit?(line: NativeBasketItem): void
  onPressQuantity?(line: NativeBasketItem): void
  /** Opens the frequency picker. The promise lets the list reset if the picker is closed without a choice. */
  onPressSubscriptionInput?(
    skuId: NativeBasketItem['id'],
    subscription: NativeBasketItem['subscription'],
  ): Promise<unknown> | void
  /** The line with this SKU id scrolls itself into view when it is new on the screen. */
  followedId?: string
}

type LineProps = Omit<BasketListProps, 'items' | 'followedId'> & {
  line: NativeBasketItem
  index: number
  followOnMount: boolean
}

const styles = StyleSheet.create({ list: { flexGrow: 1 } })

/** Memoised by hand, so that a change to one line does not re-render the others. */
const Line = memo(function Line({ line, index, followOnMount, ...on }: LineProps) {
  return (
    <ScrollView.Waypoint id={line.id ?? ''} followOnMount={followOnMount}>
      <BasketListItem
        skuId={line.id ?? ''}
        name={line.name ?? ''}
        quantity={line.quantity ?? 0}
        finalPrice={line.total}
        listPrice={line.subtotal}
        images={line.images?.[0] ?? []}
        sizeValue={line.size?.value}
        sizeUnit={line.size?.unit}
        pricePerUom={line.pricePerUom}
        promoAttractMessage={line.promoAttractMessage}
        message={line.message}
        deposit={line.deposit}
        isSubscribable={line.isSubscribable}
        subscription={line.subscription}
        benefits={line.benefits}
        onPress={() => on.onSelectItem?.(line, index)}
        onPressEdit={() => on.onPressEdit?.(line)}
        onPressQuantity={() => on.onPressQuantity?.(line)}
        onPressSubscriptionInput={() => on.onPressSubscriptionInput?.(line.id, line.subscription)}
      />
    </ScrollView.Waypoint>
  )
})

/** The lines of the basket, each to be scrolled to by its SKU id. */
export const BasketList = ({ items, followedId, ...on }: BasketListProps) => (
  <View style={styles.list}>
    {items.map((line, index) => (
      <Line key={line.id ?? index} line={line} index={index} followOnMount={line.id === followedId} {...on} />
    ))}
  </View>
)
