/*
 * Lays out one list row: a small round bullet and, beside it, the content.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'

/**
 * The bullet's colour goes through the theme hook, so it is kept apart from the fixed styles.
 */
const sheet = createStyles({ ground: { backgroundColor: Colours.INTERACTIVE } })
/**
 * The bullet keeps its width while the content shrinks, so long text wraps beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: Spacing.XXS },
  bullet: {
    flexShrink: 0,
    width: 6,
    height: 6,
    marginTop: 7,
    marginRight: Spacing.S,
    borderRadius: 12,
  },
  content: { flexShrink: 1 },
})

export const BulletListItem = ({ children }: PropsWithChildren) => (
  <View testID="bullet-list" style={styles.row}>
    <View testID="bullet-list-item-bullet" style={[styles.bullet, useStyles(sheet).ground]} />
    <View testID="bullet-list-item" style={styles.content}>
      {children}
    </View>
  </View>
)
