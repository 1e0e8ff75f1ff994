/*
 * Draws a stack's header: a search field between a back button and, on the search screen under
 * iOS, a cancel button. Focus, navigation state and the keyboard decide what is shown, and each
 * button's state drives a shared value that slides the button and widens the field by the same
 * distance. Hidden buttons stay mounted, so that they can slide back, but are disabled and inert
 * meanwhile. Both buttons leave the screen in the same way.
 */
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { BackButton } from '@/components/BackButton/BackButton'
import { CancelButton } from '@/components/CancelButton/CancelButton'
import { Header } from '@/components/Header/Header'
import { goBack, push } from '@/navigation/service/navigationService'
import { BrowseStackScreens } from '@/navigation/service/routes'
import { useHasWayBack } from '@/navigation/service/useHasWayBack'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { device } from '@/platform/device'
import { inert } from '@/platform/inert'
import { useSearchTerm } from '@/search/searchState'
import { normalizeSize } from '@/theme/normalizeSize'
import { useIsKeyboardShown } from '@/utils/useIsKeyboardShown'
import { HeaderSearch } from './HeaderSearch'

type BrowseHeaderProps = { route: { name: string } }

const BACK_WIDTH = normalizeSize(42)
/** The assumed width of the cancel button until it has been measured. */
const CANCEL_WIDTH = 68

const slide = { duration: 400, easing: Easing.out(Easing.ease) }

/** How far a button has slid out of the row: 0 while it is shown, 1 when it has gone. */
function useSlide(isShown: boolean) {
  // Starts at its end position, so a button that is hidden at first does not slide away on mount.
  const gone = useSharedValue(isShown ? 0 : 1)
  // The shared value keeps its identity, so in practice only a change of isShown starts an
  // animation.
  useEffect(() => gone.set(withTiming(isShown ? 0 : 1, slide)), [gone, isShown])
  return gone
}

/** The header above the shop's screens. */
export function BrowseHeader({ route }: BrowseHeaderProps) {
  const isSearch = route.name === BrowseStackScreens.SEARCH
  const isFocused = useIsFocused()
  const { clearSearchTerm } = useSearchTerm()

  const canHaveCancel = isSearch && device.os === 'ios'
  const hasCancel = useIsKeyboardShown(canHaveCancel)
  // An open keyboard swaps the back button for the cancel button, so the two are never both meant
  // to be shown.
  const hasBack = useHasWayBack() && !hasCancel
  const [cancelWidth, setCancelWidth] = useState(CANCEL_WIDTH)
  const backGone = useSlide(hasBack)
  const cancelGone = useSlide(hasCancel)
  const back = useAnimatedStyle(() => ({ transform: [{ translateX: -backGone.get() * BACK_WIDTH }] }))
  const cancel = useAnimatedStyle(() => ({ transform: [{ translateX: cancelGone.get() * cancelWidth }] }))
  // Negative margins let the field grow into the space that a button leaves, in step with the
  // slide. With a cancel width of 68, the right margin is -17 when cancelGone is 0.25 and -68 when
  // it is 1. Without a cancel button there is no space to reclaim, so the margin stays 0.
  const middle = useAnimatedStyle(() => ({
    marginLeft: -backGone.get() * BACK_WIDTH,
    marginRight: canHaveCancel ? -cancelGone.get() * cancelWidth : 0,
  }))

  // The term is cleared only when the search screen is left; going back from another screen keeps
  // it.
  const leave = () => {
    goBack()
    if (isSearch) clearSearchTerm()
  }
  return (
    <View {...inert(!isFocused)}>
      <Header
        headerTestId={`browse-header-${isFocused ? 'active' : 'inactive'}`}
        left={
          <Animated.View testID="browse-header-back-button" style={[{ width: BACK_WIDTH }, back]}>
            <View {...inert(!hasBack)}>
              <BackButton disabled={!hasBack} onPress={leave} />
            </View>
          </Animated.View>
        }
        right={
          canHaveCancel && (
            <Animated.View
              testID="browse-header-cancel-button"
              onLayout={({ nativeEvent }) => setCancelWidth(nativeEvent.layout.width)}
              style={cancel}
            >
              <View {...inert(!hasCancel)}>
                <CancelButton disabled={!hasCancel} onPress={leave} />
              </View>
            </Animated.View>
          )
        }
      >
        <Animated.View style={middle}>
          <HeaderSearch isSearch={isSearch} onOpen={() => push(BrowseStackScreens.SEARCH)} />
        </Animated.View>
      </Header>
    </View>
  )
}
