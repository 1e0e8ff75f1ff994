import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { DecisionKeys, useVariant } from '@/analytics/experiments'
import { SocialProof } from './SocialProof'
import { SocialProofOutlined } from './SocialProofOutlined'
import type { SocialMessagingBubbles } from './socialMessaging'

type PDPSocialProofBubblesExperimentProps = {
  bubbles: SocialMessagingBubbles
  /** Where they may appear. */
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({ overlay: { pointerEvents: 'none' } })

/** Bubbles over the pictures of a product, which take the presses all the same. */
export function PDPSocialProofBubblesExperiment({ bubbles, style }: PDPSocialProofBubblesExperimentProps) {
  const variant = useVariant(DecisionKeys.PDP_SOCIAL_PROOF_2)
  if (variant === 'control') return null
  const Design = variant === 'variation1' ? SocialProof : SocialProofOutlined
  return (
    <View style={[style, styles.overlay]}>
      <Design bubbles={bubbles} />
    </View>
  )
}
