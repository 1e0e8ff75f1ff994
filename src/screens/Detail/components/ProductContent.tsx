/*
 * Draws one block of product content inside the page's side margins: the title as an accessible
 * header, then the picture, then the HTML text. A null, undefined or empty picture address leaves
 * the picture out, while the title and the Html component are rendered in any case.
 */
import { StyleSheet, View } from 'react-native'
import { Html } from '@/components/Html/Html'
import { Image } from '@/components/Image/Image'
import { Text } from '@/components/Text/Text'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

type ProductContentProps = { title: string; image?: string | null; text?: string | null }

/**
 * The picture's height follows from its width, so 320 wide gives 180 high, whatever the file's own
 * shape.
 */
const styles = StyleSheet.create({
  container: { marginHorizontal: SPACING_OUTSIDE },
  title: { marginBottom: Spacing.S },
  image: { width: '100%', aspectRatio: 16 / 9 },
})

/** A heading, a wide picture and a text. */
export const ProductContent = ({ title, image, text }: ProductContentProps) => (
  <View testID="product-content-container" style={styles.container}>
    <Text fontStyle={FontStyle.HEADING_THREE} accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {!!image && (
      <Image
        source={{ uri: image }}
        resizeMode="cover"
        accessibilityIgnoresInvertColors
        imageTestID="product-content-image"
        style={styles.image}
      />
    )}
    <Html html={text} htmlTestId="product-content-html" />
  </View>
)
