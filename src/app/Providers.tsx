import { useState, type ComponentType, type PropsWithChildren, type ReactNode } from 'react'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { useOptimizelyGAIntegration } from '@/analytics/decisionTracking'
import { optimizely } from '@/analytics/experiments'
import { AuthenticationProvider } from '@/authentication/AuthenticationProvider'
import { whenQuiet } from '@/backend/whenQuiet'
import { BasketProvider } from '@/basket/BasketProvider'
import { CheckoutProvider } from '@/checkout/CheckoutProvider'
import { AlertProvider } from '@/components/Alert/AlertProvider'
import { loadHtmlContent } from '@/components/Html/loadedContent'
import { InAppNotificationProvider } from '@/components/InAppNotification/InAppNotificationProvider'
import { OptionsPickerProvider } from '@/components/OptionsPicker/OptionsPickerProvider'
import { OverAppProvider } from '@/components/OverApp/OverApp'
import { GuidedSellingProvider } from '@/guided-selling/GuidedSellingProvider'
import { NotificationActionProvider } from '@/hooks/NotificationActionProvider'
import { OCLProvider } from '@/loyalty/OCLProvider'
import { MessageProvider } from '@/messages/MessageProvider'
import { windowSize } from '@/platform/size'
import { PreviousSearchProvider } from '@/search/PreviousSearchProvider'
import { SearchProvider } from '@/search/SearchProvider'
import { SeasonalProvider } from '@/theme/SeasonalProvider'
import { ViewportProvider } from '@/theme/ViewportProvider'
import { useSyncCodePushWithSentry } from '@/utils/release'
import { ScreenReaderProvider } from '@/utils/screenReader'
import { useOnMount } from '@/utils/useOnMount'
import { WishListProvider } from '@/wish-list/WishListProvider'
import { GlobalProvider } from './GlobalProvider'

/** Nests the providers with the first one outermost, so each may use those listed before it. */
const nested = (providers: ComponentType<PropsWithChildren>[]) =>
  function Nested({ children }: PropsWithChildren) {
    return providers.reduceRight<ReactNode>((inner, Provider) => <Provider>{inner}</Provider>, children)
  }

/** Renders at once with the insets known at start (none in a browser), and updates when the system reports new ones. */
function WindowProvider({ children }: PropsWithChildren) {
  const [atFirst] = useState(
    () =>
      initialWindowMetrics ?? {
        insets: { top: 0, right: 0, bottom: 0, left: 0 },
        frame: { x: 0, y: 0, ...windowSize() },
      },
  )
  return <SafeAreaProvider initialMetrics={atFirst}>{children}</SafeAreaProvider>
}

const OuterProviders = nested([
  WindowProvider,
  SeasonalProvider,
  InAppNotificationProvider,
  AuthenticationProvider,
])

/** These providers may read who is signed in. Tests supply the shopper themselves and mount these unchanged. */
export const ShopperProviders = nested([
  OCLProvider, // fetches the signed-in shopper's cards and points
  CheckoutProvider,
  BasketProvider, // a new basket ends the checkout, and so does a sign-out
  ViewportProvider,
  ScreenReaderProvider,
  GlobalProvider,
  SearchProvider,
  PreviousSearchProvider,
  WishListProvider,
  MessageProvider, // forgets a shopper's messages at sign-out
  GuidedSellingProvider,
  NotificationActionProvider,
  AlertProvider,
  OptionsPickerProvider,
  OverAppProvider,
])

/** Provides the state that the screens share. It is mounted and unmounted together with them. */
export function Providers({ children }: PropsWithChildren) {
  useOptimizelyGAIntegration(optimizely)
  useSyncCodePushWithSentry()
  // Otherwise the first formatted text after each start would come late, and push away what is below it.
  useOnMount(() => void whenQuiet().then(loadHtmlContent))
  return (
    <OuterProviders>
      <ShopperProviders>{children}</ShopperProviders>
    </OuterProviders>
  )
}
