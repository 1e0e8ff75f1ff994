import { isValidElement } from 'react'

const LONGEST = 600
const MAX_DEPTH = 5

const nameOf = (type: unknown) =>
  typeof type === 'string'
    ? type
    : ((type as { displayName?: string; name?: string } | null)?.name ?? 'Element')

function write(value: unknown, above: unknown[]): string {
  if (typeof value === 'string') return JSON.stringify(value)
  if (typeof value === 'function') return 'function'
  if (typeof value !== 'object' || value === null) return String(value)
  if (isValidElement(value)) return `<${nameOf(value.type)}>`
  if ('nativeEvent' in value) return 'event'
  if (above.length >= MAX_DEPTH || above.includes(value)) return '…'
  const inner = (item: unknown) => write(item, [...above, value])
  if (Array.isArray(value)) return `[${value.map(inner).join(', ')}]`
  const prototype: unknown = Object.getPrototypeOf(value)
  // Class instances such as DOM elements are not expanded, because they reference half of the app.
  if (prototype !== Object.prototype && prototype !== null) {
    return value instanceof Date || value instanceof Error ? String(value) : nameOf(value.constructor)
  }
  const entries = Object.entries(value).map(([key, item]) => `${key}: ${inner(item)}`)
  return entries.length ? `{ ${entries.join(', ')} }` : '{}'
}

/** Any value as a short text for people: also events, elements and cycles, which JSON refuses. */
export function written(value: unknown): string {
  try {
    const text = write(value, [])
    return text.length > LONGEST ? `${text.slice(0, LONGEST)}…` : text
  } catch (failure) {
    return String(failure)
  }
}
