/*
 * Draws a row of the alphabet list: a pressable `SimpleListRow` without an end icon, holding one
 * line of text. Longer text is cut off, since the list computes its positions from fixed row
 * heights and a second line would need more room.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { SimpleListRow } from '../SimpleListRow/SimpleListRow'
import { Text } from '../Text/Text'

type AlphabetListSectionItemProps = {
  text: string
  testId: string
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

const opens = (text: string) => translateTemplate`Opens ${text} category`

/**
 * `testId` tells the rows apart, whereas the text's test ID is the same in each of them.
 */
export const AlphabetListSectionItem = ({ text, testId, onPress, style }: AlphabetListSectionItemProps) => (
  <SimpleListRow
    listRowTestId={testId}
    accessibilityHint={opens(text)}
    hideIconEnd
    onPress={onPress}
    style={[{ paddingHorizontal: SPACING_OUTSIDE }, style]}
  >
    <Text textTestId="brands-directory-item-text" fontStyle={FontStyle.HEADING_FOUR} numberOfLines={1}>
      {text}
    </Text>
  </SimpleListRow>
)
