import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { interpolateColor, useDerivedValue, useSharedValue } from 'react-native-reanimated'
import { trackViewScreen } from '@/analytics/track'
import { trackOnCompleteOnboarding } from '@/analytics/tracking/onboarding'
import { OnboardingSlide } from '@/components/Onboarding/OnboardingSlide'
import { SplitBackgroundScreen } from '@/components/SplitBackgroundScreen/SplitBackgroundScreen'
import { fetchNextLayout } from '@/composer/fetchLayout'
import { useTopic } from '@/events/useTopic'
import { usePartFocus } from '@/hooks/usePartFocus'
import { getRootState } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { inert } from '@/platform/inert'
import { PagingScroller } from '@/platform/pagingScroller'
import type { PagingScrollerHandle } from '@/platform/pagingScroller/types'
import { usePageWidth } from '@/platform/size'
import { setOnboardingCompleted } from '@/regional/onboarding'
import { Colours } from '@/theme/colours'
import { useAuthentication } from '@/utils/authentication'
import { useOnboardingSlides } from './useOnboardingSlides'
import type { OnboardingSlideData } from './onboardingSlides'

type Props = { navigation: { replace(route: string): void } }

const styles = StyleSheet.create({
  pager: { flex: 1 },
  slide: { flex: 1 },
  arriving: { pointerEvents: 'box-only' }, // In an inline style, browsers would ignore this value.
})

/** For how many milliseconds a slide takes no presses once it comes in. */
const ARRIVAL = 500

/**
 * Whether a slide has just come in. Its button is soon where the pressed one was, and the second of two quick presses must
 * not answer a question that nobody has read.
 */
function useIsArriving(index: number): boolean {
  const [arrived, setArrived] = useState(index)
  useEffect(() => {
    const timer = setTimeout(() => setArrived(index), ARRIVAL)
    return () => clearTimeout(timer)
  }, [index])
  return arrived !== index
}

/** Whether a link has led the shopper past the onboarding, which then lies beneath the tabs. */
function isBeneathTabs(): boolean {
  const open = getRootState()?.routes.map(({ name }) => name) ?? []
  return open.lastIndexOf(MainStackScreens.MAIN_TABS) > open.lastIndexOf(MainStackScreens.ONBOARDING)
}

/**
 * Onboards a new shopper: a welcome, one question per slide, and the choice to sign in, register or go on as a guest.
 */
export function Onboarding({ navigation }: Props) {
  const { loading, initLogin, initRegistration } = useAuthentication()
  const slides = useOnboardingSlides()
  const width = usePageWidth()
  const pager = useRef<PagingScrollerHandle>(null)
  const scrollX = useSharedValue(0)
  const [index, setIndex] = useState(0)
  // When the slides are chosen again, the new list may be shorter than the current index.
  const current = Math.min(index, slides.length - 1)
  const isArriving = useIsArriving(index)
  const isFocused = useIsFocused()
  // Until a slide has come in, its texts are transparent, and screen readers pass over them.
  const start = usePartFocus(`${index}`, isArriving || !isFocused)

  const scrollToCurrent = (isAnimated: boolean) => {
    const offset = Math.max(0, current) * width
    pager.current?.scrollTo(offset, isAnimated)
    if (!isAnimated) scrollX.set(offset)
  }
  const show = useEffectEvent(scrollToCurrent)
  useEffect(() => show(true), [current])
  useEffect(() => show(false), [width, slides.length])
  // A browser stops the scroll animation when the registration screen covers it halfway.
  useOnFocus(() => scrollToCurrent(false))

  // This ref is read by late permission results, and by a second press before the first has rendered.
  const place = useRef({ slides, current })
  useLayoutEffect(() => {
    place.current = { slides, current }
  }, [slides, current])

  const enterApp = () => {
    place.current = { slides: [], current: -1 }
    navigation.replace(MainStackScreens.MAIN_TABS)
  }
  const moveOnFrom = (slide: OnboardingSlideData) => {
    const { slides: known, current: at } = place.current
    if (known[at]?.onboardingSlideTestID !== slide.onboardingSlideTestID) return
    const next = known[at + 1]
    if (next) {
      place.current = { slides: known, current: at + 1 }
      setIndex(at + 1)
      trackViewScreen(`Onboarding - ${next.title}`)
      if (!known[at + 2]) fetchNextLayout('') // Home opens after the last slide.
    } else {
      setOnboardingCompleted()
      trackOnCompleteOnboarding()
      enterApp()
    }
  }
  // Going to sign in completes onboarding, even if the sign-in does not succeed. Sign-in reports its own failures.
  const navigateToLogin = () => {
    setOnboardingCompleted()
    void initLogin()
  }
  const navigateToSignUp = () => {
    setOnboardingCompleted()
    void initRegistration()
  }

  useTopic('userLoading', () => {
    if (slides.length > 0 && current === slides.length - 1 && !isBeneathTabs()) enterApp()
  })

  const hasWay = slides.length > 1
  const places = slides.map((_, position) => position * width)
  const tops = slides.map(({ backgroundColorTop }) => backgroundColorTop)
  const bottoms = slides.map(({ backgroundColorBottom }) => backgroundColorBottom)
  const top = useDerivedValue(() =>
    hasWay ? String(interpolateColor(scrollX.get(), places, tops)) : Colours.MINT,
  )
  const bottom = useDerivedValue(() =>
    hasWay ? String(interpolateColor(scrollX.get(), places, bottoms)) : Colours.MINT_75_TINT,
  )

  return (
    <SplitBackgroundScreen
      analyticsName={null}
      splitBackgroundScreenTestId="onboarding-screen"
      topBackgroundColor={top}
      bottomBackgroundColor={bottom}
    >
      {/* The background is light in both colour schemes. */}
      <StatusBar barStyle="dark-content" />
      <PagingScroller ref={pager} offset={scrollX} scrollEnabled={false} style={styles.pager}>
        {slides.map((slide, position) => (
          <View key={slide.onboardingSlideTestID} {...inert(position !== current)} style={styles.slide}>
            <View
              ref={position === current ? start : undefined}
              collapsable={false} // Phones flatten a view that only wraps others.
              style={[styles.slide, isArriving && styles.arriving]}
            >
              <OnboardingSlide
                {...slide}
                slideIndex={position}
                animatedScrollX={scrollX}
                renderActions={() => (
                  <slide.Actions
                    moveToNextSlide={() => moveOnFrom(slide)}
                    navigateToLogin={navigateToLogin}
                    navigateToSignUp={navigateToSignUp}
                    loading={loading}
                  />
                )}
              />
            </View>
          </View>
        ))}
      </PagingScroller>
    </SplitBackgroundScreen>
  )
}
