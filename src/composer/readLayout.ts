import { logWarn } from '@/utils/log'
import type { Layout, ResolvedValues, WidgetNode } from './layout'

/** Limits the nesting. Pages need about ten levels, and hundreds of nested views crash the app on phones. */
const MAX_DEPTH = 40

type Fields = Record<string, unknown>
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
const recordOf = <T extends object = Fields>(value: unknown) => (isRecord(value) ? (value as T) : undefined)
const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

/**
 * Copies what a widget reads, at any depth. Null fields are left out, because widgets have defaults only for missing
 * ones. Each `accessibility` object keeps only its strings: Android crashes on a label, hint or test id of another
 * type.
 */
function readFields(value: unknown, name?: string): unknown {
  if (Array.isArray(value)) return value.map((item) => readFields(item))
  if (!isRecord(value)) return value
  const fields = Object.entries(value)
  return Object.fromEntries(
    name === 'accessibility'
      ? fields.filter(([, field]) => typeof field === 'string')
      : fields
          // A page whose analytics name is null is not tracked, while one without that name has a default.
          .filter(([key, field]) => field !== null || key === 'analyticsName')
          .map(([key, field]) => [key, readFields(field, key)]),
  )
}

function readNodes(value: unknown, depth = 0): WidgetNode[] {
  if (!Array.isArray(value)) return []
  if (depth > MAX_DEPTH) {
    logWarn({ scope: 'ComposerRendering', message: 'What is nested too deeply in a layout is left out' })
    return []
  }
  const known = new Set<string>()
  return value.filter(isRecord).map((node, i) => {
    const own = textOf(node.uuid)
    // Siblings with the same uuid would share a React key and replace each other.
    const uuid = own && !known.has(own) ? own : `${own}#${i}`
    known.add(uuid)
    return {
      uuid,
      name: textOf(node.name),
      properties: recordOf(readFields(node.properties)),
      children: readNodes(node.children, depth + 1),
      translations: recordOf<NonNullable<WidgetNode['translations']>>(readFields(node.translations)),
      resolveParamRefs: recordOf<Record<string, string>>(node.resolveParamRefs),
    }
  })
}

/**
 * Turns whatever the service sent into a layout that is safe to render. Returns undefined if it is no layout at all.
 */
export function readLayout(value: unknown): Layout | undefined {
  if (!isRecord(value)) return undefined
  const widgets = readNodes(value.widgets)
  // A page's header is one of its widgets, so a page without widgets would be blank and have no back button.
  if (!widgets.some(({ name }) => name)) return undefined
  return {
    name: textOf(value.name),
    widgets,
    resolveParamValues: recordOf<ResolvedValues>(readFields(value.resolveParamValues)),
  }
}
