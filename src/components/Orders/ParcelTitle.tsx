/*
 * Renders the heading of one parcel, such as "Parcel 1 of 2".
 */
import { translateTemplate } from '@/regional/translation'
import { FontStyle } from '@/theme/typeScale'
import { Text, type TextProps } from '../Text/Text'

/** A parcel's position among the parcels of its order, counted from 1. */
export type ParcelPlace = { place: number; count: number }

const titleText = (place: number, count: number) => translateTemplate`Parcel ${place} of ${count}`

/**
 * The caller's props are spread first, so they cannot replace the font style or the header role.
 */
export const ParcelTitle = ({
  place,
  count,
  ...text
}: ParcelPlace & Pick<TextProps, 'textTestId' | 'style'>) => (
  <Text {...text} fontStyle={FontStyle.LARGE} accessibilityRole="header">
    {titleText(place, count)}
  </Text>
)
