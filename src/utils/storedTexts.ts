/** A list of texts that was stored as JSON. What is no such list counts as an empty one. */
export function parseTexts(json: string | null): string[] {
  try {
    const list: unknown = JSON.parse(json ?? '[]')
    return Array.isArray(list) ? list.filter((item) => typeof item === 'string') : []
  } catch {
    return []
  }
}
