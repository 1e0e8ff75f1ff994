import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { eventBus } from '@/events/eventBus'
import { useLocalisation } from '@/regional/locales'
import { fetchLayout } from './fetchLayout'
import { generateTestId } from './generateTestId'
import { useIdToken } from './idToken'
import { getScreenWidgetData, Layout, RootOverlayLayout } from './Layouts'
import { ScreenWidget } from './widgets/ScreenWidget/ScreenWidget'

/** What the navigator gives to a route's component. */
type ComposerScreenProps = {
  /** Its path may come from an outside link. */
  route: { params?: { path?: unknown } }
  navigation: { isFocused(): boolean }
}

function useFetchLayoutData(path: string) {
  const { isSettled, idToken } = useIdToken()
  const { siteId, languageCode } = useLocalisation().locales
  const query = useQuery({
    // With the region, so that a page of the one before is never shown.
    queryKey: ['composer layout', { path, idToken, siteId, languageCode }],
    queryFn: () => fetchLayout(path, idToken),
    enabled: isSettled,
  })
  return {
    layout: query.data,
    isLoading: !isSettled || query.isLoading,
    // Another try uncovers the page that was there before.
    isError: query.isError && !query.isFetching,
    refetch: () => void query.refetch(),
  }
}

/** A page that the content service lays out. */
export function ComposerScreen({ route, navigation }: ComposerScreenProps) {
  const path = String(route.params?.path ?? '')
  const { layout, isLoading, isError, refetch } = useFetchLayoutData(path)

  const refresh = useEffectEvent((then?: unknown) => {
    if (!navigation.isFocused()) return
    refetch()
    // Layouts may emit the topic too, with a record.
    if (typeof then === 'function') then()
  })
  const followRegion = useEffectEvent(refetch)
  useEffect(() => {
    const subscriptions = [
      eventBus.subscribe('refetchLayout', (then) => refresh(then)),
      eventBus.subscribe('refetchLayoutOnRegionChange', () => followRegion()),
    ]
    return () => subscriptions.forEach((subscription) => subscription.unsubscribe())
  }, [])

  const name = layout?.name ?? path
  return (
    <>
      <ScreenWidget
        testID={generateTestId({ id: 'screen', descriptiveId: name })}
        name={name}
        properties={layout && getScreenWidgetData(layout)?.properties}
        edgeToEdge={!isLoading && !isError}
        loading={isLoading}
        error={isError}
        refetch={refetch}
      >
        {layout && <Layout layoutData={layout} />}
      </ScreenWidget>
      {layout && <RootOverlayLayout layoutData={layout} />}
    </>
  )
}
