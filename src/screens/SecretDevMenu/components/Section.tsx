import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

const styles = StyleSheet.create({
  section: { marginVertical: Spacing.M, paddingHorizontal: SPACING_OUTSIDE },
})

type SectionProps = PropsWithChildren<{ title?: string; titleTestId?: string }>

export const Section = ({ title, titleTestId, children }: SectionProps) => (
  <View style={styles.section}>
    {!!title && (
      <Text textTestId={titleTestId} accessibilityRole="header" fontStyle={FontStyle.HEADING_TWO}>
        {title}
      </Text>
    )}
    {children}
  </View>
)
