import { group } from '@catalogue'
import { BasketTabIcon } from './BasketTabIcon'

group('Components|BasketTabIcon').add('default', () => <BasketTabIcon />)
