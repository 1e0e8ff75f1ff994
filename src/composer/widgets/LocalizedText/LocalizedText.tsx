import { useTranslation } from '@/regional/useTranslation'
import { TextWidget, type TextWidgetProps } from '../Text/TextWidget'

type LocalizedTextProps = TextWidgetProps & {
  /** The values that replace each "%s" in the text. */
  interpolations?: (string | number)[]
}

/** A text in the language of the app. Its English template is the key. */
export function LocalizedText({ properties, interpolations = [], ...rest }: LocalizedTextProps) {
  const { t7e } = useTranslation()
  const text = properties?.text
  return <TextWidget {...rest} properties={{ ...properties, text: text && t7e([text], ...interpolations) }} />
}
