import { action, boolean, group, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { SummaryCard, type SummaryCardProps } from './SummaryCard'

const WrappedSummaryCard = (props: SummaryCardProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <SummaryCard
      title="Some title"
      summaryCardTestId="storybook-test-id"
      onPressEdit={action('onPressEdit')}
      error={false}
      complete={false}
      showEditIcon={false}
      {...props}
    >
      <Text textTestId="mock-child">Children here</Text>
    </SummaryCard>
  </Screen>
)

group('Components|SummaryCard')
  .add('default', () => <WrappedSummaryCard />)
  .add('showEditIcon', () => <WrappedSummaryCard showEditIcon />)
  .add('completed', () => <WrappedSummaryCard complete />)
  .add('error', () => <WrappedSummaryCard error />)
  .add('playground', () => (
    <WrappedSummaryCard
      error={boolean('error', false)}
      title={text('title', 'Some title')}
      complete={boolean('complete', false)}
      showEditIcon={boolean('showEditIcon', false)}
    />
  ))
