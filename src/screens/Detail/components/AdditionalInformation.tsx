/*
 * Renders a product's named texts as a list of title and HTML pairs. The component gives a SKU id
 * and a fragment document to `useProductPart` and maps over the `information` that comes back, so
 * the caller hands over the id and not the texts. As long as there is no result, the outer view is
 * rendered without entries.
 */
import { StyleSheet, View } from 'react-native'
import { Html } from '@/components/Html/Html'
import { Text } from '@/components/Text/Text'
import { hint } from '@/platform/hint'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useProductPart } from '../useProductPart'
import { AdditionalInformationFragmentDocument } from '../productParts.generated'

const styles = StyleSheet.create({ item: { marginBottom: Spacing.S } })

/**
 * Spoken in place of the visible title, so "Storage" is announced as "Storage product additional
 * information" in English.
 */
const titleLabel = (name: string) => translateTemplate`${name} product additional information`

/** Lists ingredients, storage advice and the like. Entries without a name or a text are left out. */
export function AdditionalInformation({ skuId }: { skuId?: string | null }) {
  // A missing part leaves this undefined, and the map below is then skipped. Entries are filtered
  // inside the map, so the index that stands in for a missing id also counts the entries left out.
  const information = useProductPart(AdditionalInformationFragmentDocument, skuId)?.information
  return (
    <View testID="additional-information">
      {information?.map(
        (item, index) =>
          !!item?.name &&
          !!item.description && (
            <View
              key={item.id ?? index}
              testID="additional-information-item"
              accessibilityLabel={translateTemplate`Product additional information section`}
              {...hint(translateTemplate`Shows additional information for the product`)}
              style={styles.item}
            >
              <Text
                textTestId="additional-information-title"
                fontStyle={FontStyle.MEDIUM}
                accessibilityLabel={titleLabel(item.name)}
                accessibilityHint={translateTemplate`Specific item of product additional information`}
              >
                {item.name}
              </Text>
              <Html html={item.description} htmlTestId="additional-information-html-container" />
            </View>
          ),
      )}
    </View>
  )
}
