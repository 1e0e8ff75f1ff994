/*
 * Puts each item behind a bullet in a scroll view. The keys are positions, so they do not follow
 * an item that moves.
 */
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { BulletListItem } from './BulletListItem'

export const BulletList = ({ listItems }: { listItems: readonly ReactNode[] }) => (
  <ScrollView scrollsToTop={false} showsVerticalScrollIndicator={false} bounces={false}>
    {listItems.map((item, i) => (
      <BulletListItem key={i}>{item}</BulletListItem>
    ))}
  </ScrollView>
)
