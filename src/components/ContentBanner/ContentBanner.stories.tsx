/*
 * Shows the content banner in the component catalogue with a picture, while loading, and with an
 * editable address.
 */
import { action, boolean, group, text } from '@catalogue'
import { origin } from '@/platform/origin'
import { Screen } from '../Screen/Screen'
import { ContentBanner } from './ContentBanner'

/**
 * Built once, when the module loads. The sample picture is 720 by 200, the same 3.6 to 1 shape as
 * the banner.
 */
const address = `${origin()}/media/banner/food-drink-720x200.svg`

const WrappedContentBanner = ({ loading = false, uri = address }: { loading?: boolean; uri?: string }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <ContentBanner image={{ uri }} loading={loading} onPress={action('onPress')} />
  </Screen>
)

group('Components|ContentBanner')
  .add('default', () => <WrappedContentBanner />)
  .add('loading', () => <WrappedContentBanner loading />)
  .add('playground', () => (
    <WrappedContentBanner loading={boolean('loading', false)} uri={text('image', address)} />
  ))
