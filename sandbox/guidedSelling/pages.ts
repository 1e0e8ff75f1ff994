/*
 * Builds the three kinds of page in a quiz: landing, question and results. Each starts from the
 * same head with id, title, theme and progress, and adds a list of areas that the app draws in
 * order. The links on a page hold the campaign, group and number that the app sends back to get
 * the next page, until the number passes the last step and the link asks for the results. There
 * the chosen answers are turned into tips and products. Texts are put into the site's language on
 * the way out.
 */
import { bundleItem, topSellers } from '../assortment/selections'
import { inLanguageOf, type Words } from '../core/words'
import { articlesOf } from '../content/leafline'
import { mediaAddress, picturePath } from '../pictures/pictures'
import type { Site } from '../regions/sites'
import type { Answer, Campaign } from './types'

/**
 * The id starts with the campaign's name because campaigns share question keys:
 * "sleep-routine-a-1" and "skin-routine-a-1" stay apart. The progress runs from 0 on the landing
 * page, through the question's number, to the full number of steps on the results page.
 */
const page = (campaign: Campaign, id: string, type: string, title: Words, current: number, site: Site) => ({
  id: `${campaign.name}-${id}`,
  type,
  title: inLanguageOf(site)(title),
  theme: campaign.theme,
  progress: {
    steps: campaign.steps,
    current,
    backgroundColor: '#ffffff',
    progressColor: campaign.theme.dark,
  },
})

/**
 * A number above the campaign's steps means that the questions are over. With four steps, the link
 * from question 3 asks for number 4, and the link from question 4 asks for number 5 and carries
 * the results key.
 */
const linkTo = (campaign: Campaign, text: Words, questionGroup: string, number: number, site: Site) => ({
  text: inLanguageOf(site)(text),
  config: {
    campaign: campaign.name,
    questionGroup,
    questionNumber: `${number}`,
    resultsKey: number > campaign.steps ? '/results' : '',
  },
})

/**
 * The start link goes to group "a", number 1, so each campaign needs a question with the key
 * "a-1".
 */
export function landingPage(campaign: Campaign, site: Site) {
  const say = inLanguageOf(site)
  const { prefix, hero, theme } = campaign
  return {
    ...page(campaign, 'start', 'LANDING', campaign.title, 0, site),
    navigation: { next: linkTo(campaign, ['Start the quiz', 'Start de quiz'], 'a', 1, site) },
    areas: [
      {
        __typename: 'HeroArea',
        id: `${prefix}-hero`,
        type: 'HERO',
        title: say(hero.title),
        blurb: say(hero.blurb),
        disclaimer: say(hero.disclaimer),
        duration: hero.duration,
        image: mediaAddress(picturePath.banner(hero.picture, 800, 800, theme.light)),
        backgroundColor: theme.light,
      },
      {
        __typename: 'CardsArea',
        id: `${prefix}-cards`,
        type: 'CARDS',
        title: say(['What you get', 'Wat je krijgt']),
        cards: campaign.cards.map((card) => ({
          id: `${prefix}-card-${card.theme}`,
          text: say(card.text),
          image: mediaAddress(picturePath.category(card.theme)),
          backgroundColor: theme.light,
        })),
      },
    ],
  }
}

/**
 * The next link leads to group "a" whatever the current group, so a side branch rejoins the main
 * line: after "b-2" comes "a-3". An answer that branches off carries its own group and number,
 * which are spread into that answer for the app to follow.
 */
export function questionPage(campaign: Campaign, group: string, number: number, site: Site) {
  // Group "b" and number 2 give "b-2", the form in which the campaigns write their keys.
  const key = `${group}-${number}`
  // The hyphen keeps the key from matching an inherited property such as "constructor".
  const question = campaign.questions[key]
  if (!question) return null
  const say = inLanguageOf(site)
  // The maximum can be a number or text such as '2', and is passed on as it is. The strict
  // comparison below means that only the number 1 gives the "Choose one" wording.
  const { title, text, maxAnswers, answers } = question
  const { prefix } = campaign
  // The text area is left out when the question has no text. Each answer has two ids: the prefixed
  // one identifies it on the page, and the bare answerId is the one that resultsPage looks for.
  return {
    ...page(campaign, key, 'QUESTION', title, number, site),
    navigation: {
      prev: linkTo(campaign, ['Go back', 'Terug'], group, number - 1, site),
      next: linkTo(campaign, ['Next question', 'Volgende'], 'a', number + 1, site),
    },
    areas: [
      ...(text
        ? [
            {
              __typename: 'TextArea',
              id: `${prefix}-${key}-text`,
              type: 'TEXTAREA',
              html: `<p>${say(text)}</p>`,
            },
          ]
        : []),
      {
        __typename: 'MultipleChoiceArea',
        id: `${prefix}-${key}`,
        type: 'MULTIPLECHOICE',
        title: say(title),
        description:
          maxAnswers === 1
            ? say(['Choose one', 'Kies er één'])
            : say([`Choose up to ${maxAnswers}`, `Kies er hoogstens ${maxAnswers}`]),
        maxAnswers,
        backgroundColor: '#ffffff',
        answers: answers.map(({ id, text: answer, next }) => ({
          id: `${prefix}-${id}`,
          answerId: id,
          text: say(answer),
          backgroundColor: '#ffffff',
          ...next,
        })),
      },
    ],
  }
}

/** Picks one product for each answer that has a category, or else from the campaign's default categories. */
function bundleFor({ results }: Campaign, chosen: Answer[], site: Site) {
  // Answers without a category drop out here. In the sleep campaign, tea and a bath give
  // herbal-tea and shower-soap; if no chosen answer has a category, the defaults herbal-tea and
  // candles-sprays are used.
  const wanted = chosen.flatMap(({ category }) => category ?? [])
  // Taking a slice instead of the first element lets a category without products add nothing,
  // where an index would put undefined in the bundle.
  return (wanted.length ? wanted : results.categories).flatMap((category) =>
    topSellers(site, category).slice(0, 1).map(bundleItem),
  )
}

/** `given` holds the chosen answers by question, including questions that the shopper has gone back from. */
export function resultsPage(campaign: Campaign, given: unknown, site: Site) {
  const say = inLanguageOf(site)
  const { prefix, results, theme } = campaign
  // An answer can be a single id or a list of ids: 'tired' for one question and ['tea', 'bath']
  // for another become one flat list of three. Null or missing answers give an empty list.
  const ids: unknown[] = Object.values(given ?? {}).flat()
  // Walks through the campaign and not through the given ids. The tips therefore follow the order
  // of the questions, a repeated id counts once and an unknown id is ignored. Ids are compared
  // without their question, so they must be unique within a campaign.
  const chosen = Object.values(campaign.questions).flatMap(({ answers }) =>
    answers.filter(({ id }) => ids.includes(id)),
  )
  const tips = chosen.map(({ tip }) => `<li>${say(tip)}</li>`).join('')
  // The campaign names its article by the full id, with "leafline-" in front. The article's parts
  // fill the questions area, and its preview stands in for the tips when no answer was chosen.
  const advice = articlesOf(site).find(({ id }) => id === results.article)
  // Passing the number of steps as the current one shows the progress as complete.
  return {
    ...page(campaign, 'results', 'RESULTS', campaign.title, campaign.steps, site),
    areas: [
      {
        __typename: 'HeroResultsArea',
        id: `${prefix}-result`,
        type: 'HERORESULTS',
        title: say(results.title),
        buttonText: say(['Start again', 'Opnieuw']),
        image: mediaAddress(picturePath.banner(results.picture, 800, 800, theme.light)),
        backgroundColor: theme.light,
      },
      {
        __typename: 'TextArea',
        id: `${prefix}-tips`,
        type: 'TEXTAREA',
        hasBackground: true,
        backgroundColor: '#f2f9f8',
        html: tips
          ? `<p>${say(['Try this for two weeks:', 'Probeer dit twee weken:'])}</p><ul>${tips}</ul>`
          : `<p>${advice?.preview}</p>`,
      },
      {
        __typename: 'ProductBundleArea',
        id: `${prefix}-bundle`,
        type: 'BUNDLE',
        title: say(results.bundle),
        buttonText: say(['Add all to basket', 'Alles in je mandje']),
        items: bundleFor(campaign, chosen, site),
      },
      {
        __typename: 'SpotlightProductArea',
        id: `${prefix}-spotlight`,
        type: 'SPOTLIGHTPRODUCT',
        title: say(results.spotlight),
        description: say(results.caution),
        product: topSellers(site, results.spotlightFrom)[0],
      },
      {
        __typename: 'FAQAccordionArea',
        id: `${prefix}-questions`,
        type: 'FAQACCORDION',
        title: say(['Good to know', 'Goed om te weten']),
        faqs: advice?.parts,
      },
      {
        __typename: 'ImageCarouselArea',
        id: `${prefix}-images`,
        type: 'IMAGECAROUSEL',
        title: say(results.images),
        images: campaign.cards.map((card) => ({
          id: `${prefix}-image-${card.theme}`,
          image: mediaAddress(picturePath.banner(card.theme, 400, 288)),
          accessibilityDescription: say(card.text),
        })),
      },
    ],
  }
}
