import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef, useState, type PropsWithChildren } from 'react'
import Animated from 'react-native-reanimated'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderArrow } from '@/components/Header/HeaderArrow'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { useTopic } from '@/events/useTopic'
import { useOnLateReturn } from '@/hooks/useOnLateReturn'
import { useOnFocus } from '@/navigation/service/useOnFocus'
import { useOpenEdges } from '@/navigation/service/useOpenEdges'
import { device } from '@/platform/device'
import { useLocalisation } from '@/regional/locales'
import { translateTemplate } from '@/regional/translation'
import { fetchLayout } from './fetchLayout'
import { generateTestId } from './generateTestId'
import { onTokenRenewed, useShopperOfLayouts } from './idToken'
import { getScreenWidgetData, Layout, RootOverlayLayout } from './Layouts'
import { ScreenWidget } from './widgets/ScreenWidget/ScreenWidget'

export type ComposerPageOptions = {
  /** What the page began with stays: a payment may not begin anew halfway. */
  keepsLayout?: boolean
  /** The first page of a tab or of the app, from which nothing leads back. */
  isFront?: boolean
  /** Opened as a sheet, which ends below the system's bars. On Android it fills the screen all the same. */
  isSheet?: boolean
}

/** Comes only when the page takes long: otherwise one header would flash up before the other. */
const wayBackOverPage = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: '1s',
  animationDuration: '300ms',
  animationFillMode: 'both',
} as const

/** What the navigator gives to a route's component. */
type ComposerScreenProps = {
  /** Its path may come from an outside link. */
  route: { params?: ComposerPageOptions & { path?: unknown } }
  navigation: { isFocused(): boolean }
}

function useFetchLayoutData(path: string) {
  const { isSettled, shopper } = useShopperOfLayouts()
  const { siteId, languageCode } = useLocalisation().locales
  const queries = useQueryClient()
  // With the region, so that a page of the one before is never shown.
  const queryKey = ['composer layout', { path, shopper, siteId, languageCode }]
  const { data, dataUpdatedAt, isPending, isError, errorUpdatedAt, refetch } = useQuery({
    queryKey,
    queryFn: () => fetchLayout(path, shopper !== undefined),
    enabled: isSettled,
  })

  const startAgain = useEffectEvent(() => void queries.cancelQueries({ queryKey }).then(() => refetch()))
  useEffect(() => onTokenRenewed(() => startAgain()), [])

  return {
    layout: data,
    isLoading: isPending,
    /** What was there before stays when it cannot be fetched again. */
    isError: isError && !data,
    failedRefreshAt: isError && data ? errorUpdatedAt : 0,
    fetchedAt: dataUpdatedAt,
    refetch: () => void refetch(),
  }
}

/** The library knows the bars over the whole app, and would have the head of a sheet keep clear of them once more. */
function PageInsets({ isSheet, children }: PropsWithChildren<Pick<ComposerPageOptions, 'isSheet'>>) {
  const insets = useSafeAreaInsets()
  const own = isSheet && device.os === 'ios' ? { ...insets, top: 0 } : insets
  return <SafeAreaInsetsContext value={own}>{children}</SafeAreaInsetsContext>
}

/** A page that the content service lays out. */
export function ComposerScreen({ route, navigation }: ComposerScreenProps) {
  const path = String(route.params?.path ?? '')
  const { layout: latest, fetchedAt, isLoading, isError, failedRefreshAt, refetch } = useFetchLayoutData(path)
  // A widget begins anew when its node has another id in the next layout.
  const [first, setFirst] = useState(latest)
  if (!first && latest) setFirst(latest)
  const layout = (route.params?.keepsLayout && first) || latest
  const { notify } = useInAppNotification()
  // Whoever comes back to a tab once the network is there again finds its page.
  useOnFocus(() => {
    if (isError) refetch()
  })
  useOnLateReturn(() => fetchedAt, refetch)

  useTopic('refetchLayout', (then?: unknown) => {
    if (!navigation.isFocused()) return
    refetch()
    // Layouts may emit the topic too, with a record.
    if (typeof then === 'function') then()
  })
  useTopic('refetchLayoutOnRegionChange', refetch)

  const told = useRef(failedRefreshAt)
  const tellOfFailure = useEffectEvent(() => {
    if (navigation.isFocused())
      notify({ message: translateTemplate`This page could not be refreshed`, variant: 'error' })
  })
  useEffect(() => {
    if (failedRefreshAt > told.current) tellOfFailure()
    told.current = Math.max(failedRefreshAt, told.current)
  }, [failedRefreshAt])

  const name = layout?.name ?? path
  const isFront = route.params?.isFront
  const hasWayBack = isError && !isFront
  const { bottom } = useSafeAreaInsets()
  // Pages run down to the edge. There Android has its buttons, which would lie over the last thing on the page.
  const endsAboveButtons = useOpenEdges().includes('bottom') && device.os === 'android'
  return (
    <PageInsets isSheet={route.params?.isSheet}>
      {/* The page's own header comes with its layout. */}
      {hasWayBack && <HeaderArrow headerArrowTestId="composer-header" />}
      <ScreenWidget
        testID={generateTestId({ id: 'screen', descriptiveId: name })}
        name={name}
        properties={layout && getScreenWidgetData(layout)?.properties}
        edgeToEdge={hasWayBack || (!isLoading && !isError)}
        loading={isLoading}
        error={isError}
        refetch={refetch}
        style={endsAboveButtons && { paddingBottom: bottom }}
      >
        {layout && <Layout layoutData={layout} />}
      </ScreenWidget>
      {layout && <RootOverlayLayout layoutData={layout} />}
      {isLoading && !isFront && (
        <Animated.View style={wayBackOverPage}>
          <HeaderArrow headerArrowTestId="composer-header" />
        </Animated.View>
      )}
    </PageInsets>
  )
}
