/*
 * Shows the sign-up form in the catalogue, with the same content in both stories. The session is
 * empty, so a failed sign-up would be logged with an empty `ochId`.
 */
import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { RewardsRegistration } from './RewardsRegistration'

const WrappedRewardsRegistration = () => (
  <StoryFrame>
    <RewardsRegistration
      properties={{
        button: { text: 'Register' },
        checkbox: { label: 'Aceept the <a href="">Terms & Conditions</a>' },
      }}
      resolveParamValues={{ customer_session_1_0_0: {} }}
    />
  </StoryFrame>
)

group('Composer|RewardsRegistration')
  .add('default', () => <WrappedRewardsRegistration />)
  .add('playground', () => <WrappedRewardsRegistration />)
