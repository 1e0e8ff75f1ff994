/*
 * Renders a placeholder that prints its route's name and, if there are any, its params as indented
 * JSON. StandInPage is the content alone, for routes that already have a bar, while StandInScreen
 * puts a header arrow above that same content. The basket route also gets a link to the checkout,
 * so that the checkout can be reached from here.
 */
import { ScrollView, View } from 'react-native'
import { HeaderArrow } from '@/components/Header/HeaderArrow'
import { Screen } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import { TextLink } from '@/components/TextLink/TextLink'
import { navigate } from '@/navigation/service/navigationService'
import { MainStackScreens, MainTabsScreens } from '@/navigation/service/routes'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

type Props = {
  route: { name: string; params?: object }
  /**
   * StandInScreen reads the navigator's type to tell a tab from a stacked page; StandInPage makes
   * no use of it.
   */
  navigation: { getState(): { type: string } }
}

const sheet = createStyles({
  page: { alignItems: 'center', gap: Spacing.M, padding: Spacing.L },
  parameters: {
    maxWidth: '100%',
    padding: Spacing.M,
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.BACKGROUND_ALTERNATIVE,
  },
})

/** A page that is not built yet, under its route's own bar: the route and what it got. */
export function StandInPage({ route }: Props) {
  const styles = useStyles(sheet)
  // This is undefined without params and false for an empty object, and React renders neither. The
  // comparison with 0 is needed: a bare length of 0 would be rendered as a number outside a Text,
  // which React Native does not allow.
  const parameters = route.params && Object.keys(route.params).length > 0
  return (
    <Screen analyticsName={null} screenTestId="stand-in-screen" edgeToEdge>
      <ScrollView contentContainerStyle={styles.page}>
        <Text>Stand-in for the screen</Text>
        <Text textTestId="stand-in-route" fontStyle={FontStyle.HEADING_FOUR} accessibilityRole="header">
          {route.name}
        </Text>
        {parameters && (
          <View style={styles.parameters}>
            <Text textTestId="stand-in-parameters" fontStyle={FontStyle.SMALL}>
              {JSON.stringify(route.params, null, 2)}
            </Text>
          </View>
        )}
        {route.name === MainTabsScreens.BASKET && (
          <TextLink
            linkText="Checkout"
            textLinkTestID="stand-in-link"
            onPressLink={() => navigate(MainStackScreens.CHECKOUT)}
          />
        )}
      </ScrollView>
    </Screen>
  )
}

/** The same for a route without a bar. A tab has nowhere to go back to. */
export const StandInScreen = (props: Props) => (
  <>
    <HeaderArrow hideBackButton={props.navigation.getState().type === 'tab'} />
    <StandInPage {...props} />
  </>
)
