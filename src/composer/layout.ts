/** What the layout service sends for a page: a tree of widgets, and the data that it found for them. */
export type Layout = {
  name: string
  widgets: WidgetNode[]
  resolveParamValues?: ResolvedValues
}

export type ResolvedValues = Record<string, { data: unknown }>

export type WidgetNode = {
  /** Identifies the widget, so that it keeps its state across a refetch. */
  uuid: string
  /** Has to match a key of the widget registry exactly. */
  name: string
  properties?: Record<string, unknown>
  children?: WidgetNode[]
  /** The texts, grouped by namespace and then by key. */
  translations?: Record<string, Record<string, string>>
  /** Says which of the layout's values the widget gets, keyed by the name that the widget uses for each. */
  resolveParamRefs?: Record<string, string>
}
