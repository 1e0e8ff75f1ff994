import { group, object } from '@catalogue'
import { SocialProof } from './SocialProof'
import { SocialMessagingBubblesType } from './socialMessaging'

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

group('SmartComponents|SocialProof')
  .add('default', () => <SocialProof bubbles={bubbles} />)
  .add('playground', () => <SocialProof bubbles={object('bubbles', bubbles)} />)
