/*
 * Writes a date as text and, in friendly form, keeps it up to date as time passes. React reads the
 * text as a snapshot and renders again only if it differs.
 */
import { useSyncExternalStore } from 'react'
import { onTimePassing } from '@/platform/onForeground'
import { dateUtils, type DateFormat } from '@/regional/dates'
import { Text, type TextProps } from '../Text/Text'

type DateLabelProps = Omit<TextProps, 'children'> & {
  /** An ISO text or milliseconds. */
  children?: string | number | null
  /** Shows the time that has passed instead of the date. */
  friendly?: boolean
  format?: DateFormat
}

/**
 * Both subscribe functions live outside the component, because React subscribes again whenever it
 * gets a new function.
 */
const onEachMinute = (run: () => void) => onTimePassing(run, 60_000)
const never = () => () => undefined

/**
 * `format` has no effect on the friendly form.
 */
function written(value: string | number, friendly: boolean, format: DateFormat | undefined) {
  const date = dateUtils.getDateFrom(value)
  return friendly ? dateUtils.getFriendlyStamp(date) : dateUtils.toLocaleString(date, format)
}

export function DateLabel({ children, friendly = false, format, ...text }: DateLabelProps) {
  const date = useSyncExternalStore(friendly ? onEachMinute : never, () =>
    written(children ?? '', friendly, format),
  )
  return <Text {...text}>{date || ' - '}</Text>
}
