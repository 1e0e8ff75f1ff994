import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { getShopperGeneration } from '@/backend/session'
import type { NativeBasketItem } from '@/basket/basketState'
import { useAlert } from '@/components/Alert/AlertContext'
import { BasketActionSheet } from '@/components/BasketActionSheet/BasketActionSheet'
import { ButtonGroup } from '@/components/ButtonGroup/ButtonGroup'
import { ContentActionDrawer } from '@/components/ContentActionDrawer/ContentActionDrawer'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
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

/** Each opening is an object of its own, so that the answer to a change can tell whether the drawer is still open. */
const openingOf = (line: NativeBasketItem | null) => ({ id: line?.id, shopper: getShopperGeneration() })

/** Changes how many of a product are bought, or takes it out of the basket. */
export function UpdateBasketDrawer(props: UpdateBasketDrawerProps) {
  const { productBasketData: line, onCloseDrawer, total, immutable = false } = props
  const { alert, closeAlert } = useAlert()
  const notifyFailure = useNotifyFailure()
  // The last line is kept, so that the drawer still shows it while it slides away.
  const [shown, setShown] = useState(line)
  if (line && line !== shown) setShown(line)
  const [opened, setOpened] = useState(() => openingOf(line))
  // Once the shopper has chosen a quantity, later changes of the line do not touch it.
  const [chosen, setChosen] = useState<number>()
  /** The quantity that was sent last, unless that has failed. The basket on screen follows a little later. */
  const [sent, setSent] = useState<number>()
  if (opened.id !== line?.id) {
    setOpened(openingOf(line))
    if (line) {
      setChosen(undefined)
      setSent(undefined)
    }
  }
  const saved = sent ?? (shown?.quantity || 1)
  const quantity = chosen ?? saved

  const latest = useRef({ opened, quantity })
  useEffect(() => void (latest.current = { opened, quantity }))
  const isStillOpen = () => latest.current.opened === opened
  /** Closes the drawer after a change, unless the shopper has reopened it or chosen another quantity meanwhile. */
  const finish = () => {
    if (!isStillOpen() || latest.current.quantity !== quantity) return
    // The shopper may have been asked meanwhile whether to save the change.
    closeAlert()
    onCloseDrawer()
  }
  /** The buttons show a failure, but the drawer may have been closed meanwhile. */
  const tellIfClosed = () => {
    if (!isStillOpen() && opened.shopper === getShopperGeneration()) notifyFailure()
  }

  useOnOtherPage(line !== null, onCloseDrawer)

  const update = (endAlert?: () => void) => (
    <UpdateBasketButton
      skuId={shown?.id ?? ''}
      quantity={quantity}
      productName={shown?.name}
      onSend={() => setSent(quantity)}
      onFail={() => {
        if (isStillOpen()) setSent((last) => (last === quantity ? undefined : last))
        tellIfClosed()
      }}
      onComplete={() => {
        endAlert?.()
        finish()
      }}
    />
  )
  const close = () => {
    if (!line || quantity === saved) return onCloseDrawer()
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
        updateQuantity={immutable ? undefined : setChosen}
      >
        <ButtonGroup testID="update-basket-drawer-button-group" style={styles.buttons}>
          <RemoveFromBasketButton
            skuId={shown?.id ?? ''}
            basketTotal={total}
            productName={shown?.name ?? ''}
            productQuantity={shown?.quantity ?? 0}
            productTotal={shown?.total ?? 0}
            onComplete={finish}
            onFail={tellIfClosed}
          />
          {!immutable && update()}
        </ButtonGroup>
      </BasketActionSheet>
    </ContentActionDrawer>
  )
}
