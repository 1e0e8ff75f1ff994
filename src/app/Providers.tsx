import { useState, type ComponentType, type PropsWithChildren, type ReactNode } from 'react'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { useOptimizelyGAIntegration } from '@/analytics/decisionTracking'
import { optimizely } from '@/analytics/experiments'
import { AuthenticationProvider } from '@/authentication/AuthenticationProvider'
import { BasketProvider } from '@/basket/BasketProvider'
import { CheckoutProvider } from '@/checkout/CheckoutProvider'
import { AlertProvider } from '@/components/Alert/AlertProvider'
import { InAppNotificationProvider } from '@/components/InAppNotification/InAppNotificationProvider'
import { OptionsPickerProvider } from '@/components/OptionsPicker/OptionsPickerProvider'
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
import { WishListProvider } from '@/wish-list/WishListProvider'
import { GlobalProvider } from './GlobalProvider'

/** Outermost first: each may use those before it. */
const nested = (providers: ComponentType<PropsWithChildren>[]) =>
  function Nested({ children }: PropsWithChildren) {
    return providers.reduceRight<ReactNode>((inner, Provider) => <Provider>{inner}</Provider>, children)
  }

/** Drawn at once with what is known of the system's bars, a browser's being none, and put right when they say more. */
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

/** Those that may ask who is signed in. Tests say so themselves, and mount the rest as it is. */
export const ShopperProviders = nested([
  OCLProvider, // asks for the cards and points of who is signed in
  CheckoutProvider,
  BasketProvider, // a new basket ends the checkout, and so does the shopper's leaving
  ViewportProvider,
  ScreenReaderProvider,
  GlobalProvider,
  SearchProvider,
  PreviousSearchProvider,
  WishListProvider,
  MessageProvider, // forgets the messages of who has gone
  GuidedSellingProvider,
  NotificationActionProvider,
  AlertProvider,
  OptionsPickerProvider,
])

/** What the screens share. It lives as long as they do. */
export function Providers({ children }: PropsWithChildren) {
  useOptimizelyGAIntegration(optimizely)
  useSyncCodePushWithSentry()
  return (
    <OuterProviders>
      <ShopperProviders>{children}</ShopperProviders>
    </OuterProviders>
  )
}
