/*
 * Registers two catalogue entries that show the filled bubbles on a screen, one with the sample
 * data as it is and one that passes it through the catalogue's `object` helper.
 */
import { group, object } from '@catalogue'
import type { ComponentProps } from 'react'
import { Screen } from '@/components/Screen/Screen'
import { SocialProof } from './SocialProof'
import { SocialMessagingBubblesType } from './socialMessaging'

/**
 * The texts need plain quotes: in a template literal, `${VALUE}` would be evaluated instead of
 * reaching `bubbleLines` as the marker to split on.
 */
const bubbles = [
  {
    type: SocialMessagingBubblesType.GOING_QUICKLY,
    value: '54',
    text: 'Going quickly! ${VALUE} purchased in the last 48 hours!',
  },
  {
    type: SocialMessagingBubblesType.POPULAR,
    value: '1000',
    text: 'Popular! ${VALUE} people love this product',
  },
]

const WrappedSocialProof = (props: ComponentProps<typeof SocialProof>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <SocialProof {...props} />
  </Screen>
)

group('SmartComponents|SocialProof')
  .add('default', () => <WrappedSocialProof bubbles={bubbles} />)
  .add('playground', () => <WrappedSocialProof bubbles={object('bubbles', bubbles)} />)
