/*
 * Registers two catalogue stories that show the button with a sample icon on a padded screen. Both
 * go through one wrapper; the playground starts at the same 80 as the default story and lets the
 * size be changed.
 */
import { action, group, number } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { PinterestIcon } from '../icons/PinterestIcon'
import { Screen } from '../Screen/Screen'
import { BlobIconButton } from './BlobIconButton'

const WrappedBlobIconButton = ({ size }: { size: number }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <BlobIconButton
      Icon={PinterestIcon}
      size={size}
      onPress={action('onPress')}
      blobButtonTestId="storybook-test-id"
    />
  </Screen>
)

group('Components|BlobIconButton')
  .add('default', () => <WrappedBlobIconButton size={80} />)
  .add('playground', () => <WrappedBlobIconButton size={number('size', 80)} />)
