/*
 * Advertises the longer consultation with a nutritionist: a heading, two paragraphs, a footnote on
 * the price and a button. Pressing the button books nothing by itself; it pushes the
 * NutritionistAdvice route and records the press for analytics. The component keeps no state and
 * takes no props.
 */
import { View } from 'react-native'
import { trackBookNutritionist } from '@/analytics/tracking/expertAdvice'
import { push } from '@/navigation/service/navigationService'
import { CQAStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Body } from './components/Body'
import { CQAButton } from './components/CQAButton'
import { layoutSheet } from './components/layout'
import { Footnote, Title } from './components/Title'

/**
 * This can stand outside the component because push comes from the navigation service and needs no
 * hook, so the button gets the same function at every render.
 */
function onBookNutritionist() {
  // Navigation comes first, so an error thrown while tracking could not keep the page from
  // opening.
  push(CQAStackScreens.NutritionistAdvice)
  trackBookNutritionist()
}

export function Nutritionist() {
  const styles = useStyles(layoutSheet)
  return (
    <View>
      <Title fontStyle={FontStyle.HEADING_THREE}>
        {translateTemplate`Looking for a more in-depth consultation? Book with a Nutritionist`}
      </Title>
      <View style={[styles.column, { gap: Spacing.M }]}>
        <Body style={styles.centred}>
          {translateTemplate`Do you have more complex goals? In a 45-minute, one-to-one virtual appointment, one of our nutritionists gives you advice on your diet, lifestyle and supplements.`}
        </Body>
        <Body style={styles.centred}>
          {translateTemplate`Your nutritionist looks at your personal circumstances, in a call that is secure and confidential, from the comfort of your home.`}
        </Body>
        <Footnote>{translateTemplate`* Service charged at a competitive rate`}</Footnote>
      </View>
      <CQAButton onPress={onBookNutritionist} style={{ marginTop: Spacing.M }}>
        {translateTemplate`Book with a Nutritionist`}
      </CQAButton>
    </View>
  )
}
