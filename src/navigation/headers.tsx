/*
 * Draws headers with a close button. Each exported component passes its own test id and title, and
 * a sheet flag where it has one, to the shared `CloseHeader`. The title is a text translated
 * during the render, a route parameter, an entry of the resource map or a value from the query
 * cache. For the two store screens, the route's `isModal` supplies the sheet flag.
 */
import { useIsFocused } from '@react-navigation/native'
import { View } from 'react-native'
import { useFetchSpinTheWheelDataQuery } from '@/backend/documents/FetchSpinTheWheelData.generated'
import { HeaderClose } from '@/components/Header/HeaderClose'
import { inert } from '@/platform/inert'
import { translateTemplate } from '@/regional/translation'
import { getResourceMap, type ResourceType } from './service/resources'

type Props = {
  id: string
  title?: string
  isSheet?: boolean
}
/** The props that a header gets from its stack. */
export type HeaderProps = { route: { params?: object } }

/**
 * The hook renders the header again when its screen gains or loses focus, so the wrapper turns
 * inert as soon as another screen has the focus.
 */
const CloseHeader = ({ id, title, isSheet }: Props) => (
  <View {...inert(!useIsFocused())}>
    <HeaderClose headerCloseTestId={id} title={title} isSheet={isSheet} />
  </View>
)

/**
 * The text is translated inside the component, so each render takes it anew. A constant at module
 * level would keep the text from load time.
 */
export const CQAHeader = () => <CloseHeader id="cqa-header" title={translateTemplate`Expert advice`} />

export const CustomerRegistrationHeader = () => (
  <CloseHeader id="resource-header" title={translateTemplate`Create an account`} isSheet />
)

export const DeliveryInformationModalHeader = () => (
  <CloseHeader
    id="delivery-information-modal-header"
    title={translateTemplate`Delivery information`}
    isSheet
  />
)

export const FeedbackWebviewHeader = () => (
  <CloseHeader id="feedback-webview-header" title={translateTemplate`Feedback`} />
)

export const FindInStoreHeader = () => (
  <CloseHeader id="find-in-store-header" title={translateTemplate`Find in store`} isSheet />
)

export const MessageInboxHeader = () => (
  <CloseHeader id="webview-account-settings" title={translateTemplate`Messages from Fernhall`} />
)

/**
 * Without parameters or a `resourceType`, the title stays undefined and the map is not consulted.
 */
export function ResourceHeader({ route }: HeaderProps) {
  const { resourceType } = (route.params ?? {}) as { resourceType?: ResourceType }
  return <CloseHeader id="resource-header" title={resourceType && getResourceMap()[resourceType]} isSheet />
}

export const ReviewsHeader = () => (
  <CloseHeader id="reviews-header" title={translateTemplate`Customer reviews`} isSheet />
)

/** Shows the game's own title once its screen has fetched it. */
export function SpinTheWheelHeader() {
  // With `cache-only` the header sends no request of its own. It renders again when the result
  // enters the cache.
  const { data } = useFetchSpinTheWheelDataQuery({ fetchPolicy: 'cache-only' })
  // Only a missing or null title gives way to the translated one; an empty title is kept.
  const title = data?.cmsSpinWheel?.title ?? translateTemplate`Spin to win`
  return <CloseHeader id="spin-the-wheel-header" title={title} />
}

export function StoreInformationHeader({ route }: HeaderProps) {
  const { storeName, isModal } = (route.params ?? {}) as { storeName?: string; isModal?: boolean }
  return <CloseHeader id="store-information-header" title={storeName} isSheet={isModal} />
}

export function StoreLocatorHeader({ route }: HeaderProps) {
  const { isModal } = (route.params ?? {}) as { isModal?: boolean }
  return <CloseHeader id="store-locator-header" title={translateTemplate`Find a store`} isSheet={isModal} />
}

export const SubmitReviewHeader = () => (
  <CloseHeader id="submit-review-header" title={translateTemplate`Submit a review`} isSheet />
)

export const UpdateEncouragerHeader = () => (
  <CloseHeader id="update-encourager-header" title={translateTemplate`Please update`} />
)
