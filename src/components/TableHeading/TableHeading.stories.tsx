import { group, text } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { TableHeading } from './TableHeading'

const WrappedTableHeading = ({ title }: { title: string }) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <TableHeading title={title} />
  </Screen>
)

group('Components|TableHeading')
  .add('default', () => <WrappedTableHeading title="Some title" />)
  .add('playground', () => <WrappedTableHeading title={text('title', 'Some title')} />)
