/*
 * Shows an accordion with a single item in the component catalogue, once with fixed texts and once
 * with texts that can be edited there. Both stories go through one wrapper, which supplies the
 * screen, the test ids and a logged `onSelect`.
 */
import { action, group, text } from '@catalogue'
import { FontStyle } from '@/theme/typeScale'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { Accordion } from './Accordion'

const body =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat.'

/**
 * Both are optional, so the default story can pass nothing and get the wrapper's own texts.
 */
type WrappedAccordionProps = { title?: string; content?: string }

const WrappedAccordion = ({ title = 'The accordion title', content = body }: WrappedAccordionProps) => (
  <Screen analyticsName={null} screenTestId="storybook-accordion-container">
    <Accordion accordionTestId="storybook-accordion">
      <Accordion.Item
        accordionItemTestId="storybook-accordion-item"
        onSelect={action('onSelect')}
        title={
          <Text fontStyle={FontStyle.HEADING_FOUR} textTestId="storybook-accordion-title">
            {title}
          </Text>
        }
      >
        <Text textTestId="storybook-accordion-description">{content}</Text>
      </Accordion.Item>
    </Accordion>
  </Screen>
)

// The playground starts from the same texts as the default story.
group('Components|Accordion')
  .add('default', () => <WrappedAccordion />)
  .add('playground', () => (
    <WrappedAccordion title={text('title', 'The accordion title')} content={text('text', body)} />
  ))
