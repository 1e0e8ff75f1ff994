/*
 * Catalogue entries for a single filter row, one fixed and one with editable props. Nothing here
 * stores the selection, so a press is passed to `action` but does not move the tick.
 */
import { action, boolean, group, number, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { Filter } from '../Filter'

/**
 * `onChange` comes after the spread, so a handler passed by a story would be replaced.
 */
const WrappedFilter = (props: ComponentProps<typeof Filter>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <Screen
      analyticsName={null}
      screenTestId="storybook-test-id"
      style={{ paddingHorizontal: SPACING_OUTSIDE }}
    >
      <Filter {...props} onChange={action('onChange')} />
    </Screen>
  </Screen>
)

group('Components|Filter/Filter')
  .add('default', () => <WrappedFilter selected name="Honey" count={20} />)
  .add('playground', () => (
    <WrappedFilter
      selected={boolean('selected', true)}
      name={text('name', 'Honey')}
      count={number('count', 20)}
    />
  ))
