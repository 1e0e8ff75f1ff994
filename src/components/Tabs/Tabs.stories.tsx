import { group } from '@catalogue'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { Tabs } from './Tabs'

group('Components|Tabs').add('default', () => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <Tabs tabsTestId="storybook-test-id">
      {[1, 2].map((tab) => (
        <Tabs.Item key={tab} value={`Some tab ${tab}`} tabItemTestId={`mock-child-test-id-${tab}`}>
          <Text
            textTestId={`mock-item-children-id-${tab}`}
            style={{ paddingHorizontal: SPACING_OUTSIDE, paddingTop: Spacing.M }}
          >
            {`This is the content of tab ${tab}`}
          </Text>
        </Tabs.Item>
      ))}
    </Tabs>
  </Screen>
))
