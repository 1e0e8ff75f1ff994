/*
 * Draws the quiz's header from cached data alone: neither query here asks the backend, so the
 * title and the colour appear once something else has put the pages into the cache. The question
 * comes from the same shared config that the screen uses, so the heading changes along with it.
 */
import { View } from 'react-native'
import { useGetGuidedSellingQuery } from '@/backend/documents/GetGuidedSelling.generated'
import { HeaderClose } from '@/components/Header/HeaderClose'
import type { GuidedSellingConfig } from '@/guided-selling/guidedSelling'
import { useIsFocused } from '@/navigation/service/useIsFocused'
import { inert } from '@/platform/inert'
import { FontStyle } from '@/theme/typeScale'
import { pageOf, useConfig, useStart } from './question'
import { useThemeColour } from './useThemeColour'

/** Shows the question's heading, once the screen below has loaded it. */
export function GuidedSellingHeader({ route }: { route: { params?: GuidedSellingConfig } }) {
  const { config } = useConfig(route.params ?? {})
  const { start } = useStart(config.campaign, 'cache-only')
  // Until the page is in the cache, the title below is an empty string.
  const { data } = useGetGuidedSellingQuery({ variables: pageOf(config), fetchPolicy: 'cache-only' })
  const backgroundColor = useThemeColour(start)
  return (
    <View {...inert(!useIsFocused())}>
      <HeaderClose
        headerCloseTestId="resource-header"
        title={data?.guidedSelling?.title ?? ''}
        fontStyle={FontStyle.HEADING_THREE}
        containerStyles={{ backgroundColor }}
      />
    </View>
  )
}
