/*
 * Shows three customer quotes as cards under a heading, each with a row of stars above the text.
 * Quotes and ratings are written into the code, so nothing is loaded and there is no empty or
 * failed state.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Card } from '@/components/Card/Card'
import { Stars } from '@/components/Stars/Stars'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Body } from './components/Body'
import { Title } from './components/Title'

type CQACardProps = {
  /** The shopper's quote. */
  children: string
  /**
   * Falls back to 5 if left out, as in the first two cards; the third passes 4.6.
   */
  rating?: number
  /**
   * Merged after the card's own style, so it wins: the third card replaces the bottom margin
   * Spacing.S with Spacing.L and keeps the rest.
   */
  style?: StyleProp<ViewStyle>
}

const card = {
  alignItems: 'center',
  gap: Spacing.S,
  marginHorizontal: Spacing.L,
  marginBottom: Spacing.S,
} as const
// The card stays white in dark mode.
const text = { textAlign: 'center', color: Colours.BODY } as const

const CQACard = ({ children, rating = 5, style }: CQACardProps) => (
  <Card style={[card, style]}>
    <Stars testID="cqa-card-stars" rating={rating} size={38} />
    <Body style={text}>{children}</Body>
  </Card>
)

export const LatestScores = () => (
  <View style={{ marginTop: Spacing.M }}>
    <Title fontStyle={FontStyle.HEADING_THREE}>
      {translateTemplate`Our latest customer satisfaction scores`}
    </Title>
    <CQACard>
      {translateTemplate`“So friendly and helpful. Now I know exactly which vitamins suit me.”`}
    </CQACard>
    <CQACard>
      {translateTemplate`“My advisor took the time to listen and explained everything clearly.”`}
    </CQACard>
    <CQACard rating={4.6} style={{ marginBottom: Spacing.L }}>
      {translateTemplate`“Great advice, and I didn't even have to leave my sofa!”`}
    </CQACard>
  </View>
)
