/*
 * Fetches the legal texts in one query and renders the one that the route asks for. The route's
 * resourceType is used twice: to look up the title that serves as the analytics name, and to pick
 * the HTML out of the response. OverlayStatus stands between query and content, and its retry
 * calls refetch.
 */
import type { ScreenName } from '@/analytics/screenNames'
import { askAgainIfNull } from '@/backend/askAgainIfNull'
import {
  GetCmsResourcesDocument,
  useGetCmsResourcesQuery,
} from '@/backend/documents/GetCMSResources.generated'
import { Html } from '@/components/Html/Html'
import { OverlayStatus } from '@/components/Overlay/OverlayStatus'
import { Screen } from '@/components/Screen/Screen'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { getResourceMap, type ResourceType } from '@/navigation/service/resources'
import type { RouteParams } from '@/navigation/service/routeParams'
import { textPage } from '@/theme/pageColumn'
import { renderResourceContent } from './resourceContent'

type ResourceProps = { route: { params?: Partial<RouteParams['Resource']> } }

/** Shows a legal or information text. One query fetches all of them, so the next one is already cached. */
export function Resource({ route }: ResourceProps) {
  const type = route.params?.resourceType as ResourceType | undefined
  // A response whose cmsResources is null counts as failed and offers a retry. A null entry inside
  // it does not: the page then stays empty.
  const { data, loading, refetch } = useGetCmsResourcesQuery(askAgainIfNull(GetCmsResourcesDocument))
  const title = type && getResourceMap()[type]
  return (
    <Screen analyticsName={title ? (title as ScreenName) : null} screenTestId="resource" edgeToEdge>
      <OverlayStatus
        loading={loading}
        hasFailed={!data?.cmsResources}
        onRetry={refetch}
        errorTestId="resource-error"
        loaderTestId="resource-overlay-loader"
      >
        <ScrollView style={textPage} showsScrollIndicator removeClippedSubviews={false}>
          {data && <Html htmlTestId="resource-content" html={renderResourceContent(type, data)} />}
        </ScrollView>
      </OverlayStatus>
    </Screen>
  )
}
