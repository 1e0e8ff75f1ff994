/*
 * Shows the sample cards in a `ScrollViewHorizontal`. It takes children instead of data, so the
 * story maps the cards itself and must give each one its key.
 */
import { group } from '@catalogue'
import { ScreenWidget } from '@/composer/widgets/ScreenWidget/ScreenWidget'
import { SampleCard, sampleCards } from '../sampleCards'
import { ScrollViewHorizontal } from './ScrollViewHorizontal'

const WrappedScrollViewHorizontal = () => (
  <ScreenWidget name="Storybook Screen">
    <ScrollViewHorizontal>
      {sampleCards.map((card) => (
        <SampleCard key={card.id} {...card} />
      ))}
    </ScrollViewHorizontal>
  </ScreenWidget>
)

group('Composer|ScrollViewHorizontal').add('default', () => <WrappedScrollViewHorizontal />)
