import { fetchText, type JsxAST } from 'react-native-svg'
import { readSvg } from './readSvg'

/** Fetches and parses an SVG document. Returns null if it cannot be fetched or read. */
export async function fetchSvg(uri: string): Promise<JsxAST | null> {
  try {
    const xml = await fetchText(uri)
    if (!xml) return null
    // The CSS parser loads on demand: it is larger than all icons together, and few documents have style rules.
    const { inlineStyles } = xml.includes('<style') ? await import('react-native-svg/css') : {}
    return readSvg(xml, inlineStyles)
  } catch {
    return null
  }
}
