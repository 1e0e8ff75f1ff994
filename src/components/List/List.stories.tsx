/*
 * Shows the grid with three short texts as its cells. Both entries start from 30 columns, where a
 * cell is 99.5 / 30, or about 3.3%, of the width, so the three items share the first row.
 */
import { boolean, group, number } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { Text } from '../Text/Text'
import { List, type ListProps } from './List'

/**
 * The nested items win over any `children` in the spread props.
 */
const WrappedList = (props: ListProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <List listTestId="storybook-test-id" {...props}>
      {[1, 2, 3].map((item) => (
        <Text key={item} textTestId="storybook-test-id">
          {['List item ', item]}
        </Text>
      ))}
    </List>
  </Screen>
)

group('Components|List')
  .add('default', () => (
    <WrappedList verticalSpacing={30} gutterSpacing={20} numberOfColumns={30} squareItems={false} />
  ))
  .add('playground', () => (
    <WrappedList
      verticalSpacing={number('verticalSpacing', 30)}
      gutterSpacing={number('gutterSpacing', 20)}
      numberOfColumns={number('numberOfColumns', 30)}
      squareItems={boolean('squareItems', false)}
    />
  ))
