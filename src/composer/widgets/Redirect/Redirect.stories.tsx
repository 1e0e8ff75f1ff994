/*
 * Shows the redirect in the catalogue. With redirectOnce off, the link opens 800 ms after every
 * visit, and the campaign id has no effect.
 */
import { group } from '@catalogue'
import { Text } from '@/components/Text/Text'
import { StoryFrame } from '@/composer/StoryFrame'
import { Redirect } from './Redirect'

const WrappedRedirect = () => (
  <StoryFrame>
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
  </StoryFrame>
)

group('Composer|Redirect').add('default', () => <WrappedRedirect />)
