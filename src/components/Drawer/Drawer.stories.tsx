import { action, boolean, group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { Drawer, type DrawerProps } from './Drawer'

const onClose = () => {
  action('onClose')()
  return true
}

const WrappedDrawer = (props: DrawerProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <Drawer
      drawerTestId="storybook-test-id"
      onClose={onClose}
      heading="Heading"
      swipeToCloseEnabled
      {...props}
    >
      <Text textTestId="storybook-test-id" style={{ paddingHorizontal: SPACING_OUTSIDE }}>
        Child content goes here
      </Text>
    </Drawer>
  </Screen>
)

group('Components|Drawer')
  .add('default', () => <WrappedDrawer isOpen />)
  .add('isClosed', () => <WrappedDrawer isOpen={false} />)
  .add('playground', () => (
    <WrappedDrawer
      isOpen={boolean('isOpen', true)}
      heading={text('heading', 'Heading')}
      swipeToCloseEnabled={boolean('swipeToCloseEnabled', true)}
    />
  ))
