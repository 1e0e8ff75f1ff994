import { group } from '@catalogue'
import { MeTabIcon } from './MeTabIcon'

group('SmartComponents|MeTabIcon').add('default', () => <MeTabIcon />)
