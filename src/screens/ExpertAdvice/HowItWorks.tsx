/*
 * Explains in three illustrated steps how a consultation goes. The steps function pairs a drawing
 * with its translated title and text, and HowItWorks stacks these as drawing, heading and
 * paragraph in one centred column. The order of the array is the order on the screen.
 */
import { View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Body } from './components/Body'
import { layoutSheet, useDrawingSize } from './components/layout'
import { Title } from './components/Title'
import {
  HowItWorksStep1Illustration,
  HowItWorksStep2Illustration,
  HowItWorksStep3Illustration,
} from './illustrations'

/**
 * Being a function, this looks up the texts at each render; a constant would keep those from when
 * the module loaded. The titles also serve as React keys, so they must differ from each other in
 * every translation.
 */
const steps = () => [
  {
    Illustration: HowItWorksStep1Illustration,
    title: translateTemplate`Step 1`,
    text: translateTemplate`Chat to an advisor now, or book a time that suits you in our online calendar. There are time slots from 8am to 8pm, seven days a week.`,
  },
  {
    Illustration: HowItWorksStep2Illustration,
    title: translateTemplate`Step 2`,
    text: translateTemplate`Attend your consultation through our video service. You will get a calendar invitation and a reminder, so that you won't miss it.`,
  },
  {
    Illustration: HowItWorksStep3Illustration,
    title: translateTemplate`Step 3`,
    text: translateTemplate`Leave a review at the end of the call and tell us how it went.`,
  },
]

export function HowItWorks() {
  const styles = useStyles(layoutSheet)
  // A page 400 wide gives drawings of 100. One 800 wide gives 107.5, because the width is capped
  // at 430 first.
  const size = useDrawingSize()
  return (
    <View style={{ marginTop: Spacing.M }}>
      <Title fontStyle={FontStyle.HEADING_THREE}>
        {translateTemplate`How our online health & wellness consultations work`}
      </Title>
      <View style={[styles.column, { gap: Spacing.L }]}>
        {steps().map(({ Illustration, title, text }) => (
          <View key={title} style={{ alignItems: 'center' }}>
            <Illustration size={size} />
            <Title fontStyle={FontStyle.HEADING_FOUR} style={{ marginVertical: Spacing.S }}>
              {title}
            </Title>
            <Body style={styles.centred}>{text}</Body>
          </View>
        ))}
      </View>
    </View>
  )
}
