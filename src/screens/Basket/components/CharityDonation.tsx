/*
 * Fetches the donation offered for the current basket and shows it as a card with pictures, texts
 * and a button. Pressing the button tells the parent the SKU first, then adds one unit to the
 * basket, and shows an error notification if the answer says that the product wasn't added. The
 * status of that request feeds the button. Nothing is rendered until there is both a basket id and
 * a donation in the query's data.
 */
import { StyleSheet, View } from 'react-native'
import { buildAddToBasketMessage, outcomeOf, wasAdded } from '@/basket/addingRules'
import { useBasketState } from '@/basket/basketState'
import { useAddToBasket } from '@/basket/useAddToBasket'
import { Image } from '@/components/Image/Image'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { Text } from '@/components/Text/Text'
import { usePageWidth } from '@/platform/size'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { present } from '@/utils/present'
import { useGetCharityDonationDataQueryQuery } from './charityDonation.generated'

type CharityDonationProps = {
  /** Called just before the donation is added. */
  onPress?(skuId: string): void
}

const sheet = createStyles({
  card: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacing.M },
  pictures: { gap: Spacing.S },
  text: { flex: 1, gap: Spacing.XS },
  description: { color: { light: Colours.MEDIUM_GREY, dark: Colours.LIGHT_GREY } },
  button: { alignSelf: 'flex-start', marginTop: Spacing.S, paddingHorizontal: Spacing.ML },
})
const picture = StyleSheet.create({ place: { height: 50 } })

/** Offers to add a donation to the order. */
export function CharityDonation({ onPress }: CharityDonationProps) {
  const { basketId } = useBasketState()
  // The request is skipped while there is no basket id, so the fallback in the variables is never
  // sent.
  const { data } = useGetCharityDonationDataQueryQuery({
    variables: { basketId: basketId ?? '' },
    skip: !basketId,
  })
  const { addToBasket, addToBasketStatus } = useAddToBasket()
  const { notify } = useInAppNotification()
  const styles = useStyles(sheet)
  // A sixth of the page: on a page 390 wide each picture is 65 wide. The height stays at 50, and
  // "contain" fits the image into that box without cropping.
  const width = usePageWidth() / 6
  // The data counts only while there is a basket id, so the card can't offer a donation without a
  // basket to put it in.
  const donation = basketId ? data?.nativeBasket?.charityDonation : undefined
  // The hooks all stand above this return, because React needs the same hooks in the same order on
  // each render.
  if (!donation) return null
  const { skuId, title, subtitle, description } = donation
  // An image without a src is dropped, as src is both its address and its key in the list. If none
  // is left, the picture column disappears and the text takes the full width.
  const images = present(donation.images).filter(({ src }) => src)

  const donate = async () => {
    if (!skuId) return
    // Runs before the request, so that the parent already knows the id when the new line arrives.
    // It has therefore also run for an add that fails later.
    onPress?.(skuId)
    const answer = await addToBasket([{ skuId, quantity: 1 }])
    if (answer && !wasAdded(answer, skuId))
      notify({ message: buildAddToBasketMessage(outcomeOf(answer, skuId)), variant: 'error' })
  }

  return (
    <View testID="charity-donation-container" style={styles.card}>
      {images.length > 0 && (
        <View testID="charity-donation-image-container" style={styles.pictures}>
          {images.map(({ src, alt }) => (
            <Image
              key={src}
              source={{ uri: src ?? '' }}
              resizeMode="contain"
              imageTestID="charity-donation-charity-image"
              accessibilityLabel={alt ?? ''}
              accessibilityHint={alt ?? ''}
              style={[picture.place, { width }]}
            />
          ))}
        </View>
      )}
      <View style={styles.text}>
        {!!title && (
          <Text fontStyle={FontStyle.HEADING_SIX} textTestId="charity-donation-title">
            {title}
          </Text>
        )}
        {!!subtitle && (
          <Text fontStyle={FontStyle.SMALL} textTestId="charity-donation-subtitle">
            {subtitle}
          </Text>
        )}
        {!!description && (
          <Text
            fontStyle={FontStyle.EXTRA_SMALL}
            textTestId="charity-donation-description"
            style={styles.description}
          >
            {description}
          </Text>
        )}
        <RequestButton
          type="primary"
          size="small"
          buttonText={translateTemplate`Donate`}
          requestButtonTestId="charity-donation-donate-button"
          accessibilityLabel={translateTemplate`Button to add a donation to your basket`}
          accessibilityHint={translateTemplate`Tap to add a donation to your basket`}
          status={addToBasketStatus}
          onPress={donate}
          style={styles.button}
        />
      </View>
    </View>
  )
}
