/*
 * Lays out an asset and a text in one row. The asset is wrapped once in a square, and `iconRight`
 * decides on which side of the text that same element is rendered.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { Text } from '../Text/Text'

type AssetTextProps = {
  asset: ReactNode
  text?: string | null
  /** Puts the asset at the row's end. */
  iconRight?: boolean
  /** The style of the square that holds the asset. */
  containerStyle?: StyleProp<ViewStyle>
  assetTextTestId?: string
}

/**
 * Scaled once, when the module loads, and used as both width and height of the square.
 */
export const ASSET_SIZE = normalizeSize(36)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  asset: {
    flexShrink: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: ASSET_SIZE,
    height: ASSET_SIZE,
    marginRight: Spacing.M,
    borderWidth: 1,
    borderRadius: BorderRadius.SMALL,
    borderColor: Colours.LIGHT_GREY,
    backgroundColor: Colours.WHITE,
  },
  atEnd: { flexGrow: 1, alignItems: 'flex-end', marginRight: 0 },
  text: { flexShrink: 1 },
})

/** A small picture or icon beside a text. */
export function AssetText({ asset, text, iconRight, containerStyle, assetTextTestId: id }: AssetTextProps) {
  // Later styles win. `atEnd` replaces the right margin with 0 and lets the square grow over the
  // free width, with its content at the right edge; `containerStyle` can override both.
  const square = <View style={[styles.asset, iconRight && styles.atEnd, containerStyle]}>{asset}</View>
  return (
    <View testID={id} style={styles.row}>
      {!iconRight && square}
      <Text textTestId={`${id}-text`} style={styles.text}>
        {text}
      </Text>
      {iconRight && square}
    </View>
  )
}
