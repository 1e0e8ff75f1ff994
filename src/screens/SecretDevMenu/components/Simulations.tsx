import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { crashReports } from '@/platform/crashReports'
import { MenuItem } from './MenuItem'
import { Section } from './Section'

/** Offers two ways to crash the app, to check that crash reports arrive. */
export function Simulations() {
  const { notify } = useInAppNotification()
  const crashNatively = () => {
    if (!crashReports.crashNatively()) {
      notify({ message: 'There is no native side here that could crash', variant: 'error' })
    }
  }
  return (
    <Section title="Useful simulations" titleTestId="secret-dev-menu-simulations-section-title">
      <MenuItem
        text="Simulate Native app crash"
        itemTestId="simulate-native-crash"
        buttonText="Go"
        onPress={crashNatively}
      />
      <MenuItem
        text="Simulate JS app crash"
        itemTestId="simulate-js-crash"
        buttonText="Go"
        onPress={() => {
          throw new Error('Test JS Crash!')
        }}
      />
    </Section>
  )
}
