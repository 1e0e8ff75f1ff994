/*
 * Lays out a scrolling page with an offer banner on top and, below it, an introduction and a grid
 * of health topics. The topics table holds a label and an icon under each key, rows decides which
 * keys stand side by side, and LabeledIcon looks up a key and draws its entry. A new topic
 * therefore needs an entry in the table and a place in rows. The shared page styles follow dark
 * mode, while the grid's own styles are static.
 */
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { IconProps } from '@/components/icons/createSvg'
import { Screen } from '@/components/Screen/Screen'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { translateTemplate } from '@/regional/translation'
import { useStyles } from '@/theme/darkMode'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Body } from './components/Body'
import { HeaderPicture } from './components/HeaderPicture'
import { layoutSheet, useDrawingSize } from './components/layout'
import { Footnote, Title } from './components/Title'
import {
  BrainEyeHealthIcon,
  HairSkinNailsIcon,
  HeartHealthIcon,
  JointBoneHealthIcon,
  SportNutritionIcon,
  WeightManagementIcon,
} from './topicIcons'

/**
 * The table is checked against this shape with satisfies rather than annotated with it, so its
 * exact keys survive and a misspelt variant is a type error.
 */
type Topic = { label: string; Icon: ComponentType<IconProps> }

// These labels are not translated, because the service is offered only in English-speaking regions.
const topics = {
  joins: { label: 'Joint & bone health', Icon: JointBoneHealthIcon },
  sport: { label: 'Sport nutrition', Icon: SportNutritionIcon },
  hair: { label: 'Hair, skin & nails health', Icon: HairSkinNailsIcon },
  heart: { label: 'Heart health', Icon: HeartHealthIcon },
  weight: { label: 'Weight management', Icon: WeightManagementIcon },
  eye: { label: 'Brain & Eye Health', Icon: BrainEyeHealthIcon },
} satisfies Record<string, Topic>

/**
 * Without "as const" the keys would widen to string, and LabeledIcon would not accept them. The
 * first key of a row is also its React key, so no two rows may start with the same topic.
 */
const rows = [
  ['joins', 'sport'],
  ['hair', 'heart'],
  ['weight', 'eye'],
] as const

/**
 * With two topics in a row, space-between pushes them to the left and right edges, inside the
 * horizontal padding.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    marginBottom: Spacing.L,
    paddingHorizontal: Spacing.L,
  },
  topic: { alignItems: 'center' },
  label: { marginTop: Spacing.S, textAlign: 'center' },
})

function LabeledIcon({ variant }: { variant: keyof typeof topics }) {
  const { label, Icon } = topics[variant]
  // The box around the icon is 1.2 times as wide, so a size of 100 gives normalizeSize(120). Since
  // this width does not depend on the label, long labels wrap and the icons of successive rows
  // stay in line.
  const size = useDrawingSize()
  return (
    <View style={[styles.topic, { width: normalizeSize(size * 1.2) }]}>
      <Icon size={size} />
      <Body fontStyle={FontStyle.LARGE} style={styles.label}>
        {label}
      </Body>
    </View>
  )
}

/** Announces talks with a nutritionist, which cannot be booked yet. */
export function NutritionistAdvice() {
  // Called layout because styles already names the static sheet of the grid above.
  const layout = useStyles(layoutSheet)
  return (
    <Screen
      analyticsName="CQA Nutritionist Advice"
      screenTestId="expert-nutritionist-screen"
      style={layout.page}
    >
      <ScrollView scrollViewTestId="nutritionist-advice-scroll">
        <View style={layout.offer}>
          <Title>{translateTemplate`45 minute consultation COMING SOON!`}</Title>
          <Footnote>{translateTemplate`* Charged at a competitive rate.`}</Footnote>
          <HeaderPicture />
        </View>
        <View style={layout.content}>
          <Title fontStyle={FontStyle.HEADING_THREE}>
            {translateTemplate`Book your 45 minute consultation with our qualified nutritionist`}
          </Title>
          <View style={layout.column}>
            <Body style={[layout.centred, { marginBottom: Spacing.XL }]}>
              {translateTemplate`Good nutrition is the key to wellness. Our nutritionists look at your personal circumstances and help you to reach your goals, in a call that is secure and confidential, from the comfort of your home.`}
            </Body>
            {rows.map((row) => (
              <View key={row[0]} style={styles.row}>
                {row.map((variant) => (
                  <LabeledIcon key={variant} variant={variant} />
                ))}
              </View>
            ))}
          </View>
        </View>
      </ScrollView>
    </Screen>
  )
}
