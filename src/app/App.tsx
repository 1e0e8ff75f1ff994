import { SafeAreaProvider } from 'react-native-safe-area-context'
import { crashReports } from '@/platform/crashReports'
import type { RoutingInstrumentation } from '@/platform/crashReports/types'
import { useLogger } from '@/utils/log'
import { useSyncCodePushWithSentry, withCodePush } from '@/utils/release'
import { useOnMount } from '@/utils/useOnMount'
import { StandInFirstScreen } from './StandInFirstScreen'

/** With the handle through which the navigation container reports to crash reporting. */
export type AppProps = { routingInstrumentation: RoutingInstrumentation }

function Root(_props: AppProps) {
  const log = useLogger()
  useOnMount(() => log.info({ scope: 'AppStart', message: 'App started and mounted' }))
  useSyncCodePushWithSentry()
  return (
    <SafeAreaProvider>
      <StandInFirstScreen />
    </SafeAreaProvider>
  )
}

export const App = withCodePush<AppProps>(crashReports.wrapRoot(Root))
