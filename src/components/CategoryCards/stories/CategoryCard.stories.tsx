/*
 * Shows one category card in the component catalogue, once with fixed values and once with values
 * that can be edited there. Both stories go through the same wrapper.
 */
import { action, group, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { View } from 'react-native'
import { Colours } from '@/theme/colours'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen } from '../../Screen/Screen'
import { CategoryCard } from '../CategoryCard'

/**
 * The fixed props stand after the spread, so they win over a story's own, and a press is only
 * logged.
 */
const WrappedCategoryCard = (props: ComponentProps<typeof CategoryCard>) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <View style={{ flexDirection: 'row', paddingHorizontal: SPACING_OUTSIDE }}>
      <CategoryCard
        {...props}
        accessibilityDescription=""
        accessibilityHint=""
        titleTextTestId="storybook-test-id"
        onPress={action('onPress')}
      />
    </View>
  </Screen>
)

// The editable fields start from the values of the default story.
group('Components|CategoryCard')
  .add('default', () => (
    <WrappedCategoryCard
      backgroundColor={Colours.KELP}
      link="vitamins-supplements/vitamins"
      titleText="CBD"
    />
  ))
  .add('playground', () => (
    <WrappedCategoryCard
      backgroundColor={text('backgroundColor', Colours.KELP)}
      link={text('link', 'vitamins-supplements/vitamins')}
      titleText={text('title', 'CBD')}
    />
  ))
