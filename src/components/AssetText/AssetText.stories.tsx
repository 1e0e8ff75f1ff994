/*
 * Registers two catalogue entries for `AssetText`, one with a fixed text and one whose text can be
 * edited in the catalogue. Both go through one wrapper, which supplies the screen, the side
 * padding and a sample icon as the asset.
 */
import { group, text } from '@catalogue'
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { BrandTagIcon } from '../icons/BrandTagIcon'
import { Screen } from '../Screen/Screen'
import { AssetText } from './AssetText'

const WrappedAssetText = (props: { text: string }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <AssetText
      assetTextTestId="storybook-asset-text"
      asset={
        <BrandTagIcon svgTestID="storybook-asset-text-asset" size={20} color={Colours.INTERACTIVE_DARK} />
      }
      {...props}
    />
  </Screen>
)

group('Components|AssetText')
  .add('default', () => <WrappedAssetText text="This is the text" />)
  .add('playground', () => <WrappedAssetText text={text('text', 'This is the text')} />)
