/*
 * Shows payment card details inside a `Card`, in their default, preferred and loading states. The
 * wrapper fills in sample data, and a playground lets the values be changed.
 */
import { action, boolean, group, select, text } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Card } from '../Card/Card'
import { Screen } from '../Screen/Screen'
import { CardDetails, type CardDetailsProps } from './CardDetails'

const sample = { last4Digits: '4417', expiry: '09/28', brand: 'mastercard' }
const variants = { default: 'default', preferred: 'preferred' } as const

/**
 * `variant` goes to both components, so that the text suits the surface. Without one, `Card` falls
 * back to its own default, which matches the value given to the details.
 */
const WrappedCardDetails = (props: Partial<CardDetailsProps>) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-test-id"
    style={{ paddingHorizontal: SPACING_OUTSIDE }}
  >
    <Card variant={props.variant}>
      <CardDetails
        {...sample}
        variant="default"
        loading={false}
        onRemove={action('onRemove')}
        onPress={action('onPress')}
        {...props}
      />
    </Card>
  </Screen>
)

// `loading` reaches only the details: the surface keeps its variant while the busy animation
// replaces the bin.
group('Components|CardDetails')
  .add('default', () => <WrappedCardDetails />)
  .add('preferred', () => <WrappedCardDetails variant="preferred" />)
  .add('loading', () => <WrappedCardDetails loading />)
  .add('playground', () => (
    <WrappedCardDetails
      last4Digits={text('last4Digits', sample.last4Digits)}
      expiry={text('expiry', sample.expiry)}
      brand={text('brand', sample.brand)}
      variant={select('variant', 'default', variants)}
      loading={boolean('loading', false)}
    />
  ))
