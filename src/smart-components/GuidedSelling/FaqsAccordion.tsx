/*
 * Draws an optional heading above an accordion that pairs each question with its HTML answer. An
 * entry's position in the given list is both its key and the number in its answer's test ID, so
 * entries that are left out leave gaps in the numbering.
 */
import { StyleSheet, View } from 'react-native'
import { Accordion } from '@/components/Accordion/Accordion'
import { Html } from '@/components/Html/Html'
import { Text } from '@/components/Text/Text'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

type FaqsAccordionProps = {
  title?: string | null
  /** Questions with their answers as HTML; one that lacks either is left out. */
  faqs: readonly ({ title?: string | null; content?: string | null } | null)[]
}

const styles = StyleSheet.create({
  block: { gap: Spacing.S, paddingVertical: Spacing.M },
  title: { textAlign: 'center', marginHorizontal: SPACING_OUTSIDE },
})
/**
 * Kept outside the component so that `Html` receives the same object on every render.
 */
const plain = { fontWeight: 'normal' } as const

/**
 * For a complete entry, a null and another complete entry, the test IDs are `faq-item-0` and
 * `faq-item-2`. An empty title or content counts as missing too.
 */
export const FaqsAccordion = ({ title, faqs }: FaqsAccordionProps) => (
  <View style={styles.block}>
    {!!title && (
      <Text fontStyle={FontStyle.HEADING_THREE} accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
    )}
    <Accordion accordionTestId="faqs-accordion">
      {faqs.map(
        (faq, i) =>
          faq?.title &&
          faq.content && (
            <Accordion.Item
              key={i}
              accordionItemTestId="product-details-accordion-description"
              title={
                <Text
                  fontStyle={FontStyle.LARGE}
                  textTestId="product-details-accordion-nutritional-title-text"
                >
                  {faq.title}
                </Text>
              }
            >
              <Html html={faq.content} htmlTestId={`faq-item-${i}`} fontStyles={plain} />
            </Accordion.Item>
          ),
      )}
    </Accordion>
  </View>
)
