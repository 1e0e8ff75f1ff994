import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { SocialProof } from './SocialProof'
import { SocialProofOutlined } from './SocialProofOutlined'
import type { SocialMessagingBubbles } from './socialMessaging'
import { usePdpSocialProof2Decision } from './usePdpSocialProof2Decision'

type PDPSocialProofBubblesExperimentProps = {
  bubbles: SocialMessagingBubbles
  /** Positions the area in which the bubbles appear. */
  style?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({ overlay: { pointerEvents: 'none' } })

/** Shows bubbles over a product's pictures. Presses pass through to the pictures. */
export function PDPSocialProofBubblesExperiment({ bubbles, style }: PDPSocialProofBubblesExperimentProps) {
  const { variant1, control } = usePdpSocialProof2Decision()
  if (control) return null
  const Design = variant1 ? SocialProof : SocialProofOutlined
  return (
    <View style={[style, styles.overlay]}>
      <Design bubbles={bubbles} />
    </View>
  )
}
