import { action, group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { FAQItem } from './FAQItem'

const WrappedFAQItem = (props: { text: string }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <FAQItem onPress={action('onPress')} {...props} />
  </Screen>
)

group('Components|FAQItem')
  .add('default', () => <WrappedFAQItem text="This is an FAQ" />)
  .add('playground', () => <WrappedFAQItem text={text('text', 'This is an FAQ')} />)
