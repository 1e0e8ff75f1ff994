/*
 * Registers catalogue entries for the horizontal product list: its default look, its loading
 * state, a variant without the quick-add button, and a playground with editable props. The entries
 * share one wrapper that supplies the sample products and the screen around them.
 */
import { action, boolean, group, number, object, select, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { Screen } from '@/components/Screen/Screen'
import { sampleProducts } from '@/products/sample'
import { HorizontalProductList } from './HorizontalProductList'

/**
 * `as const` keeps the literal types, so the value picked in the playground is not widened to a
 * plain string.
 */
const buttonTypes = ['primary', 'secondary', 'danger', 'error', 'seasonal'] as const

/**
 * The spread of `props` comes last, so a value from a story replaces the default above it, as the
 * playground does with `itemsToShow`.
 */
const WrappedList = (props: Partial<ComponentProps<typeof HorizontalProductList>>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <HorizontalProductList
      onSelectItem={action('onSelectItem')}
      products={sampleProducts}
      buttonType="primary"
      sectionTitle="Our top products"
      itemsToShow={2.3}
      {...props}
    />
  </Screen>
)

group('Components|Product/HorizontalProductList')
  .add('default', () => <WrappedList />)
  .add('loading', () => <WrappedList loading />)
  .add('hideQuickAddButton', () => <WrappedList showQuickAddButton={false} />)
  .add('playground', () => (
    <WrappedList
      loading={boolean('loading', false)}
      products={object('products', sampleProducts)}
      buttonType={select('buttonType', 'primary', buttonTypes)}
      sectionTitle={text('sectionTitle', 'Our top products')}
      itemsToShow={number('itemsToShow', 2.3)}
      showQuickAddButton={boolean('showQuickAddButton', true)}
    />
  ))
