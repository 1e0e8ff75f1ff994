import { partition } from '@/utils/arrays'
import type { Layout as LayoutData, WidgetNode } from './layout'
import { renderWidgets } from './RenderWidget'

type LayoutProps = { layoutData: LayoutData }

/** The node that frames the page; the nodes beside it lie over the page. */
export const getScreenWidgetData = ({ widgets }: LayoutData): WidgetNode | undefined =>
  widgets.find(({ name }) => name === 'screen')

/** The node that frames the page, and a layout of the nodes that lie over it. */
export function separateScreenFromRootWidgetsData(layout: LayoutData) {
  const [[screenWidgetData], widgets] = partition(layout.widgets, ({ name }) => name === 'screen')
  return { screenWidgetData, rootWidgetsData: { ...layout, widgets } }
}

/** What a layout shows in its frame; without one that is all of it. */
export function Layout({ layoutData }: LayoutProps) {
  const { name, widgets, resolveParamValues } = layoutData
  const screen = getScreenWidgetData(layoutData)
  const analyticsName = screen?.properties?.analyticsName
  const layoutName = typeof analyticsName === 'string' && analyticsName ? analyticsName : name
  return renderWidgets(screen ? screen.children : widgets, { layoutName, resolveParamValues })
}

export function RootOverlayLayout({ layoutData }: LayoutProps) {
  const { screenWidgetData, rootWidgetsData } = separateScreenFromRootWidgetsData(layoutData)
  // Without a frame the nodes are the page itself.
  return screenWidgetData ? <Layout layoutData={rootWidgetsData} /> : null
}
