import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { NativeBasketItem } from '@/basket/basketState'
import { useAlert } from '@/components/Alert/AlertContext'
import { BasketActionSheet } from '@/components/BasketActionSheet/BasketActionSheet'
import { ButtonGroup } from '@/components/ButtonGroup/ButtonGroup'
import { ContentActionDrawer } from '@/components/ContentActionDrawer/ContentActionDrawer'
import { useOnOtherPage } from '@/navigation/service/useOnOtherPage'
import { translateTemplate } from '@/regional/translation'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { BasicProductInformation } from '../../BasicProductInformation/BasicProductInformation'
import { RemoveFromBasketButton } from '../RemoveFromBasketButton/RemoveFromBasketButton'
import { UpdateBasketButton } from '../UpdateBasketButton/UpdateBasketButton'

type UpdateBasketDrawerProps = {
  /** The line to change. The drawer is open as long as there is one. */
  productBasketData: NativeBasketItem | null
  onCloseDrawer(): void
  /** The basket's total. */
  total: number
  /** The line can only be removed, not changed. */
  immutable?: boolean
}

// The sheet around the buttons has margins already.
const styles = StyleSheet.create({ buttons: { marginHorizontal: -SPACING_OUTSIDE } })

/** Changes how many of a product are bought, or takes it out of the basket. */
export function UpdateBasketDrawer(props: UpdateBasketDrawerProps) {
  const { productBasketData: line, onCloseDrawer, total, immutable = false } = props
  const { alert, closeAlert } = useAlert()
  // The last line is kept, so that the drawer still shows it while it slides away.
  const [shown, setShown] = useState(line)
  if (line && line !== shown) setShown(line)
  // Each opening begins with what is in the basket. Later changes of the line do not touch what is being chosen.
  const [opened, setOpened] = useState({ id: line?.id, quantity: line?.quantity || 1 })
  const [quantity, setQuantity] = useState(opened.quantity)
  if (opened.id !== line?.id) {
    const next = { id: line?.id, quantity: line?.quantity || 1 }
    setOpened(next)
    if (line) setQuantity(next.quantity)
  }

  const latest = useRef({ opened, quantity })
  useEffect(() => void (latest.current = { opened, quantity }))
  /** Closes the drawer after a change, unless the shopper has reopened it or chosen another quantity meanwhile. */
  const finish = () => {
    if (latest.current.opened !== opened || latest.current.quantity !== quantity) return
    // The shopper may have been asked meanwhile whether to save the change.
    closeAlert()
    onCloseDrawer()
  }

  useOnOtherPage(line !== null, onCloseDrawer)

  const update = (endAlert?: () => void) => (
    <UpdateBasketButton
      skuId={shown?.id ?? ''}
      quantity={quantity}
      productName={shown?.name}
      onComplete={() => {
        endAlert?.()
        finish()
      }}
    />
  )
  const close = () => {
    if (!line || quantity === opened.quantity) return onCloseDrawer()
    alert(
      translateTemplate`Save changes?`,
      translateTemplate`You have unsaved changes to an item in your basket, would you like to save?`,
      undefined,
      update(closeAlert),
      { cancelable: true, onDismiss: onCloseDrawer },
      {
        titleAccessibilityLabel: translateTemplate`Save changes?`,
        titleAccessibilityHint: translateTemplate`There are unsaved changes to an item in your basket, would you like to save?`,
      },
    )
    return false
  }

  return (
    <ContentActionDrawer
      drawerTestId="update-basket-drawer"
      isDrawerOpen={line !== null}
      onCloseDrawer={close}
      content={
        <BasicProductInformation
          basicProductInformationTestId="update-basket-drawer-information"
          name={shown?.name ?? ''}
          images={shown?.images?.[0] ?? []}
          listPrice={shown?.subtotal}
          finalPrice={shown?.total}
          sizeValue={shown?.size?.value}
          sizeUnit={shown?.size?.unit}
          pricePerUom={shown?.pricePerUom}
        />
      }
    >
      <BasketActionSheet
        quantity={quantity}
        listPrice={shown?.subtotal}
        finalPrice={shown?.total}
        updateQuantity={immutable ? undefined : setQuantity}
      >
        <ButtonGroup testID="update-basket-drawer-button-group" style={styles.buttons}>
          <RemoveFromBasketButton
            skuId={shown?.id ?? ''}
            basketTotal={total}
            productName={shown?.name ?? ''}
            productQuantity={shown?.quantity ?? 0}
            productTotal={shown?.total ?? 0}
            onComplete={finish}
          />
          {!immutable && update()}
        </ButtonGroup>
      </BasketActionSheet>
    </ContentActionDrawer>
  )
}
