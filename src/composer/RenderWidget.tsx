import { memo } from 'react'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { FollowsControl } from '@/components/Touchable/followsControl'
import { crashReports } from '@/platform/crashReports'
import { logWarn } from '@/utils/log'
import { generateTestId } from './generateTestId'
import { hasControl, isThin, standsApart } from './controlsInLayout'
import type { ResolvedValues, WidgetNode } from './layout'
import { widgetOf } from './registry'

type Surroundings = {
  /** Used in test ids and in the widgets' analytics events. */
  layoutName: string
  /** The resolved values of the whole layout. */
  resolveParamValues?: ResolvedValues
  /** Whether a control is close before the first of the widgets. */
  followsControl?: boolean
}
type RenderWidgetProps = Surroundings & { widgetData: WidgetNode }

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
  followsControl = false,
}: RenderWidgetProps) {
  const { name, properties, children, translations, resolveParamRefs } = widgetData
  const follows = followsControl && !standsApart(name)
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
      <FollowsControl value={follows}>
        <Widget
          meta={{ layoutName, widgetName: name }}
          testID={generateTestId({ id: name, descriptiveId: layoutName })}
          properties={properties}
          translations={translations}
          resolveParamValues={getResolveParamValues(resolveParamRefs, resolveParamValues)}
        >
          {renderWidgets(children, { layoutName, resolveParamValues, followsControl: follows })}
        </Widget>
      </FollowsControl>
    </ErrorBoundary>
  )
})

/** Returns an array, so that a widget can lay out each of its children separately. */
export function renderWidgets(widgetsData: WidgetNode[] | undefined, surroundings: Surroundings) {
  if (!widgetsData?.length) return undefined
  let { followsControl } = surroundings
  return widgetsData.map((widgetData) => {
    const widget = (
      <RenderWidget
        key={widgetData.uuid}
        widgetData={widgetData}
        {...surroundings}
        followsControl={followsControl}
      />
    )
    if (!isThin(widgetData)) followsControl = hasControl(widgetData)
    return widget
  })
}
