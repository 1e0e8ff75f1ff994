import type { Layout as LayoutData, WidgetNode } from './layout'
import { renderWidgets } from './RenderWidget'

type LayoutProps = { layoutData: LayoutData }

/** The node that frames the page; the nodes beside it lie over the page. */
export const getScreenWidgetData = ({ widgets }: LayoutData): WidgetNode | undefined =>
  widgets.find(({ name }) => name === 'screen')

/** What a layout shows in its frame; without one that is all of it. */
export function Layout({ layoutData }: LayoutProps) {
  const { name, widgets, resolveParamValues } = layoutData
  const screen = getScreenWidgetData(layoutData)
  const analyticsName = screen?.properties?.analyticsName
  const layoutName = typeof analyticsName === 'string' && analyticsName ? analyticsName : name
  return renderWidgets(screen ? screen.children : widgets, { layoutName, resolveParamValues })
}

export function RootOverlayLayout({ layoutData }: LayoutProps) {
  const { name, widgets, resolveParamValues } = layoutData
  if (!getScreenWidgetData(layoutData)) return null
  const overlays = widgets.filter((widget) => widget.name !== 'screen')
  return renderWidgets(overlays, { layoutName: name, resolveParamValues })
}
