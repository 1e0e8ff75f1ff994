/*
 * Wraps the shared confirmation layout for both outcomes of a checkout, confirmed and pending. It
 * asks for a review on mounting, and forgets the checkout on leaving, however the shopper leaves.
 * The callers pass their text as children, along with the ids and analytics name, while the title,
 * picture and button are set here.
 */
import type { ComponentProps } from 'react'
import { forgetCheckout } from '@/checkout/orderedCheckout'
import { Button } from '@/components/Button/Button'
import { ButtonGroup } from '@/components/ButtonGroup/ButtonGroup'
import { ConfirmationScreen } from '@/components/ConfirmationScreen/ConfirmationScreen'
import { inApp } from '@/navigation/service/appLinks'
import { openLink } from '@/navigation/service/openLink'
import { useOnLeave } from '@/navigation/service/useOnLeave'
import { askForReview } from '@/platform/inAppReview'
import { translateTemplate } from '@/regional/translation'
import { useOnMount } from '@/utils/useOnMount'

/**
 * The path must be a literal, since the bundler resolves assets at build time.
 */
const picture = require('../../../../assets/images/graphics/graphic-3.svg')

/**
 * These three are left out of the props because this component sets them itself.
 */
type OrderPlacedProps = Omit<ComponentProps<typeof ConfirmationScreen>, 'title' | 'picture' | 'footer'> & {
  checkoutId: string
}

/** The last screen of a checkout. The checkout is cleared when the shopper continues. */
export function OrderPlaced({ checkoutId, ...screen }: OrderPlacedProps) {
  // Without `partsTestId` the screen's id is the prefix, which gives
  // `confirmation-screen-shopping-button`.
  const id = screen.partsTestId ?? screen.screenTestId
  useOnMount(() => void askForReview())
  useOnLeave(() => forgetCheckout(checkoutId))
  return (
    <ConfirmationScreen
      {...screen}
      title={translateTemplate`Order confirmed!`}
      titleAccessibilityLabel={translateTemplate`Order confirmed`}
      picture={picture}
      footer={
        <ButtonGroup>
          <Button
            type="secondary"
            touchableTestId={`${id}-shopping-button`}
            textTestId={`${id}-shopping-button-text`}
            text={translateTemplate`Continue shopping`}
            accessibilityLabel={translateTemplate`Continue shopping`}
            accessibilityHint={translateTemplate`Press to go back and start browsing again`}
            onPress={() => void openLink(inApp('shop'))}
          />
        </ButtonGroup>
      }
    />
  )
}
