/*
 * Builds the collapsible sections of the product page. `Item` gives each section its fade, error
 * boundary, scroll waypoint and accordion entry, and `DetailsAccordion` fills it with a title, a
 * visibility test and a body. A press is tracked first and then scrolls the page to the section's
 * waypoint. Description and plant points are drawn from the loaded product itself, while the
 * nutrition and additional information bodies receive the SKU id and look up their own data. Until
 * the product has loaded, no section is shown.
 */
import type { ReactNode } from 'react'
import {
  trackTapAdditionalInformation,
  trackTapDescription,
  trackTapNutritionalInformation,
  trackTapPlantPoints,
} from '@/analytics/tracking/browse'
import { Accordion } from '@/components/Accordion/Accordion'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { Fade } from '@/components/Fade/Fade'
import { Html } from '@/components/Html/Html'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { FontStyle } from '@/theme/typeScale'
import type { LoadedProduct } from '../shownProduct'
import { AdditionalInformation } from './AdditionalInformation'
import { NutritionalInformation } from './NutritionalInformation'
import { PlantPoints, PlantPointsTitle } from './PlantPoints'

type ItemProps = {
  /** The id of the item's waypoint. */
  id: string
  testID: string
  title: ReactNode
  /**
   * Derived from the product's content, not from whether the section is expanded.
   */
  isShown: boolean
  /** Called with the state after the press. */
  onSelect(isExpanded: boolean): void
  /**
   * Receives the item's own `id`, the same one that its waypoint is registered under.
   */
  scrollTo(id: string): void
  children: ReactNode
}

/** Fades in when the product has loaded, and disappears at once for a variant that has no such content. */
const Item = ({ id, testID, title, isShown, onSelect, scrollTo, children }: ItemProps) => (
  <Fade visible={isShown} trailingDuration={0}>
    <ErrorBoundary>
      <ScrollView.Waypoint id={id}>
        <Accordion.Item
          accordionItemTestId={testID}
          title={title}
          onSelect={(isExpanded) => {
            onSelect(isExpanded)
            // Runs on collapsing as well as expanding, since it does not look at `isExpanded`. The
            // id must equal that of the waypoint above, or the scroll has no target in this
            // accordion.
            scrollTo(id)
          }}
        >
          {children}
        </Accordion.Item>
      </ScrollView.Waypoint>
    </ErrorBoundary>
  </Fade>
)

/**
 * The label and hint are what a screen reader announces, so they can describe the action while the
 * visible text stays short.
 */
const Title = ({ text, label, hint }: { text: string; label: string; hint: string }) => (
  <Text fontStyle={FontStyle.HEADING_FOUR} accessibilityLabel={label} accessibilityHint={hint}>
    {text}
  </Text>
)

/**
 * `product` is undefined until the load has finished.
 */
type DetailsAccordionProps = { product: LoadedProduct | undefined; scrollTo(id: string): void }

/** The product's descriptive sections. Each is keyed by its text's length, so that a changed text starts collapsed. */
export function DetailsAccordion({ product, scrollTo }: DetailsAccordionProps) {
  // The empty object lets the destructuring work before the product is there. Every field is then
  // undefined, so each `isShown` below is false and the first key reads "description undefined".
  // When a text of 120 characters arrives, the key becomes "description 120" and React mounts a
  // new item in place of the old one.
  const { id, description, nutritionalInformation, plantPoints, information } = product ?? {}
  // The plant points item has a constant key, so it stays mounted from one variant to the next. It
  // is hidden for a value of 0 as well as for a missing one, which means that the 0 passed to its
  // title belongs to a section that is not shown.
  return (
    <Accordion accordionTestId="product-details-accordion">
      <Item
        key={`description ${description?.length}`}
        id="product-description"
        testID="product-details-accordion-description"
        isShown={!!description}
        onSelect={trackTapDescription}
        scrollTo={scrollTo}
        title={
          <Title
            text={translateTemplate`Description`}
            label={translateTemplate`Show product description`}
            hint={translateTemplate`Tap to find out more about this product`}
          />
        }
      >
        <Html html={description} htmlTestId="product-details-description-html-container" />
      </Item>
      <Item
        key={`nutrition ${nutritionalInformation?.length}`}
        id="product-nutrition"
        testID="product-details-accordion-nutritional"
        isShown={!!nutritionalInformation?.length}
        onSelect={trackTapNutritionalInformation}
        scrollTo={scrollTo}
        title={
          <Title
            text={translateTemplate`Nutritional information`}
            label={translateTemplate`Show product nutritional information`}
            hint={translateTemplate`Tap to find out more about the nutritional information of this product`}
          />
        }
      >
        <NutritionalInformation skuId={id} />
      </Item>
      <Item
        key="plant points"
        id="product-plant-points"
        testID="product-details-accordion-plant-points"
        isShown={!!plantPoints?.value}
        onSelect={(expanded) => trackTapPlantPoints({ expanded, component: 'pdp' })}
        scrollTo={scrollTo}
        title={<PlantPointsTitle value={plantPoints?.value ?? 0} />}
      >
        <PlantPoints description={plantPoints?.description ?? ''} />
      </Item>
      <Item
        key={`information ${information?.length}`}
        id="product-information"
        testID="product-details-accordion-information"
        isShown={!!information?.length}
        onSelect={trackTapAdditionalInformation}
        scrollTo={scrollTo}
        title={
          <Title
            text={translateTemplate`Additional information`}
            label={translateTemplate`Show product additional information`}
            hint={translateTemplate`Tap to see additional information about this product`}
          />
        }
      >
        <AdditionalInformation skuId={id} />
      </Item>
    </Accordion>
  )
}
