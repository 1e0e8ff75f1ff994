import { partition } from '@/utils/arrays'
import type { Layout as LayoutData, WidgetNode } from './layout'
import { renderWidgets } from './RenderWidget'

type LayoutProps = { layoutData: LayoutData }

/** Finds the "screen" node, which frames the page. Its siblings are rendered on top of the page. */
export const getScreenWidgetData = ({ widgets }: LayoutData): WidgetNode | undefined =>
  widgets.find(({ name }) => name === 'screen')

/** Splits a layout into the node that frames the page and a layout of the nodes that are rendered on top of it. */
export function separateScreenFromRootWidgetsData(layout: LayoutData) {
  const [[screenWidgetData], widgets] = partition(layout.widgets, ({ name }) => name === 'screen')
  return { screenWidgetData, rootWidgetsData: { ...layout, widgets } }
}

/** Renders the content of a layout's "screen" node, or the whole layout if it has no such node. */
export function Layout({ layoutData }: LayoutProps) {
  const { name, widgets, resolveParamValues } = layoutData
  const screen = getScreenWidgetData(layoutData)
  const analyticsName = screen?.properties?.analyticsName
  const layoutName = typeof analyticsName === 'string' && analyticsName ? analyticsName : name
  return renderWidgets(screen ? screen.children : widgets, { layoutName, resolveParamValues })
}

export function RootOverlayLayout({ layoutData }: LayoutProps) {
  const { screenWidgetData, rootWidgetsData } = separateScreenFromRootWidgetsData(layoutData)
  // Without a "screen" node, the root nodes are the page itself and nothing is rendered on top.
  return screenWidgetData ? <Layout layoutData={rootWidgetsData} /> : null
}
