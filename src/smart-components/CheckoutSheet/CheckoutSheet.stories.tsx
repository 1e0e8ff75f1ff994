import { group, number } from '@catalogue'
import { CheckoutSheet } from './CheckoutSheet'

group('SmartComponents|CheckoutSheet')
  .add('default', () => <CheckoutSheet total={20} />)
  .add('playground', () => <CheckoutSheet total={number('total', 20)} />)
