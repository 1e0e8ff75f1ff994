/*
 * Catalogue stories for the hero picture's placeholder.
 */
import { group, number } from '@catalogue'
import { Screen } from '../../Screen/Screen'
import { GhostLoaderImageHero } from '../GhostLoaderImageHero'

// Both stories start from four sizes of 20. In the playground, the title and subtitle controls
// only move the picture down, as no shape is drawn for them.
group('Components|GhostLoader/GhostLoaderImageHero')
  .add('default', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <GhostLoaderImageHero titleHeight={20} subtitleHeight={20} imageHeight={20} imageWidth={20} />
    </Screen>
  ))
  .add('playground', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <GhostLoaderImageHero
        titleHeight={number('title', 20)}
        subtitleHeight={number('subtitle', 20)}
        imageHeight={number('imageHeight', 20)}
        imageWidth={number('imageWidth', 20)}
      />
    </Screen>
  ))
