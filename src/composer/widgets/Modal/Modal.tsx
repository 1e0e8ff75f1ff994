import { useEffect, useState, type PropsWithChildren } from 'react'
import { Modal as Window, ScrollView, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { Backdrop } from '@/components/Backdrop/Backdrop'
import { PressShield } from '@/components/Backdrop/PressShield'
import { OverApp } from '@/components/OverApp/OverApp'
import type { Accessibility } from '@/composer/pressOf'
import { useTopic } from '@/events/useTopic'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing, SPACING_GUTTER } from '@/theme/sizes'
import { ButtonIcon } from '../ButtonIcon/ButtonIcon'
import { InsideScroller } from '../ScrollView/insideScroller'
import { useWindowTurn } from './useWindowTurn'

type ModalProps = PropsWithChildren<{
  properties?: { id?: string; accessibility?: Accessibility }
  /** Styles the panel. */
  style?: StyleProp<ViewStyle>
}>

const sheet = createStyles({
  window: { zIndex: 1, flex: 1, alignItems: 'center', justifyContent: 'center' },
  panel: {
    width: '90%',
    minHeight: Spacing.XL,
    maxHeight: '90%',
    paddingVertical: SPACING_GUTTER,
    paddingHorizontal: Spacing.M,
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.BACKGROUND,
  },
  close: { alignSelf: 'flex-end' },
  content: { flexGrow: 0 },
})

const arrival = {
  animationName: {
    from: { opacity: 0, transform: [{ scale: 1.1 }] },
    '50%': { opacity: 1 },
    to: { opacity: 1, transform: [{ scale: 1 }] },
  },
  animationDuration: 240,
} as const

/** A panel over everything. The topic "toggleModal" opens the one that it names, and closes all others. */
export function Modal({ properties, style, children }: ModalProps) {
  const { id, accessibility } = properties ?? {}
  const styles = useStyles(sheet)
  const [isOpen, setOpen] = useState(false)
  const window = useWindowTurn(isOpen)
  const close = () => setOpen(false)
  const isFocused = useIsFocused()
  // Closes when the screen loses focus, or the modal would cover the page that one of its links opens.
  useEffect(() => {
    if (!isFocused) setOpen(false)
  }, [isFocused])

  // Layouts may leave out the payload, or the id in it.
  useTopic('toggleModal', (wanted?: { id?: string }) => {
    if (wanted) setOpen((wasOpen) => isFocused && !wasOpen && id !== undefined && wanted.id === id)
  })

  return (
    <>
      {/* A window covers this page only while it is fully open. */}
      <OverApp>
        <PressShield isOpen={isOpen} />
      </OverApp>
      {window.state !== 'closed' && (
        <Window
          visible={window.state === 'open'}
          onDismiss={window.onGone}
          transparent
          animationType="slide"
          // Without this, an iPhone would rotate the app to portrait for the modal.
          supportedOrientations={['portrait', 'landscape']}
          onRequestClose={close}
          testID={accessibility?.testID}
        >
          <View pointerEvents="box-none" style={styles.window}>
            <Animated.View style={[styles.panel, arrival, style]}>
              <View style={styles.close}>
                <ButtonIcon
                  properties={{
                    icon: { type: 'Cross', size: 30 },
                    accessibility: { label: translateTemplate`Close`, hint: translateTemplate`Tap to close` },
                  }}
                  onPress={close}
                />
              </View>
              <ScrollView style={styles.content}>
                <InsideScroller value>{children}</InsideScroller>
              </ScrollView>
            </Animated.View>
          </View>
          {/* The backdrop comes after the panel, so that the focus starts in the panel. */}
          <Backdrop show onPress={close} backdropTestId="modal-backdrop" />
          <PressShield isOpen={window.state === 'open'} />
        </Window>
      )}
    </>
  )
}
