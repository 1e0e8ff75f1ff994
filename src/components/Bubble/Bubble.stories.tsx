/*
 * Shows the bubble with an icon, a text and child content on a padded screen.
 */
import { group, number, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { EnvelopeIcon } from '../icons/EnvelopeIcon'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { Bubble } from './Bubble'

/**
 * The props are spread after the sample text and icon, so a story can replace either. The children
 * written here win over any passed in.
 */
const WrappedBubble = (props: ComponentProps<typeof Bubble>) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <Bubble text="Some text" icon={<EnvelopeIcon color={Colours.INTERACTIVE_DARK} size={25} />} {...props}>
      <Text textTestId="storybook-test-id" display="dark">
        Child content goes here
      </Text>
    </Bubble>
  </Screen>
)

// With both delays at 0 no timer starts and the bubble is there from the first render.
group('Components|Bubble')
  .add('default', () => <WrappedBubble delayHold={0} delayInitial={0} />)
  .add('playground', () => (
    <WrappedBubble
      delayHold={number('delayHold', 0)}
      delayInitial={number('delayInitial', 0)}
      text={text('text', 'Some text')}
    />
  ))
