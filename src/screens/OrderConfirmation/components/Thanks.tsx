/*
 * Renders a centred text of limited width, whose defaults give way to the caller's props and
 * style.
 */
import { Text, type TextProps } from '@/components/Text/Text'
import { normalizeSize } from '@/theme/normalizeSize'

const style = { maxWidth: normalizeSize(290), textAlign: 'center' } as const

/** A paragraph under the title. */
export const Thanks = (props: TextProps) => (
  <Text display="dark" isReadWhole {...props} style={[style, props.style]} />
)
