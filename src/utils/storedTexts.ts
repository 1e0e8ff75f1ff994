/** Parses a list of strings that was stored as JSON. Anything else counts as an empty list. */
export function parseTexts(json: string | null): string[] {
  try {
    const list: unknown = JSON.parse(json ?? '[]')
    return Array.isArray(list) ? list.filter((item) => typeof item === 'string') : []
  } catch {
    return []
  }
}
