/*
 * Groups accordion items in a plain view and holds no open state itself, so opening one item
 * leaves the others as they are.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { AccordionItem } from './AccordionItem'

type AccordionProps = {
  accordionTestId?: string
  containerStyle?: StyleProp<ViewStyle>
  /** `Accordion.Item` elements; each opens and closes by itself. */
  children?: ReactNode
}

export const Accordion = ({ accordionTestId, containerStyle, children }: AccordionProps) => (
  <View testID={accordionTestId} style={containerStyle}>
    {children}
  </View>
)
// Lets callers write `Accordion.Item` with a single import.
Accordion.Item = AccordionItem
