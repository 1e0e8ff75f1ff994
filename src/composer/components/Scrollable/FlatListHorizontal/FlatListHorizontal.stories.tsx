/*
 * Shows the ten sample cards in a `FlatListHorizontal`. No `itemsToShow` is given, so the cards
 * keep their own width, and their `id` becomes the key.
 */
import { group } from '@catalogue'
import { ScreenWidget } from '@/composer/widgets/ScreenWidget/ScreenWidget'
import { SampleCard, sampleCards } from '../sampleCards'
import { FlatListHorizontal } from './FlatListHorizontal'

const WrappedFlatListHorizontal = () => (
  <ScreenWidget name="Storybook Screen">
    <FlatListHorizontal data={sampleCards} renderItem={({ item }) => <SampleCard {...item} />} />
  </ScreenWidget>
)

group('Composer|FlatListHorizontal').add('default', () => <WrappedFlatListHorizontal />)
