/*
 * Offers a group of products with checkboxes and one button that adds the ticked ones to the
 * basket. The outer component decides which items to show, from its props or else from a query,
 * and the inner one holds the selection. That selection feeds the list, the button's label and the
 * request. The backend's answer is then compared with the selection to build the message and to
 * pick what is tracked.
 */
import { useState } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { trackAddToBasket } from '@/analytics/tracking/shopping'
import { useProductBundleQuery } from '@/backend/documents/ProductBundle.generated'
import { wasAdded } from '@/basket/addingRules'
import { useAddToBasket } from '@/basket/useAddToBasket'
import {
  NOTIFICATION_TIMEOUT,
  useInAppNotification,
} from '@/components/InAppNotification/InAppNotificationContext'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing, SPACING_GUTTER, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import { addedMessage, availableIn, selectedIn, trackedItem, type BundleItem } from './bundle'
import { BundleImages } from './BundleImages'
import { BundleItems } from './BundleItems'
import { ButtonLabel } from './ButtonLabel'

type ProductBundleProps = {
  /** The SKU id of the product that the bundle belongs to. */
  skuId?: string | null
  title?: string | null
  /** Replaces the items that the backend has for the product. */
  items?: (BundleItem | null)[] | null
  containerStyle?: StyleProp<ViewStyle>
}

const sheet = createStyles({
  block: {
    marginHorizontal: SPACING_OUTSIDE,
    paddingHorizontal: SPACING_GUTTER,
    paddingVertical: Spacing.M,
    gap: Spacing.M,
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.BACKGROUND_ALTERNATIVE,
  },
  title: { textAlign: 'center' },
})

/**
 * Zero takes the plural, as in "Buy 0 items as a bundle", the name of the disabled button.
 */
const buttonName = (count: number) =>
  count === 1
    ? translateTemplate`Buy ${count} item as a bundle`
    : translateTemplate`Buy ${count} items as a bundle`

/** Shows products that go together, to be added to the basket with one press. Renders nothing without any. */
export function ProductBundle({ skuId, items, ...rest }: ProductBundleProps) {
  // Any list in the props skips the query, even an empty one, which then renders nothing. Null or
  // undefined items fall back to the query, provided there is a SKU id.
  const { data } = useProductBundleQuery({ variables: { skuId }, skip: !skuId || Boolean(items) })
  const bundle = present(items ?? data?.productBundle?.items)
  if (!bundle.length) return null
  // What the shopper has chosen holds for these items only.
  const key = bundle.map(({ skuid, available }) => `${skuid} ${available}`).join()
  // A changed key makes React mount a new Bundle, which starts again with the default selection.
  // For tea and soap in stock and oil sold out it is "tea true,soap true,oil false". A new price
  // alone leaves the key as it is, so the shopper's ticks survive it.
  return <Bundle key={key} skuId={skuId} items={bundle} {...rest} />
}

function Bundle({ skuId, title, items, containerStyle }: ProductBundleProps & { items: BundleItem[] }) {
  const styles = useStyles(sheet)
  const { notify } = useInAppNotification()
  const { addToBasket, addToBasketStatus } = useAddToBasket()
  // Everything available starts out ticked. The initialiser runs once per mount, so later items
  // reach the selection only through the key set above.
  const [selection, setSelection] = useState(() => availableIn(items))

  // A newly ticked id goes to the end, so the selection is in the order of the presses and not in
  // that of the items.
  const toggle = (id: string) =>
    setSelection(selection.includes(id) ? selection.filter((other) => other !== id) : [...selection, id])

  const add = async () => {
    const answer = await addToBasket(selection.map((id) => ({ skuId: id, quantity: 1 })))
    // Without an answer there is no outcome to report per product, so neither the message below
    // nor the tracking may run.
    if (!answer) return
    const added = selectedIn(items, selection).filter(({ skuid }) => wasAdded(answer, skuid))
    // With two products selected and one added this is false: the message is still 'info', but it
    // stays for twice the usual time. With none added it becomes an 'error'.
    const isComplete = added.length === selection.length
    notify({
      message: addedMessage(answer, selection),
      variant: added.length ? 'info' : 'error',
      // The message is longer when something could not be added, so it stays longer.
      timeout: isComplete ? NOTIFICATION_TIMEOUT : 2 * NOTIFICATION_TIMEOUT,
    })
    // Refused products are left out, and if all were refused no event is sent.
    if (added.length) trackAddToBasket({ items: added.map(trackedItem), listIndex: 0 })
  }

  return (
    <View testID="product-bundle" style={[styles.block, containerStyle]}>
      <Text
        fontStyle={FontStyle.HEADING_FOUR}
        accessibilityRole="header"
        textTestId="product-bundle-title"
        style={styles.title}
      >
        {title || translateTemplate`Frequently bought together`}
      </Text>
      <BundleImages items={items} />
      <BundleItems bundleId={skuId} bundle={selection} items={items} onChange={toggle} />
      <RequestButton
        requestButtonTestId="product-bundle-add-to-basket-touchable"
        accessibilityLabel={buttonName(selection.length)}
        accessibilityHint={translateTemplate`Tap button to open up a menu to select items to add to bundle`}
        label={<ButtonLabel bundle={selection} items={items} />}
        disabled={!selection.length}
        status={addToBasketStatus}
        onPress={add}
      />
    </View>
  )
}
