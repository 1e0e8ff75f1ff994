import { fetchText, type JsxAST } from 'react-native-svg'
import { readSvg } from './readSvg'

/** Null for a document that cannot be fetched or read. */
export async function fetchSvg(uri: string): Promise<JsxAST | null> {
  try {
    const xml = await fetchText(uri)
    if (!xml) return null
    // The reader of style rules weighs more than all icons together, and few documents have any.
    const { inlineStyles } = xml.includes('<style') ? await import('react-native-svg/css') : {}
    return readSvg(xml, inlineStyles)
  } catch {
    return null
  }
}
