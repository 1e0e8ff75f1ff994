import { memo, use } from 'react'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { FollowsControl } from '@/components/Touchable/followsControl'
import { crashReports } from '@/platform/crashReports'
import { logWarn } from '@/utils/log'
import { generateTestId } from './generateTestId'
import type { ResolvedValues, WidgetNode } from './layout'
import { widgetOf } from './registry'

type Surroundings = {
  /** Used in test ids and in the widgets' analytics events. */
  layoutName: string
  /** The resolved values of the whole layout. */
  resolveParamValues?: ResolvedValues
}
type RenderWidgetProps = Surroundings & { widgetData: WidgetNode; isFirst: boolean }

const unknown = new Set<string>()

/** Warns once for each widget name and layout, because a widget may be rendered many times. */
function warnOfUnknown(widgetName: string, layoutName: string) {
  const key = `${layoutName}/${widgetName}`
  if (unknown.has(key)) return
  unknown.add(key)
  logWarn({
    scope: 'ComposerRendering',
    message: 'Can not find Widget Component for specified widget name',
    meta: { layoutName, widgetName },
  })
}

/** Picks the layout's values that a node refers to, keyed by the node's own names for them. */
export const getResolveParamValues = (
  refs: WidgetNode['resolveParamRefs'],
  values: ResolvedValues = {},
): ResolvedValues | undefined =>
  refs &&
  Object.fromEntries(
    Object.entries(refs).flatMap(([key, resolver]) => {
      const value = Object.hasOwn(values, resolver) ? values[resolver] : undefined
      return value ? [[key, value]] : []
    }),
  )

// Memoised, because most nodes keep their identity when a page is fetched again.
const RenderWidget = memo(function RenderWidget({
  widgetData,
  layoutName,
  resolveParamValues,
  isFirst,
}: RenderWidgetProps) {
  const { name, properties, children, translations, resolveParamRefs } = widgetData
  // Any widget may hold controls, so each counts as a control for those after it.
  const followsControl = use(FollowsControl) || !isFirst
  const Widget = widgetOf(name)
  if (!Widget) {
    warnOfUnknown(name, layoutName)
    return null
  }
  // The values may hold the shopper's personal data, so they stay out of crash reports.
  crashReports.leaveCrumb('widget', 'Render widget component with resolve params', {
    widgetName: name,
    resolveParamRefs,
  })
  return (
    <ErrorBoundary>
      <FollowsControl value={followsControl}>
        <Widget
          meta={{ layoutName, widgetName: name }}
          testID={generateTestId({ id: name, descriptiveId: layoutName })}
          properties={properties}
          translations={translations}
          resolveParamValues={getResolveParamValues(resolveParamRefs, resolveParamValues)}
        >
          {renderWidgets(children, { layoutName, resolveParamValues })}
        </Widget>
      </FollowsControl>
    </ErrorBoundary>
  )
})

/** Returns an array, so that a widget can lay out each of its children separately. */
export function renderWidgets(widgetsData: WidgetNode[] | undefined, surroundings: Surroundings) {
  if (!widgetsData?.length) return undefined
  return widgetsData.map((widgetData, index) => (
    <RenderWidget key={widgetData.uuid} widgetData={widgetData} {...surroundings} isFirst={index === 0} />
  ))
}
