import { memo } from 'react'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { crashReports } from '@/platform/crashReports'
import { logWarn } from '@/utils/log'
import { generateTestId } from './generateTestId'
import type { ResolvedValues, WidgetNode } from './layout'
import { widgetOf } from './registry'

type Surroundings = {
  /** In test ids and in what widgets report. */
  layoutName: string
  /** Of the whole layout. */
  resolveParamValues?: ResolvedValues
}
type RenderWidgetProps = Surroundings & { widgetData: WidgetNode }

const unknown = new Set<string>()

/** Once for each name and layout: a widget may be drawn many times. */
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

/** Of the layout's values those that the node names, under its own names for them. */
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

// When a page is fetched again, most of its nodes are the same objects as before.
const RenderWidget = memo(function RenderWidget({
  widgetData,
  layoutName,
  resolveParamValues,
}: RenderWidgetProps) {
  const { name, properties, children, translations, resolveParamRefs } = widgetData
  const Widget = widgetOf(name)
  if (!Widget) {
    warnOfUnknown(name, layoutName)
    return null
  }
  // What the values hold is the shopper's and has no business in a report.
  crashReports.leaveCrumb('widget', 'Render widget component with resolve params', {
    widgetName: name,
    resolveParamRefs,
  })
  return (
    <ErrorBoundary>
      <Widget
        meta={{ layoutName, widgetName: name }}
        testID={generateTestId({ id: name, descriptiveId: layoutName })}
        properties={properties}
        translations={translations}
        resolveParamValues={getResolveParamValues(resolveParamRefs, resolveParamValues)}
      >
        {renderWidgets(children, { layoutName, resolveParamValues })}
      </Widget>
    </ErrorBoundary>
  )
})

/** A list, so that a widget can lay out each of its children by itself. */
export const renderWidgets = (widgetsData: WidgetNode[] | undefined, surroundings: Surroundings) =>
  widgetsData?.length
    ? widgetsData.map((widgetData) => (
        <RenderWidget key={widgetData.uuid} widgetData={widgetData} {...surroundings} />
      ))
    : undefined
