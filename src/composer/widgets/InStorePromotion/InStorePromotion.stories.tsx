/*
 * Registers two catalogue stories that draw the same pair of in-store promotions with a medium gap
 * between them. The first promotion's content is plain text, while the second one's holds an HTML
 * link and an escaped ampersand, so the pair shows both kinds of content.
 */
import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { SpacingWidget } from '../Spacing/SpacingWidget'
import { InStorePromotion } from './InStorePromotion'

/**
 * Both promotions need this object, because the widget draws nothing without `share`. The message
 * in it is optional.
 */
const share = { message: 'Enjoy our awesome discounts!' }
const WrappedInStorePromotion = () => (
  <StoryFrame>
    <InStorePromotion
      properties={{
        title: '15% off £35',
        share,
        discountCode: '123456',
        content: 'Offer is available on web, in app and in store. Expires 21st of February. T&Cs apply.',
        button: { text: 'Use in store' },
      }}
    />
    <SpacingWidget properties={{ size: 'M' }} />
    <InStorePromotion
      properties={{
        title: '10% off £35',
        share,
        discountCode: '7890123',
        content:
          'Offer is available on web, in app and in store. Expires 21st of February. <a href="fernhall://info/terms-and-conditions">T&amp;Cs</a>',
        button: { text: 'Use in store 2' },
      }}
    />
  </StoryFrame>
)

group('Composer|InStorePromotion')
  .add('default', () => <WrappedInStorePromotion />)
  .add('playground', () => <WrappedInStorePromotion />)
