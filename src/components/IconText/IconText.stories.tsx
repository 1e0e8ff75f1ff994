/*
 * Shows a text with an envelope icon before it in the catalogue, once with fixed words and once
 * with words that come from the catalogue.
 */
import { group, text } from '@catalogue'
import { EnvelopeIcon } from '../icons/EnvelopeIcon'
import { Screen } from '../Screen/Screen'
import { IconText } from './IconText'

/**
 * The icon is passed as an element, so its props would be set here.
 */
const WrappedIconText = ({ children }: { children: string }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <IconText iconTextTestId="storybook-test-id" Icon={<EnvelopeIcon />}>
      {children}
    </IconText>
  </Screen>
)

group('Components|IconText')
  .add('default', () => <WrappedIconText>This is the text</WrappedIconText>)
  .add('playground', () => <WrappedIconText>{text('children', 'This is the text')}</WrappedIconText>)
