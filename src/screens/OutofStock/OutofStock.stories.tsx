import { group } from '@catalogue'
import { AuthenticationContext, defaultContext } from '@/utils/authentication'
import { OutofStock } from './OutofStock'

group('Components|Outofstock').add('default', () => (
  <AuthenticationContext value={defaultContext}>
    <OutofStock />
  </AuthenticationContext>
))
