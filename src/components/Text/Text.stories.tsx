import { group, number, select, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Screen } from '../Screen/Screen'
import { Text, type TextProps } from './Text'

const WrappedText = (props: TextProps) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <Text {...props}>{props.children ?? 'This is the text'}</Text>
  </Screen>
)

const { HEADING_SIX: _six, CTA: _cta, LINK_SMALL: _small, ...fontStyles } = FontStyle

const stories = group('Components|Text').add('default', () => <WrappedText />)
for (const [name, fontStyle] of Object.entries(fontStyles)) {
  stories.add(name, () => <WrappedText fontStyle={fontStyle} />)
}
stories.add('playground', () => (
  <WrappedText
    fontStyle={select<FontStyle>('fontStyle', FontStyle.BODY, fontStyles)}
    numberOfLines={number('numberOfLines', 2)}
  >
    {text('children', 'This is the text')}
  </WrappedText>
))
