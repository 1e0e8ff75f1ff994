import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { OnlinePromotion } from './OnlinePromotion'

const properties = {
  discountText: 'Use code:',
  discountCode: 'APPY20',
  subtitle: '22% off £20 - App only',
}

const WrappedOnlinePromotion = (props: ComponentProps<typeof OnlinePromotion>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <OnlinePromotion {...props} />
  </ScreenWidget>
)

group('Composer|OnlinePromotion')
  .add('default', () => <WrappedOnlinePromotion properties={properties} />)
  .add('playground', () => <WrappedOnlinePromotion properties={properties} />)
