import { processColor } from 'react-native'
import type { Knob } from './catalogue'
import { onStep, within } from './numberLimits'

/** Returns the text for the field of a knob that is edited as text. */
export const textOf = ({ kind, value }: Knob): string =>
  kind === 'object' ? (JSON.stringify(value, null, 2) ?? '') : String(value)

function parseJson(text: string): { value: unknown } | undefined {
  try {
    return { value: JSON.parse(text) as unknown }
  } catch {
    return undefined
  }
}

/** Parses the typed text. Returns undefined while it is not a valid value. */
export function valueOf(knob: Knob, text: string): { value: unknown } | undefined {
  if (knob.kind === 'object') return parseJson(text)
  if (knob.kind === 'color') return processColor(text) ? { value: text } : undefined
  if (knob.kind !== 'number') return { value: text }
  const value = Number(text.replace(',', '.')) // some phones' keyboards have no point
  if (!text.trim() || !Number.isFinite(value)) return undefined
  return { value: knob.limits.slider ? onStep(value, knob.limits) : within(value, knob.limits) }
}
