import { useQuery, useQueryClient } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState, type PropsWithChildren } from 'react'
import Animated from 'react-native-reanimated'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderArrow } from '@/components/Header/HeaderArrow'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { useTopic } from '@/events/useTopic'
import { useOpenEdges } from '@/navigation/service/useOpenEdges'
import { device } from '@/platform/device'
import { useLocalisation } from '@/regional/locales'
import { translateTemplate } from '@/regional/translation'
import { isOutdated, useFreshnessCheck } from '@/utils/freshness'
import { fetchLayout, layoutKey } from './fetchLayout'
import { generateTestId } from './generateTestId'
import { onTokenRenewed, useLayoutShopper } from './idToken'
import { getScreenWidgetData, Layout, RootOverlayLayout } from './Layouts'
import { ScreenWidget } from './widgets/ScreenWidget/ScreenWidget'

export type ComposerPageOptions = {
  /** Keeps the first layout for as long as the page is open: a new one could restart a payment halfway. */
  keepsLayout?: boolean
  /** The page is the first of a tab or of the app, so it has no back button. */
  isFront?: boolean
  /** The page opens as a sheet, which starts below the status bar. On Android a sheet still fills the screen. */
  isSheet?: boolean
}

/** The back arrow fades in only when loading takes long, or it would flash up before the page's own header. */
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

/** The props that the navigator passes to a route's component. */
type ComposerScreenProps = {
  /** The path may come from an external link, so it can be anything. */
  route: { params?: ComposerPageOptions & { path?: unknown } }
  navigation: { isFocused(): boolean }
}

function useFetchLayoutData(path: string) {
  const { isSettled, shopper } = useLayoutShopper()
  const { siteId, languageCode } = useLocalisation().locales
  const queries = useQueryClient()
  // The key includes the region, so that a page cached for the previous region is never shown.
  const queryKey = [...layoutKey(path), { shopper, siteId, languageCode }]
  const { data, dataUpdatedAt, isPending, isError, refetch } = useQuery({
    queryKey,
    queryFn: () => fetchLayout(path, shopper !== undefined, Boolean(queries.getQueryData(queryKey))),
    enabled: isSettled,
  })

  const startAgain = useEffectEvent(() => void queries.cancelQueries({ queryKey }).then(() => refetch()))
  useEffect(() => onTokenRenewed(() => startAgain()), [])

  return {
    layout: data,
    isLoading: isPending,
    /** A failed refetch keeps the layout that is already shown. */
    isError: isError && !data,
    fetchedAt: dataUpdatedAt,
    refetch,
  }
}

/** The safe-area library reports the whole window's insets, which would pad a sheet's header a second time. */
function PageInsets({ isSheet, children }: PropsWithChildren<Pick<ComposerPageOptions, 'isSheet'>>) {
  const insets = useSafeAreaInsets()
  const own = isSheet && device.os === 'ios' ? { ...insets, top: 0 } : insets
  return <SafeAreaInsetsContext value={own}>{children}</SafeAreaInsetsContext>
}

/** A page that the content service lays out. */
export function ComposerScreen({ route, navigation }: ComposerScreenProps) {
  const path = String(route.params?.path ?? '')
  const { layout: latest, fetchedAt, isLoading, isError, refetch } = useFetchLayoutData(path)
  // A widget is remounted when its node has a different id in the next layout.
  const [first, setFirst] = useState(latest)
  if (!first && latest) setFirst(latest)
  const layout = (route.params?.keepsLayout && first) || latest
  const { notify } = useInAppNotification()
  // A page that failed to load is fetched again when the shopper returns to it: the network may be back.
  useFreshnessCheck(() => {
    if (isError || isOutdated(fetchedAt)) void refetch({ cancelRefetch: false })
  })

  /** For a refresh that the shopper has asked for. Nobody needs to hear that any other has failed. */
  const refresh = async () => {
    const { isRefetchError, isFetching } = await refetch()
    if (isRefetchError && !isFetching && navigation.isFocused())
      notify({ message: translateTemplate`This page could not be refreshed`, variant: 'error' })
  }
  useTopic('refetchLayout', (then?: unknown) => {
    if (!navigation.isFocused()) return
    void refresh()
    // Layouts may emit this topic too, and their payload is an object, not a callback.
    if (typeof then === 'function') then()
  })
  useTopic('refetchLayoutOnRegionChange', () => void refresh())
  useTopic('shopperChanged', () => void refetch())

  const name = layout?.name ?? path
  const isFront = route.params?.isFront
  const hasWayBack = isError && !isFront
  const { bottom } = useSafeAreaInsets()
  // Pages reach the bottom edge, where Android's navigation buttons would cover the last item.
  const endsAboveButtons = useOpenEdges().includes('bottom') && device.os === 'android'
  return (
    <PageInsets isSheet={route.params?.isSheet}>
      {/* The page's own header is part of the layout, so it is missing until that has loaded. */}
      {hasWayBack && <HeaderArrow headerArrowTestId="composer-header" />}
      <ScreenWidget
        testID={generateTestId({ id: 'screen', descriptiveId: name })}
        name={name}
        properties={layout && getScreenWidgetData(layout)?.properties}
        edgeToEdge={hasWayBack || (!isLoading && !isError)}
        loading={isLoading}
        error={isError}
        refetch={() => void refetch()}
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
