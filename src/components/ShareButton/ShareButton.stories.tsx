import { action, group, object, text } from '@catalogue'
import { Colours } from '@/theme/colours'
import { Screen } from '../Screen/Screen'
import { ShareButton } from './ShareButton'

const sampleOptions = { title: 'Some title', url: 'www.example.com' }

group('Components|ShareButton')
  .add('default', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <ShareButton
        shareButtonTestId="storybook-test-id"
        onShare={action('onShare')}
        options={sampleOptions}
        color={Colours.KELP}
      />
    </Screen>
  ))
  .add('playground', () => (
    <Screen analyticsName={null} screenTestId="storybook-test-id">
      <ShareButton
        shareButtonTestId="storybook-test-id"
        onShare={action('onShare')}
        options={object('options', sampleOptions)}
        color={text('color', Colours.KELP)}
      />
    </Screen>
  ))
