import { boolean, group, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { DrawerContainer, type DrawerContainerProps } from './DrawerContainer'

const WrappedDrawerContainer = (props: DrawerContainerProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <DrawerContainer drawerContainerTestId="storybook-test-id" heading="Heading" {...props}>
      <Text textTestId="storybook-test-id" style={{ paddingHorizontal: SPACING_OUTSIDE }}>
        Child content goes here
      </Text>
    </DrawerContainer>
  </Screen>
)

group('Components|DrawerContainer')
  .add('default', () => <WrappedDrawerContainer showIndicator />)
  .add('noIndicator', () => <WrappedDrawerContainer showIndicator={false} />)
  .add('playground', () => (
    <WrappedDrawerContainer
      heading={text('heading', 'Heading')}
      showIndicator={boolean('showIndicator', true)}
    />
  ))
