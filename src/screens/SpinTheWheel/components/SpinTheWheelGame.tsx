import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native'
import { trackSpinTheWheelEvent } from '@/analytics/tracking/spinTheWheel'
import type { FetchSpinTheWheelDataQuery } from '@/backend/documents/FetchSpinTheWheelData.generated'
import { AuthenticationActions } from '@/components/Authentication/AuthenticationActions'
import { Button } from '@/components/Button/Button'
import { ButtonGroup } from '@/components/ButtonGroup/ButtonGroup'
import { useClipboard } from '@/components/CopyToClipboard/useClipboard'
import { SpinningWheel } from '@/components/SpinningWheel/SpinningWheel'
import { Text } from '@/components/Text/Text'
import { useLoyalty } from '@/loyalty/loyaltyState'
import { push } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { useAnnouncement } from '@/platform/screenReader'
import { usePageWidth } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { normalizeSize } from '@/theme/normalizeSize'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useIsTablet } from '@/theme/viewport'
import { useAuthentication } from '@/utils/authentication'
import type { WheelSegment } from '../useWheelResult'
import { Confetti } from './Confetti'
import { WheelFrame, type WheelLoading } from './WheelFrame'

type SpinTheWheelGameProps = WheelLoading & {
  data: FetchSpinTheWheelDataQuery | undefined
  /** True once it is known that this device has not spun the wheel yet. */
  canPlay: boolean
  winnings: WheelSegment | undefined
  /** Called when the wheel starts, with the prize on which it is going to stop. */
  onWin(winnings: WheelSegment): void
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingVertical: Spacing.M },
  text: { marginHorizontal: SPACING_OUTSIDE, textAlign: 'center' },
  // Fills the space that the texts leave. The wheel is sized from this box, so it must not affect the box's size.
  room: { flexGrow: 1, minHeight: 240 },
  wheel: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  // The footer is as high as a prize with its button, so that the wheel keeps its size when the prize appears.
  footer: { ...formColumn, minHeight: normalizeSize(170), justifyContent: 'flex-end', gap: Spacing.M },
  // On a tablet the prize takes only one line.
  footerOfTablet: { minHeight: normalizeSize(120) },
})

const copiedText = (prize: string) => translateTemplate`Copied your code "${prize}" to the clipboard`

export function SpinTheWheelGame(props: SpinTheWheelGameProps) {
  const { data, canPlay, winnings: kept, onWin, ...loading } = props
  const { user, loading: isSigningIn, initLogin, initRegistration } = useAuthentication()
  const { hasOCL, loadingOcl, oclError, refetchOclCards, refetchOclPoints } = useLoyalty()
  const copy = useClipboard()
  const pageWidth = usePageWidth()
  const isTablet = useIsTablet()
  const [isSpinning, setSpinning] = useState(false)
  const winnings = isSpinning ? undefined : kept
  const [room, setRoom] = useState({ width: pageWidth, height: pageWidth })
  const page = useRef<ScrollViewInstance>(null)
  // In landscape, the prize is below the visible area.
  useEffect(() => {
    if (winnings) page.current?.scrollToEnd()
  }, [winnings])

  const wheel = data?.cmsSpinWheel
  const segments = wheel?.segments ?? []
  // Only an explicit `false` opens the game to everybody.
  const needsMembership = wheel?.requiresOcl !== false && !hasOCL
  const needsLogin = !user && (wheel?.requiresLogin !== false || needsMembership)
  const isEligible = !needsLogin && !needsMembership
  const prize = winnings?.prize ?? ''
  useAnnouncement(winnings?.prizeDescription)
  const canCopy = isEligible && prize.trim() !== ''
  // Without this, a member whose cards failed to load would be asked to join.
  const isMembershipUnknown = !!user && needsMembership && !!oclError

  const retry = () => {
    if (loading.hasFailed) loading.onRetry()
    if (isMembershipUnknown) Promise.all([refetchOclCards(), refetchOclPoints()]).catch(() => undefined)
  }

  // The prize is kept before the wheel stops on it. Otherwise a shopper could leave and spin again for a better one.
  const start = (index: number) => {
    setSpinning(true)
    onWin(segments[index] ?? {})
  }
  const finish = (index: number) => {
    setSpinning(false)
    trackSpinTheWheelEvent(segments[index]?.prize ?? '', `${wheel?.id}`)
  }

  return (
    <WheelFrame
      analyticsName="Spin the wheel"
      screenTestId="spin-the-wheel-screen"
      loading={loading.loading || isSigningIn || loadingOcl}
      hasFailed={loading.hasFailed || (isMembershipUnknown && !winnings)}
      onRetry={retry}
    >
      <ScrollView ref={page} contentContainerStyle={styles.page}>
        <Text textTestId="title-text" style={styles.text}>
          {wheel?.description}
        </Text>
        <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
          <View style={styles.wheel}>
            <SpinningWheel
              // A wheel turns only once, so the next one needs a component of its own.
              key={wheel?.id}
              prizes={segments}
              // The pointer needs some of the height.
              size={Math.min(0.8 * room.width, 0.85 * room.height)}
              duration={2500}
              tickerColor={wheel?.tickerColor ?? undefined}
              svg={wheel?.svg ?? ''}
              disabled={!isEligible || !(canPlay || isSpinning)}
              stoppedOn={winnings && segments.findIndex((segment) => segment?.prize === prize)}
              getWinningIndex={() => Math.floor(Math.random() * segments.length)}
              onStartSpin={start}
              onFinishSpin={finish}
            />
          </View>
        </View>
        <View style={[styles.footer, isTablet && styles.footerOfTablet]}>
          <Text fontStyle={FontStyle.HEADING_TWO} style={styles.text} accessibilityLiveRegion="polite">
            {winnings?.prizeDescription}
          </Text>
          {canCopy && (
            <ButtonGroup>
              <Button
                type="primary"
                touchableTestId="spin-the-wheel-copy-prize-button"
                text={translateTemplate`Copy Reward`}
                onPress={() => copy(prize, copiedText(prize))}
              />
            </ButtonGroup>
          )}
          {needsLogin && (
            <View>
              <Text fontStyle={FontStyle.LARGE} style={[styles.text, { marginBottom: Spacing.M }]}>
                {translateTemplate`Please log in or sign up so you can spin the wheel!`}
              </Text>
              <AuthenticationActions
                onPressSignUp={() => void initRegistration()}
                onPressLogin={() => void initLogin()}
              />
            </View>
          )}
          {!!user && needsMembership && !oclError && (
            <>
              <Text fontStyle={FontStyle.LARGE} style={styles.text}>
                {translateTemplate`Please sign up for Orchard Club so you can spin the wheel!`}
              </Text>
              <ButtonGroup>
                <Button
                  type="primary"
                  touchableTestId="spin-the-wheel-ocl-signup-button"
                  text={translateTemplate`Create OCL`}
                  onPress={() => push(MainStackScreens.OCL_SIGN_UP, {})}
                />
              </ButtonGroup>
            </>
          )}
        </View>
      </ScrollView>
      {canCopy && <Confetti />}
    </WheelFrame>
  )
}
