import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { pressOf, type PressProperties } from '@/composer/pressOf'
import { presets } from '@/composer/style/presets'
import { Card, type CardProperties } from '../Card/Card'

type CardLinkProps = PropsWithChildren<{
  properties?: CardProperties & Omit<PressProperties, 'action'>
  /** The words on the card. Screen readers read them after a label that leaves them out. */
  words?: string
  /** Called before the link opens. */
  onPress?: () => void
  cardStyle?: StyleProp<ViewStyle>
  /** Positions the card inside the pressable area. */
  containerStyle?: StyleProp<ViewStyle>
}>

/** A card that opens a link. */
export function CardLink({ properties, words, onPress, cardStyle, containerStyle, children }: CardLinkProps) {
  const { accessibility, analytics, link, ...card } = properties ?? {}
  return (
    <Touchable
      {...pressOf({ accessibility, analytics, link })}
      accessibilityRole="link"
      words={words}
      onPress={onPress}
      containerStyle={presets.grow}
      style={presets.grow}
    >
      <Card properties={card} style={cardStyle} containerStyle={containerStyle}>
        {children}
      </Card>
    </Touchable>
  )
}
