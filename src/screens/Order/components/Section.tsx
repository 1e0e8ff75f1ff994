/*
 * Lays out a titled block of a screen: a heading for screen readers, and below it the children,
 * indented like the title unless `fullWidth` is set.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

type SectionProps = PropsWithChildren<{
  title: string
  titleTestId: string
  /** Set this when the content has its own side margins. */
  fullWidth?: boolean
}>

const styles = StyleSheet.create({
  section: { marginTop: Spacing.M },
  title: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.S },
  content: { marginHorizontal: SPACING_OUTSIDE },
})

/**
 * With `fullWidth` the content's style is `false`, which React Native ignores, so the children
 * start at the edge of the section.
 */
export const Section = ({ title, titleTestId, fullWidth, children }: SectionProps) => (
  <View style={styles.section}>
    <Text
      fontStyle={FontStyle.HEADING_TWO}
      accessibilityRole="header"
      textTestId={titleTestId}
      style={styles.title}
    >
      {title}
    </Text>
    <View style={!fullWidth && styles.content}>{children}</View>
  </View>
)
