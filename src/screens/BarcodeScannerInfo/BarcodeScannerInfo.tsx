/*
 * Shows a scrolling page of questions about the scanner with their answers. The texts are held as
 * a list of pairs, and each pair becomes a header followed by its answer, so a screen reader can
 * jump from question to question.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Screen } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { textPage } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

/**
 * The shared page style is spread first, so the padding set here replaces any top padding it
 * brings.
 */
const styles = StyleSheet.create({
  page: { ...textPage, paddingTop: SPACING_OUTSIDE, gap: Spacing.L },
  answer: { gap: Spacing.S },
})

/**
 * This is a function and not a constant, so the texts are translated at each render and not once
 * when the module loads. The translated question also serves as the React key, so no two questions
 * may read the same.
 */
const questions = () => [
  {
    question: translateTemplate`What can I use the scanner for?`,
    answer: translateTemplate`Scan a barcode to go straight to the product’s page, where you find its description, its reviews and what it is free from.`,
  },
  {
    question: translateTemplate`Why isn’t a barcode bringing up a product?`,
    answer: translateTemplate`The scanner only brings up products that Fernhall sells. Make sure that the whole barcode was scanned. If it was, we may not carry the product. Are you in one of our stores? Our staff are happy to help with product information and suggestions.`,
  },
  {
    question: translateTemplate`Do you upload any photos or videos?`,
    answer: translateTemplate`Your privacy matters to us. We don’t send any photos or videos, only the number of the barcode.`,
  },
]

/** Explains how to use the scanner, and opens on top of it. */
export const BarcodeScannerInfo = () => (
  <Screen analyticsName="barcode-scanner-info" screenTestId="barcode-scanner-info">
    <ScrollView contentContainerStyle={styles.page}>
      {questions().map(({ question, answer }) => (
        <View key={question} style={styles.answer}>
          <Text fontStyle={FontStyle.HEADING_FOUR} accessibilityRole="header">
            {question}
          </Text>
          <Text>{answer}</Text>
        </View>
      ))}
    </ScrollView>
  </Screen>
)
