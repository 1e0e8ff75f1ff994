// Made by "npm run generate" from guidedSellingPages.graphql.
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../generated';

/**
 * The areas form a union told apart by __typename. Switch on that rather than on type, which can
 * be null, and skip null entries first. Some members, such as ImageCarouselArea, carry nothing but
 * id and type, so there is no content to draw from them. maxAnswers is unknown and must be
 * narrowed, for example with typeof, before use. Prices differ by area: a bundle item has a string
 * price, a spotlight product numeric finalPrice and listPrice. Spotlight images are a list of
 * lists, with null possible at both levels, so images?.[0]?.[0]?.address is the careful way to the
 * first address.
 */
export type GuidedSellingPageFragment = { id: string | null, type: string | null, title: string | null, theme: { light: string | null, mid: string | null, dark: string | null } | null, progress: { steps: number | null, current: number | null, backgroundColor: string | null, progressColor: string | null } | null, navigation: { next: { text: string | null, config: { campaign: string | null, questionNumber: string | null, questionGroup: string | null, resultsKey: string | null } | null } | null, prev: { text: string | null, config: { campaign: string | null, questionNumber: string | null, questionGroup: string | null, resultsKey: string | null } | null } | null } | null, areas: Array<
    | { __typename: 'CardsArea', title: string | null, id: string | null, type: Types.AreaTypes | null, cards: Array<{ id: string | null, text: string | null, image: string | null, backgroundColor: string | null } | null> | null }
    | { __typename: 'HeroArea', backgroundColor: string | null, blurb: string | null, buttonText: string | null, disclaimer: string | null, duration: string | null, image: string | null, link: string | null, title: string | null, id: string | null, type: Types.AreaTypes | null }
    | { __typename: 'HeroResultsArea', backgroundColor: string | null, buttonText: string | null, image: string | null, title: string | null, id: string | null, type: Types.AreaTypes | null }
    | { __typename: 'MultipleChoiceArea', title: string | null, description: string | null, maxAnswers: unknown, backgroundColor: string | null, id: string | null, type: Types.AreaTypes | null, answers: Array<{ answerId: string | null, backgroundColor: string | null, id: string | null, text: string | null } | null> | null }
    | { __typename: 'TextArea', hasBackground: boolean | null, html: string | null, backgroundColor: string | null, id: string | null, type: Types.AreaTypes | null }
    | { __typename: 'ProductBundleArea', title: string | null, buttonText: string | null, id: string | null, type: Types.AreaTypes | null, items: Array<{ url: string | null, title: string | null, price: string | null, rating: number | null, available: boolean | null, thumbnail: string | null, skuid: string | null } | null> | null }
    | { __typename: 'FAQAccordionArea', title: string | null, id: string | null, type: Types.AreaTypes | null, faqs: Array<{ content: string | null, title: string | null } | null> | null }
    | { __typename: 'ImageCarouselArea', id: string | null, type: Types.AreaTypes | null }
    | { __typename: 'SpotlightProductArea', title: string | null, description: string | null, id: string | null, type: Types.AreaTypes | null, product: { name: string | null, description: string | null, id: string | null, finalPrice: number | null, listPrice: number | null, pricePerUom: string | null, rating: number | null, numberOfReviews: number | null, availability: { status: Types.ProductAvailabilityStatus | null } | null, product: { id: string | null } | null, brand: { id: string | null, name: string | null, slug: string | null } | null, images: Array<Array<{ id: string | null, address: string | null, resolution: number | null } | null> | null> | null } | null }
    | { __typename: 'MultipleChoiceAnswer', id: string | null, type: Types.AreaTypes | null }
    | { __typename: 'SPProductCarouselArea', id: string | null, type: Types.AreaTypes | null }
   | null> | null };

/**
 * Has the same shape as navigation.next and navigation.prev in the page type once their null is
 * removed, so either can be passed where this type is expected. Because TypeScript compares
 * structure, the two must change together or such calls stop compiling. questionNumber is a
 * string: adding 1 to "2" gives "21", so convert it before counting. A null config means the link
 * has text at most and no target values.
 */
export type GuidedSellingPageLinkFragment = { text: string | null, config: { campaign: string | null, questionNumber: string | null, questionGroup: string | null, resultsKey: string | null } | null };
