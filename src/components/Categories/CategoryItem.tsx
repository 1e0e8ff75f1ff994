/*
 * Draws one row of the category list: it looks up the icon for the category's kind and key,
 * colours it, and reports the id when pressed.
 */
import { createElement } from 'react'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { FontStyle } from '@/theme/typeScale'
import { SimpleListRow } from '../SimpleListRow/SimpleListRow'
import { Text } from '../Text/Text'
import { getCategoriesIcon } from './categoriesIcons'

type CategoryItemProps = {
  id: string
  icon?: string | null
  nodeType?: string | null
  text: string
  onPress?: (id: string) => void
}

/**
 * The tag receives the fixed words and the name separately, so the name is not part of the phrase
 * to translate.
 */
const opens = (category: string) => translateTemplate`Opens ${category} category`

export function CategoryItem({ id, icon, nodeType, text, onPress }: CategoryItemProps) {
  const interactive = useColour(Colours.INTERACTIVE)
  const Icon = getCategoriesIcon(icon, nodeType)
  // Kinds of category without an icon yield undefined here, and the row is then given no icon
  // element. Without onPress a press does nothing.
  return (
    <SimpleListRow
      listRowTestId="category-item"
      accessibilityHint={opens(text)}
      Icon={Icon && createElement(Icon, { svgTestID: 'category-item-icon', size: 28, color: interactive })}
      onPress={() => onPress?.(id)}
    >
      <Text textTestId="category-item-text" fontStyle={FontStyle.LARGE}>
        {text}
      </Text>
    </SimpleListRow>
  )
}
