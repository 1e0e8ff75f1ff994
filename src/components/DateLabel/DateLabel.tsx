import { dateUtils, type DateFormat } from '@/regional/dates'
import { Text, type TextProps } from '../Text/Text'

type DateLabelProps = Omit<TextProps, 'children'> & {
  /** An ISO text or milliseconds. */
  children?: string | number | null
  /** Shows the time that has passed instead of the date. */
  friendly?: boolean
  format?: DateFormat
}

function written(value: string | number, friendly: boolean, format: DateFormat | undefined) {
  const date = dateUtils.getDateFrom(value)
  return friendly ? dateUtils.getFriendlyStamp(date) : dateUtils.toLocaleString(date, format)
}

export const DateLabel = ({ children, friendly = false, format, ...text }: DateLabelProps) => (
  <Text {...text}>{written(children ?? '', friendly, format) || ' - '}</Text>
)
