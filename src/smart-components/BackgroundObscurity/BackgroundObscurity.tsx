/*
 * Renders the content and, after it, a full-size cover with a stamp in the middle.
 * `useIsForeground` decides only whether the cover is displayed, so both stay mounted in either
 * state.
 */
import type { PropsWithChildren } from 'react'
import { StyleSheet } from 'react-native'
import { Image } from '@/components/Image/Image'
import { Screen } from '@/components/Screen/Screen'
import { useIsForeground } from '@/hooks/useIsForeground'

const stamp = require('../../../assets/images/brand-stamp/Fernhall_stamp.svg')

/**
 * `cover` fills the nearest positioned parent and lies above the content. `gone` follows it in the
 * style list, so its `display` applies.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0, zIndex: 1, justifyContent: 'center', alignItems: 'center' },
  gone: { display: 'none' },
  stamp: { width: 200, height: 200 },
})

/** Covers its content while the app is not in front, so that the app switcher shows nothing of it. */
export function BackgroundObscurity({ children }: PropsWithChildren) {
  const isForeground = useIsForeground()
  // The content keeps its place in the tree in both states, so covering it does not reset what it
  // holds.
  return (
    <>
      {children}
      <Screen
        analyticsName={null}
        screenTestId="background-obscurity-screen"
        style={[styles.cover, isForeground && styles.gone]}
      >
        <Image
          source={stamp}
          animate={false}
          imageTestID="background-obscurity-image"
          accessibilityIgnoresInvertColors
          style={styles.stamp}
        />
      </Screen>
    </>
  )
}
