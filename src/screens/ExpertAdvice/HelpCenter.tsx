/*
 * Renders a centred paragraph that points shoppers to the help centre, with an outlined button
 * below it that opens it. The sentence is cut into translated fragments so that two of them can be
 * bold, and the spaces around the bold words belong to the fragments beside them. Pressing the
 * button runs the callback from useOpenHelpCentre.
 */
import { View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontWeight } from '@/theme/typeScale'
import { Body } from './components/Body'
import { CQAButton } from './components/CQAButton'
import { layoutSheet } from './components/layout'
import { useOpenHelpCentre } from './useOpenHelpCentre'

const section = { marginTop: Spacing.XL, gap: Spacing.L }

/** Links to the help centre, for questions that the advisors cannot answer. */
export function HelpCenter() {
  const onHelpCenter = useOpenHelpCentre()
  const styles = useStyles(layoutSheet)
  // The airy line height is repeated here, because a nested Body brings its own base line height.
  const bold = [styles.airy, { fontWeight: FontWeight.BOLD }]
  return (
    <View style={section}>
      <View style={styles.column}>
        <Body style={[styles.centred, styles.airy]}>
          {translateTemplate`If you have a query about `}
          <Body style={bold}>{translateTemplate`Ordering, Orchard Club`}</Body>
          {translateTemplate` or `}
          <Body style={bold}>{translateTemplate`Subscribe & Save`}</Body>
          {translateTemplate`, you can visit our Help Centre`}
        </Body>
      </View>
      <CQAButton outline onPress={onHelpCenter}>
        {translateTemplate`Help centre`}
      </CQAButton>
    </View>
  )
}
