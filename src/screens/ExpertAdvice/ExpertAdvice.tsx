/*
 * Puts the advice page together from its sections inside one scroll view. A single country check
 * decides on both the live chat and the nutritionists. The scroll view passes a scroll function to
 * its child, and FAQ needs it to bring a pressed question into view.
 */
import { View } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { useLocalisation } from '@/regional/locales'
import { StoreCountry } from '@/regional/regionConfig'
import { useStyles } from '@/theme/darkMode'
import { layoutSheet } from './components/layout'
import { Consultation } from './Consultation'
import { FAQ } from './FAQ'
import { HelpCenter } from './HelpCenter'
import { HowItWorks } from './HowItWorks'
import { LatestScores } from './LatestScores'
import { Nutritionist } from './Nutritionist'

/** Shows what our advisors offer. The Netherlands has only booked calls, and no nutritionists. */
export function ExpertAdvice() {
  // The Netherlands is the exception, not the rule: 'NL' gives false, while 'IE' or any other code
  // gives the full page.
  const hasMore = useLocalisation().locales.countryCode !== StoreCountry.NL
  const styles = useStyles(layoutSheet)
  return (
    <Screen analyticsName="CQA Expert Advice" screenTestId="expert-advice-screen" style={styles.page}>
      <ScrollView scrollViewTestId="expert-advice-scroll">
        {(scrollToWaypoint) => (
          <>
            <Consultation hasLiveChat={hasMore} />
            <View style={styles.content}>
              {hasMore && <Nutritionist />}
              <HelpCenter />
              <HowItWorks />
              <LatestScores />
              <FAQ scrollToWaypoint={scrollToWaypoint} />
            </View>
          </>
        )}
      </ScrollView>
    </Screen>
  )
}
