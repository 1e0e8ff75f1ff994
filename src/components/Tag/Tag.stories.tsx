import { color, group, text } from '@catalogue'
import { View } from 'react-native'
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../Screen/Screen'
import { Tag } from './Tag'

type WrappedTagProps = { label: string; backgroundColour: string; textColour: string }

const WrappedTag = (props: WrappedTagProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ flexDirection: 'row', paddingHorizontal: SPACING_OUTSIDE }}>
      <Tag accessibilityHint="" accessibilityLabel="" {...props} />
    </View>
  </Screen>
)

group('Components|Tag')
  .add('default', () => <WrappedTag label="Tag" backgroundColour={Colours.KELP} textColour={Colours.BODY} />)
  .add('playground', () => (
    <WrappedTag
      label={text('label', 'Tag')}
      backgroundColour={color('backgroundColour', Colours.KELP)}
      textColour={color('textColour', Colours.BODY)}
      {...{ index: text('index', '0') }}
    />
  ))
