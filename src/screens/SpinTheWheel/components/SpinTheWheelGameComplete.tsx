/*
 * Renders a scrollable page with a single text inside the wheel's common frame, which receives the
 * loading, failure and retry props unchanged.
 */
import { ScrollView } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { WheelFrame, type WheelLoading } from './WheelFrame'

/**
 * Set on the scroll content and not on the scroll view, so the margins scroll along with the text.
 */
const page = { marginHorizontal: SPACING_OUTSIDE, marginVertical: Spacing.M }

/** Shown instead of the game while it is switched off. */
export const SpinTheWheelGameComplete = ({
  description,
  ...loading
}: WheelLoading & { description: string }) => (
  <WheelFrame {...loading} analyticsName="Spin the wheel ended" screenTestId="spin-the-wheel-screen-ended">
    <ScrollView contentContainerStyle={page}>
      <Text textTestId="title-text">{description}</Text>
    </ScrollView>
  </WheelFrame>
)
