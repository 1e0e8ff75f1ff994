/*
 * Turns the variant groups of the shown SKU into one scrolling row of buttons per group. The
 * groups come from the cache through useProductPart, so the container stays empty until that part
 * is complete there. A press changes nothing here: it is reported to the parent and then to
 * analytics. The parent's answer comes back as awaitedSkuId while the choice loads, and as skuId
 * once it is shown.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { trackSelectVariant } from '@/analytics/tracking/browse'
import { HorizontalScrollList } from '@/components/HorizontalScrollList/HorizontalScrollList'
import { OptionButton } from '@/components/OptionButton/OptionButton'
import { Text } from '@/components/Text/Text'
import { getVariantDisplayName } from '@/products/products'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import { useProductPart } from '../useProductPart'
import { ProductVariantsFragmentDocument, type ProductVariantsFragment } from '../productParts.generated'
import { Tag } from './Tag'

/**
 * The query allows null for the list, for its entries and for the values inside them. Group and
 * Value strip those nulls, so the code below has to drop the null entries before it uses either
 * type.
 */
type Group = NonNullable<NonNullable<ProductVariantsFragment['variants']>[number]>
type Value = NonNullable<NonNullable<Group['values']>[number]>

type ProductVariantsProps = {
  /** The SKU of the variant that is shown. */
  skuId?: string | null
  /** The SKU of a variant that was chosen and is still loading. */
  awaitedSkuId?: string | null
  onClickVariant(skuId: string, productId: string): void
}

/**
 * The awaited style only fades the text. The text keeps its size, so the chip stays as wide as
 * before under the spinner.
 */
const styles = StyleSheet.create({
  group: { marginBottom: Spacing.S },
  title: { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.XS },
  chip: { flexDirection: 'row', alignItems: 'center' },
  mark: { marginLeft: Spacing.S },
  awaited: { opacity: 0.3 },
})
/**
 * Colours that depend on dark mode are kept apart from the fixed styles, because useStyles has to
 * resolve them during rendering.
 */
const sheet = createStyles({
  value: { color: Colours.INTERACTIVE },
  active: { color: { light: Colours.BLACK, dark: Colours.LIGHT } },
})

const groupLabel = (name: string) => translateTemplate`Product variants by ${name}`
const groupHint = (name: string) => translateTemplate`List of product variants by ${name}`

/**
 * The two flags belong to different chips while a choice loads. If "small" is shown and "large"
 * was pressed, "small" keeps the active colour and "large" is faded under a spinner until the
 * parent passes its SKU as the shown one.
 */
function Chip({ value, isActive, isAwaited }: { value: Value; isActive: boolean; isAwaited: boolean }) {
  const colours = useStyles(sheet)
  // ActivityIndicator takes its colour as a prop and not from a style, so it is resolved
  // separately.
  const colour = useColour(Colours.INTERACTIVE)
  return (
    <View style={styles.chip}>
      <Text
        fontStyle={FontStyle.SMALL}
        textTestId={`product-variants-value-value${isActive ? '-active' : ''}`}
        style={[isActive ? colours.active : colours.value, isAwaited && styles.awaited]}
      >
        {value.value}
      </Text>
      {value.isPromotion && (
        <View testID="promotion-tag" style={styles.mark}>
          <Tag size={16} strokeWidth={0} />
        </View>
      )}
      {/* The spinner covers the text: beside it, it would make the other chips shift. */}
      {isAwaited && <ActivityIndicator size="small" color={colour} style={StyleSheet.absoluteFill} />}
    </View>
  )
}

/** Lets the shopper choose among the product's sizes, flavours and so on. */
export function ProductVariants({ skuId, awaitedSkuId, onClickVariant }: ProductVariantsProps) {
  // The fallback object lets the destructuring work while the part is incomplete; id and variants
  // are then both undefined.
  const { id, variants } = useProductPart(ProductVariantsFragmentDocument, skuId) ?? {}
  // The group is needed only for analytics. The parent gets the ids of both SKU and product,
  // because useProduct asks for a variant by the pair.
  const choose = (group: Group, { value, sku, productId }: Value) => {
    onClickVariant(sku?.id ?? '', productId ?? '')
    trackSelectVariant(group.name ?? '', value ?? '', sku?.id ?? '')
  }
  return (
    <View testID="product-variants-container">
      {variants?.map((group, index) => {
        // Returning null here, instead of filtering first, keeps the index in step with the
        // original list: in a list of null and one group, that group has the key 1.
        if (!group) return null
        // A group without a name gets no title, but its values can still be chosen.
        const name = group.name && getVariantDisplayName(group.name)
        // Values whose SKU is missing, unpublished or inactive are not offered. Dropping those
        // without a SKU also matters for the spinner: their undefined id would equal an undefined
        // awaitedSkuId. The position for opensAt counts this filtered list, so with "small"
        // inactive and "large" shown out of small, medium and large, it is 1. It is -1 if the
        // shown SKU is not among them.
        const available = present(group.values).filter(({ sku }) => sku?.isPublished && sku.isActive)
        return (
          <View key={index} testID="product-variants-group-container" style={styles.group}>
            {!!name && (
              <Text
                textTestId="product-variants-title"
                fontStyle={FontStyle.HEADING_FOUR}
                accessibilityRole="header"
                accessibilityLabel={groupLabel(name)}
                accessibilityHint={groupHint(name)}
                style={styles.title}
              >
                {name}
              </Text>
            )}
            <HorizontalScrollList
              spacing={Spacing.S}
              opensAt={available.findIndex((value) => value.sku?.id === id)}
            >
              {available.map((value, place) => (
                <OptionButton
                  key={value.id ?? place}
                  optionButtonTestId="product-variants-value"
                  active={value.sku?.id === id}
                  onPress={() => choose(group, value)}
                >
                  <Chip
                    value={value}
                    isActive={value.sku?.id === id}
                    isAwaited={value.sku?.id === awaitedSkuId}
                  />
                </OptionButton>
              ))}
            </HorizontalScrollList>
          </View>
        )
      })}
    </View>
  )
}
