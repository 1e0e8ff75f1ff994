/*
 * Renders nutrition groups, each with an optional amount as its title and a row per fact.
 * `NutritionalInformation` looks up the groups by SKU id through `useProductPart` and hands each
 * fact to `FactRow`. Both take their styles from the same themed sheet, so the row border follows
 * light and dark mode.
 */
import { View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { hint } from '@/platform/hint'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useProductPart } from '../useProductPart'
import { NutritionalInformationFragmentDocument } from '../productParts.generated'

/**
 * Either field may be missing, in which case its text is rendered empty but the row remains.
 */
type Fact = { name?: string | null; value?: string | null }

const sheet = createStyles({
  group: { marginBottom: Spacing.M },
  fact: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacing.M,
    paddingVertical: Spacing.S,
    borderBottomWidth: 1,
    borderColor: { light: Colours.DARK_GREEN, dark: Colours.LIGHT_GREEN },
  },
  value: { textAlign: 'right' },
})

const titleLabel = (amount: string) => translateTemplate`Nutritional information ${amount}`
/**
 * Joins both columns into one sentence: a fact named "Fat" with the value "3g" is read as "Fat
 * value is: 3g" in English.
 */
const factLabel = ({ name, value }: Fact) => translateTemplate`${name} value is: ${value}`

/**
 * `accessible` makes the row a single element for screen readers, which read its label instead of
 * stopping at the name and the value separately.
 */
function FactRow({ fact }: { fact: Fact }) {
  const styles = useStyles(sheet)
  return (
    <View
      testID="nutritional-information-fact"
      accessible
      accessibilityLabel={factLabel(fact)}
      {...hint(translateTemplate`One record of nutritional information content`)}
      style={styles.fact}
    >
      <Text selectable textTestId="nutritional-information-name">
        {fact.name}
      </Text>
      <Text
        selectable
        textTestId="nutritional-information-value"
        fontStyle={FontStyle.MEDIUM}
        style={styles.value}
      >
        {fact.value}
      </Text>
    </View>
  )
}

/** The product's nutrition tables. */
export function NutritionalInformation({ skuId }: { skuId?: string | null }) {
  const styles = useStyles(sheet)
  // Undefined until the part is there, which leaves the outer view empty. Null groups and null
  // facts are skipped one by one, so a gap in the data does not hide its neighbours. The keys are
  // positions, as a group or fact has no id here.
  const groups = useProductPart(NutritionalInformationFragmentDocument, skuId)?.nutritionalInformation
  return (
    <View testID="nutritional-information">
      {groups?.map(
        (group, index) =>
          group && (
            <View key={index} testID="nutritional-information-item" style={styles.group}>
              {!!group.amount && (
                <Text
                  textTestId="nutritional-information-title"
                  fontStyle={FontStyle.MEDIUM}
                  accessibilityLabel={titleLabel(group.amount)}
                  accessibilityHint={translateTemplate`List of nutritional information`}
                >
                  {group.amount}
                </Text>
              )}
              {group.facts?.map((fact, place) => fact && <FactRow key={place} fact={fact} />)}
            </View>
          ),
      )}
    </View>
  )
}
