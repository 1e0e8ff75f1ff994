import { useRef, useState } from 'react'
import { ScrollView } from 'react-native'
import { graphqlClient } from '@/backend/graphqlClient'
import { getIDForCheckoutData } from '@/checkout/checkoutRules'
import { setCachedCollectionItems } from '@/checkout/collection'
import { useAddCollectionOptionToCheckout } from '@/checkout/useCheckoutMutations'
import { ActionSheetScreen } from '@/components/ActionSheetScreen/ActionSheetScreen'
import { RequestButton } from '@/components/RequestButton/RequestButton'
import { AsyncStatus } from '@/components/RequestButton/useAsyncStatus'
import { createWaypoints, ScrollViewContext } from '@/components/ScrollView/waypoints'
import { Text } from '@/components/Text/Text'
import type { FormHandle } from '@/forms/formHandle'
import { useTellIfLeft } from '@/hooks/useTellIfLeft'
import { translateTemplate } from '@/regional/translation'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useAuthentication } from '@/utils/authentication'
import { BackgroundObscurity } from '../BackgroundObscurity/BackgroundObscurity'
import { CollectionDetailsFragmentDocument } from './CollectionDetails.generated'
import { CollectionForm, CollectionFormFields, type CollectionFormValues } from './CollectionForm'

type DispatchMethodCollectionProps = {
  checkoutId: string
  /** Called once everything is saved. */
  onComplete?: () => void
}

const title = { paddingHorizontal: SPACING_OUTSIDE, paddingVertical: Spacing.M }

/** Returns the collector saved so far. An order for home delivery has none. */
function readCollector(checkoutId: string) {
  const id = getIDForCheckoutData(checkoutId)
  const location = graphqlClient.readFragment({ id, fragment: CollectionDetailsFragmentDocument })?.location
  return location && 'contact' in location ? location.contact : undefined
}

/** The step of the checkout in which the shopper says who collects the order, and where. */
export function DispatchMethodCollection({ checkoutId, onComplete }: DispatchMethodCollectionProps) {
  const { user } = useAuthentication()
  const { addCollectionOptionToCheckout, addCollectionOptionToCheckoutStatus } =
    useAddCollectionOptionToCheckout()
  const [initialValues] = useState(() => {
    const collector = readCollector(checkoutId)
    return {
      firstName: collector?.firstName || user?.firstName || '',
      lastName: collector?.lastName || user?.lastName || '',
      phoneNumber: collector?.phoneNumber || '',
      option: '',
    }
  })
  const form = useRef<FormHandle<CollectionFormValues>>(null)
  const [{ scrollViewRef, register, scrollTo }] = useState(createWaypoints)

  const tellIfLeft = useTellIfLeft()
  const save = async ({ option, ...contact }: CollectionFormValues) => {
    await addCollectionOptionToCheckout(checkoutId, option, contact)
    setCachedCollectionItems(null, null, null)
    onComplete?.()
  }
  const confirm = async () => {
    const errors = (await form.current?.validate()) ?? {}
    // The first invalid field and its message may have been scrolled out of view.
    const firstWrong = Object.values(CollectionFormFields).find((name) => errors[name])
    if (firstWrong) form.current?.focus(firstWrong)
    else await form.current?.submitForm()
  }

  return (
    <BackgroundObscurity>
      <ActionSheetScreen
        analyticsName="Delivery - Collection"
        actionSheetScreenTestId="delivery-screen-collection"
        isSaving={addCollectionOptionToCheckoutStatus === AsyncStatus.LOADING}
        actions={
          <RequestButton
            type="primary"
            requestButtonTestId="delivery-submit-collection-option-touchable"
            buttonText={translateTemplate`Confirm`}
            accessibilityLabel={translateTemplate`Adds collection details to your order`}
            accessibilityHint={translateTemplate`Tap to submit collection details`}
            status={addCollectionOptionToCheckoutStatus}
            onPress={() => tellIfLeft(confirm())}
          />
        }
      >
        <ScrollView
          ref={scrollViewRef}
          testID="collection-scroll-view"
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="interactive"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={formColumn}
        >
          <ScrollViewContext
            value={{ scrollViewRef, registerWaypoint: register, scrollToWaypoint: scrollTo }}
          >
            <Text
              fontStyle={FontStyle.EXTRA_LARGE}
              textTestId="delivery-screen-title"
              accessibilityRole="header"
              accessibilityLabel={translateTemplate`Collection details form`}
              accessibilityHint={translateTemplate`Form to fill with collection information`}
              style={title}
            >
              {translateTemplate`Collection details`}
            </Text>
            <CollectionForm
              checkoutId={checkoutId}
              onSubmit={save}
              formRef={form}
              initialValues={initialValues}
            />
          </ScrollViewContext>
        </ScrollView>
      </ActionSheetScreen>
    </BackgroundObscurity>
  )
}
