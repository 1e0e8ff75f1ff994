import { group } from '@catalogue'
import { Text } from '@/components/Text/Text'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { Redirect } from './Redirect'

const WrappedRedirect = () => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <Redirect
      properties={{
        campaignId: 'campaign',
        redirectLink: { link: '/promotions/overlay' },
        delay: 800,
        redirectOnce: false,
      }}
    >
      <Text>redirect</Text>
    </Redirect>
  </ScreenWidget>
)

group('Composer|Redirect').add('default', () => <WrappedRedirect />)
