import type { ComponentType, PropsWithChildren, ReactNode } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { useOptimizelyGAIntegration } from '@/analytics/decisionTracking'
import { optimizely } from '@/analytics/experiments'
import { AuthenticationProvider } from '@/authentication/AuthenticationProvider'
import { AlertProvider } from '@/components/Alert/AlertProvider'
import { InAppNotificationProvider } from '@/components/InAppNotification/InAppNotificationProvider'
import { OptionsPickerProvider } from '@/components/OptionsPicker/OptionsPickerProvider'
import { NotificationActionProvider } from '@/hooks/NotificationActionProvider'
import { PreviousSearchProvider } from '@/search/PreviousSearchProvider'
import { SearchProvider } from '@/search/SearchProvider'
import { SeasonalProvider } from '@/theme/SeasonalProvider'
import { ViewportProvider } from '@/theme/ViewportProvider'
import { useSyncCodePushWithSentry } from '@/utils/release'
import { ScreenReaderProvider } from '@/utils/screenReader'
import { WishListProvider } from '@/wish-list/WishListProvider'
import {
  StandInBasketProvider,
  StandInCheckoutProvider,
  StandInGlobalProvider,
  StandInGuidedSellingProvider,
  StandInMessageProvider,
  StandInOCLProvider,
} from './standInProviders'

/** Outermost first: each may use those before it. */
const providers: ComponentType<PropsWithChildren>[] = [
  SafeAreaProvider,
  SeasonalProvider,
  InAppNotificationProvider,
  AuthenticationProvider,
  StandInOCLProvider, // asks for the cards and points of who is signed in
  StandInCheckoutProvider,
  StandInBasketProvider, // a new basket ends the checkout
  ViewportProvider,
  ScreenReaderProvider,
  StandInGlobalProvider,
  SearchProvider,
  PreviousSearchProvider,
  WishListProvider,
  StandInMessageProvider,
  StandInGuidedSellingProvider,
  NotificationActionProvider,
  AlertProvider,
  OptionsPickerProvider,
]

/** What the screens share. It lives as long as they do. */
export function Providers({ children }: PropsWithChildren) {
  useOptimizelyGAIntegration(optimizely)
  useSyncCodePushWithSentry()
  return providers.reduceRight<ReactNode>((inner, Provider) => <Provider>{inner}</Provider>, children)
}
