/*
 * Shows the row with a plain text as its value, once with a fixed key and once with an editable
 * one.
 */
import { group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { KeyValue } from './KeyValue'

/**
 * The outer padding comes from the screen, since the row adds only vertical padding itself.
 */
const WrappedKeyValue = ({ keyString }: { keyString: string }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <KeyValue keyValueTestId="storybook-test-id" keyString={keyString}>
      <Text textTestId="storybook-test-id">Value here</Text>
    </KeyValue>
  </Screen>
)

group('Components|KeyValue')
  .add('default', () => <WrappedKeyValue keyString="Key" />)
  .add('playground', () => <WrappedKeyValue keyString={text('keyString', 'Key')} />)
