/*
 * Lays out the tester menu as a fixed header with a title and a close button, above a scrolling
 * column of sections. The component keeps no state and passes no data down, so sections such as
 * Identities look up what they show by themselves. Both page links use the same RouteSection and
 * differ only in their texts, test id and target route. To add a tool, place its section in the
 * scroll view, where the order of the elements is the order on the page.
 */
import { ScrollView } from 'react-native'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { Header } from '@/components/Header/Header'
import { CrossIcon } from '@/components/icons/CrossIcon'
import { Screen } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import { goBack } from '@/navigation/service/navigationService'
import { MainStackScreens } from '@/navigation/service/routes'
import { Colours } from '@/theme/colours'
import { FontStyle } from '@/theme/typeScale'
import { Identities } from './components/Identities'
import { Personalisation } from './components/Personalisation'
import { ResetSection } from './components/ResetSection'
import { RouteSection } from './components/RouteSection'
import { Simulations } from './components/Simulations'

/** Tools and information for testers. It is in English only, because shoppers never get here. */
export function SecretDevMenu() {
  // The boundary encloses the header and the sections, so an error that one of them throws while
  // rendering stops here instead of spreading to the rest of the app. React boundaries don't catch
  // errors from press handlers or promises, so a section has to handle those itself.
  return (
    <Screen analyticsName={null} screenTestId="secret-dev-menu-screen">
      <ErrorBoundary>
        <Header
          headerTestId="secret-dev-menu-header"
          useInsets={false}
          right={
            <FauxLink
              fauxLinkTestId="secret-dev-menu-close-button"
              accessibilityRole="button"
              accessibilityLabel="Close"
              accessibilityHint="Goes back to the settings"
              hitSlop={7}
              icon={<CrossIcon svgTestID="secret-dev-menu-close-button-icon" size={30} color={Colours.RED} />}
              onPress={goBack}
            />
          }
        >
          <Text
            textTestId="secret-dev-menu-title"
            accessibilityRole="header"
            fontStyle={FontStyle.HEADING_ONE}
          >
            Options
          </Text>
        </Header>
        <ScrollView>
          <Identities />
          <ResetSection />
          <Simulations />
          <RouteSection
            title="Storybook"
            buttonText="Navigate to Storybook"
            route={MainStackScreens.STORYBOOK}
            testId="secret-dev-menu-storybook"
          />
          <RouteSection
            title="Composer Playground"
            buttonText="Navigate to Composer Playground"
            route={MainStackScreens.COMPOSER_PLAYGROUND}
            testId="secret-dev-menu-composer-playground"
          />
          <Personalisation />
        </ScrollView>
      </ErrorBoundary>
    </Screen>
  )
}
