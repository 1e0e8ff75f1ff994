/*
 * Registers two stories that show the online promotion with the same sample properties.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { OnlinePromotion } from './OnlinePromotion'

/**
 * The colon belongs to the text, as the box adds only a space and capitals: "USE CODE: APPY20".
 */
const properties = {
  discountText: 'Use code:',
  discountCode: 'APPY20',
  subtitle: '22% off £20 - App only',
}

const WrappedOnlinePromotion = (props: ComponentProps<typeof OnlinePromotion>) => (
  <StoryFrame>
    <OnlinePromotion {...props} />
  </StoryFrame>
)

group('Composer|OnlinePromotion')
  .add('default', () => <WrappedOnlinePromotion properties={properties} />)
  .add('playground', () => <WrappedOnlinePromotion properties={properties} />)
