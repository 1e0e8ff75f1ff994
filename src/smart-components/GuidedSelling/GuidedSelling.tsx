/*
 * Turns the areas of a question page or results page into components, in the order given.
 * `GuidedSelling` gathers the quiz state, a feature flag and the callbacks into one `actions`
 * object, and `PageArea` picks a component by `__typename` and hands it what it needs. A chosen
 * answer flows back through `choose` into the quiz context, and the results hero can restart the
 * quiz. Optional areas get an error boundary each, while an error in any other area passes up out
 * of this component.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import type { GetGuidedSellingQuery } from '@/backend/documents/GetGuidedSelling.generated'
import type { SubmitGuidedSellingResultsMutation } from '@/backend/documents/SubmitGuidedSellingResults.generated'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { HorizontalScrollImages } from '@/components/HorizontalScrollImages/HorizontalScrollImages'
import { useGuidedSellingContext } from '@/guided-selling/guidedSelling'
import { useResetStack } from '@/navigation/service/useResetStack'
import { GuidedSellingStackScreens } from '@/navigation/service/routes'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { logSink } from '@/utils/logSink'
import { present } from '@/utils/present'
import { FeatureProduct } from '../FeaturedProduct/FeaturedProduct'
import { ProductBundle } from '../ProductBundle/ProductBundle'
import { Cards } from './Cards'
import { FaqsAccordion } from './FaqsAccordion'
import { Hero } from './Hero'
import { MultipleChoice } from './MultipleChoice'
import { TextArea } from './TextArea'

/** A page of questions, or of results. */
export type GuidedSellingPage =
  | NonNullable<GetGuidedSellingQuery['guidedSelling']>
  | NonNullable<SubmitGuidedSellingResultsMutation['submitGuidedSellingResults']>
/**
 * An entry of the list can be null, so code that reads an area uses optional chaining until its
 * type is known.
 */
type Area = NonNullable<GuidedSellingPage['areas']>[number]

/**
 * The hooks run once in `GuidedSelling` and their results travel down in this object, so
 * `PageArea` needs no hooks of its own.
 */
type Actions = {
  selectedAnswers?: string[]
  isNotifyEnabled: boolean
  choose(selection: string[], group?: string | null, number?: string | null): void
  resetGuidedSelling(): void
}

const styles = StyleSheet.create({
  // The hero of the results page has no minimum height, because more content follows it.
  resultsHero: { minHeight: 0 },
  spotlight: { marginVertical: Spacing.M },
  bundle: { marginHorizontal: 0, borderRadius: 0 },
  strip: { marginVertical: Spacing.M },
  stripTitle: { alignItems: 'center' },
  stripImage: { width: 200, height: 144 },
})

/** These areas are optional, so an error in one hides only that area. The question is essential. */
const sideAreas: NonNullable<Area>['__typename'][] = [
  'HeroArea',
  'HeroResultsArea',
  'TextArea',
  'CardsArea',
  'SpotlightProductArea',
  'ProductBundleArea',
  'FAQAccordionArea',
  'ImageCarouselArea',
]

function PageArea({ area, actions }: { area: Area; actions: Actions }) {
  switch (area?.__typename) {
    // A null area has no type name and lands here. Without these two cases, a null or a carousel
    // area would reach the default and fail the whole page.
    case undefined:
    case 'SPProductCarouselArea':
      return null
    case 'HeroArea':
      return (
        <Hero
          title={area.title}
          disclaimer={area.disclaimer}
          blurb={area.blurb}
          duration={area.duration}
          backgroundColor={area.backgroundColor}
          image={area.image}
        />
      )
    // Only this hero receives a press handler and a button text, so the button that restarts the
    // quiz cannot appear on a `HeroArea`.
    case 'HeroResultsArea':
      return (
        <Hero
          title={area.title}
          image={area.image}
          buttonText={area.buttonText}
          backgroundColor={area.backgroundColor}
          containerStyles={styles.resultsHero}
          onPress={actions.resetGuidedSelling}
        />
      )
    case 'TextArea':
      return area.html && <TextArea html={area.html} backgroundColor={area.backgroundColor} />
    // A list that is empty or holds only nulls would leave a padded block with no cards, so at
    // least one real card is required.
    case 'CardsArea':
      return area.cards?.some(Boolean) && <Cards title={area.title} cards={area.cards} />
    case 'MultipleChoiceArea':
      return (
        <MultipleChoice
          description={area.description}
          answers={area.answers}
          maxAnswers={area.maxAnswers}
          selectedAnswers={actions.selectedAnswers}
          onPress={actions.choose}
        />
      )
    case 'SpotlightProductArea':
      return (
        area.product && (
          <FeatureProduct
            title={area.title}
            product={area.product}
            buttonType="secondary"
            containerStyles={styles.spotlight}
            isNotifyEnabled={actions.isNotifyEnabled}
          />
        )
      )
    case 'ProductBundleArea':
      return <ProductBundle title={area.title} items={area.items ?? []} containerStyle={styles.bundle} />
    // The double negation turns a length of 0 into false; React Native would try to render the
    // number itself, which fails outside a text component.
    case 'FAQAccordionArea':
      return !!area.faqs?.length && <FaqsAccordion title={area.title} faqs={area.faqs} />
    // `in` tests for the field itself, so an area that came without `images` draws nothing.
    case 'ImageCarouselArea':
      return (
        'images' in area && (
          <HorizontalScrollImages
            title={area.title}
            titleFontStyle={FontStyle.HEADING_THREE}
            titleContainerStyles={styles.stripTitle}
            containerStyle={styles.strip}
            imageContainerStyles={styles.stripImage}
            items={present(area.images)}
          />
        )
      )
    default: {
      // The page would be missing its main content, so the whole page fails.
      logSink.error('Unmapped guided selling area')
      // A type name that is not in `sideAreas` is wrapped in a plain `Fragment`, so no boundary
      // here stops this error.
      throw new Error(`Unmapped guided selling area ${area?.__typename}`)
    }
  }
}

/** Renders the areas that the backend has sent for one page of a quiz. */
export function GuidedSelling({ areas }: Pick<GuidedSellingPage, 'areas'>) {
  const quiz = useGuidedSellingContext()
  const isNotifyEnabled = useFeatureEnabled(DecisionKeys.NOTIFY_ME_WHEN_AVAILABLE_ENABLED)
  const resetStack = useResetStack()
  const actions: Actions = {
    selectedAnswers: quiz.selectedAnswers,
    isNotifyEnabled,
    // `||` makes an empty string fall back just as null does: a group of null or '' becomes `a`,
    // and a missing number becomes ''. With group null and number `3`, the next question is set to
    // `a` and `3`.
    choose: (selection, group, number) => {
      quiz.setAnswers(selection)
      quiz.setNextQuestion(group || 'a', number || '')
    },
    // The restarted quiz keeps its campaign, and only the answers are cleared.
    resetGuidedSelling: () => {
      resetStack(GuidedSellingStackScreens.GUIDED_SELLING, { campaign: quiz.campaign })
      quiz.clearAnswers()
    },
  }
  return (
    <View>
      {areas?.map((area, i) => {
        // A new optional area type must be added to `sideAreas` as well as to the switch, or an
        // error in it will take down the page.
        const Around = area && sideAreas.includes(area.__typename) ? ErrorBoundary : Fragment
        // The index keeps keys distinct when ids are missing or repeated. A different id at the
        // same position remounts the area, so neither its state nor an error caught by its
        // boundary carries over to the next page.
        return (
          <Around key={`${area?.id} ${i}`}>
            <PageArea area={area} actions={actions} />
          </Around>
        )
      })}
    </View>
  )
}
