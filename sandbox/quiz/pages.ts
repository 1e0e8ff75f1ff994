/*
 * Builds the three kinds of page of the sleep quiz as plain data in the language of the site: a
 * landing page, a page for one question and the results. The landing page links to question 1 of
 * group "a", and from there the links and answers of each question page say where to go next,
 * until a link passes the last step and points at the results. The results page turns the chosen
 * answers into tips and products. Nothing is kept between calls, so the caller has to hand over
 * the answers at the end.
 */
import { topSellers } from '../assortment/selections'
import { inLanguageOf, type Words } from '../assortment/words'
import { bundleItem } from '../catalogue'
import { articlesOf } from '../editorial/leafline'
import { mediaAddress, picturePath } from '../pictures'
import type { Site } from '../sites'
import { questions, steps, type Answer } from './questions'

/**
 * Begins the id of every page and goes along in every link, so a change here alters both.
 */
export const campaign = 'sleep-routine'

const blue = '#d4e4f2'

/**
 * Holds the fields that all pages share; the callers spread it first and add their own. `current`
 * is 0 on the landing page, the question's number on a question page and `steps` on the results.
 */
const page = (id: string, type: string, title: Words, current: number, site: Site) => ({
  id: `${campaign}-${id}`,
  type,
  title: inLanguageOf(site)(title),
  theme: { light: blue, mid: '#aacae6', dark: '#00594c' },
  progress: { steps, current, backgroundColor: '#ffffff', progressColor: '#00594c' },
})

/**
 * The number goes out as text. `resultsKey` is filled only when the number passes `steps`: with 4
 * steps, a link to question 4 leaves it empty and a link to question 5 gets "/results".
 */
const linkTo = (text: Words, questionGroup: string, number: number, site: Site) => ({
  text: inLanguageOf(site)(text),
  config: {
    campaign,
    questionGroup,
    questionNumber: `${number}`,
    resultsKey: number > steps ? '/results' : '',
  },
})

/**
 * Shown on the landing page as cards and on the results page as pictures, where the text becomes
 * the accessibility description. The themes are part of the ids on both pages, so each may occur
 * only once.
 */
const cards: [theme: string, text: Words][] = [
  ['sleep', ['Four short questions about your evening', 'Vier korte vragen over je avond']],
  ['herbal-tea', ['Tips that cost nothing', 'Tips die niets kosten']],
  ['candles-sprays', ['A few things that go with them', 'Een paar dingen die erbij passen']],
]

/**
 * The first link is fixed, so `questions` must have the key "a-1", or the quiz starts with a page
 * that is null.
 */
export function landingPage(site: Site) {
  const say = inLanguageOf(site)
  return {
    ...page('start', 'LANDING', ['Your sleep routine', 'Jouw slaaproutine'], 0, site),
    navigation: { next: linkTo(['Start the quiz', 'Start de quiz'], 'a', 1, site) },
    areas: [
      {
        __typename: 'HeroArea',
        id: 'sleep-hero',
        type: 'HERO',
        title: say(['Find your sleep routine', 'Vind jouw slaaproutine']),
        blurb: say([
          'Small changes in the evening often do more than you think. Which ones suit you?',
          'Kleine veranderingen in de avond doen vaak meer dan je denkt. Welke passen bij jou?',
        ]),
        disclaimer: say([
          'This quiz is no medical advice. Have you slept badly for weeks? Talk to your doctor.',
          'Deze quiz is geen medisch advies. Slaap je al weken slecht? Ga naar je huisarts.',
        ]),
        duration: '2',
        image: mediaAddress(picturePath.banner('sleep', 800, 800, blue)),
        backgroundColor: blue,
      },
      {
        __typename: 'CardsArea',
        id: 'sleep-cards',
        type: 'CARDS',
        title: say(['What you get', 'Wat je krijgt']),
        cards: cards.map(([theme, text]) => ({
          id: `sleep-card-${theme}`,
          text: say(text),
          image: mediaAddress(picturePath.category(theme)),
          backgroundColor: blue,
        })),
      },
    ],
  }
}

export function questionPage(group: string, number: number, site: Site) {
  const key = `${group}-${number}`
  const question = questions.get(key)
  // An unknown group or number gives null instead of an error, so callers must check for it.
  if (!question) return null
  const say = inLanguageOf(site)
  const { title, text, maxAnswers, answers } = question
  // The page's own next link returns to group "a": from "b-2" it leads to "a-3". An answer with
  // `next` spreads its group and number into its own entry, which is how a choice can lead to
  // another group.
  return {
    ...page(key, 'QUESTION', title, number, site),
    navigation: {
      prev: linkTo(['Go back', 'Terug'], group, number - 1, site),
      next: linkTo(['Next question', 'Volgende vraag'], 'a', number + 1, site),
    },
    areas: [
      ...(text
        ? [{ __typename: 'TextArea', id: `sleep-${key}-text`, type: 'TEXTAREA', html: `<p>${say(text)}</p>` }]
        : []),
      {
        __typename: 'MultipleChoiceArea',
        id: `sleep-${key}`,
        type: 'MULTIPLECHOICE',
        title: say(title),
        description:
          maxAnswers === 1
            ? say(['Choose one', 'Kies er één'])
            : say([`Choose up to ${maxAnswers}`, `Kies er hoogstens ${maxAnswers}`]),
        maxAnswers,
        backgroundColor: '#ffffff',
        answers: answers.map(({ id, text: answer, next }) => ({
          id: `sleep-${id}`,
          answerId: id,
          text: say(answer),
          backgroundColor: '#ffffff',
          ...next,
        })),
      },
    ],
  }
}

/** One for each way to wind down that was chosen, or else what most people choose. */
function bundleFor(chosen: Answer[], site: Site) {
  // Answers without a category drop out here, because flatMap flattens the empty array away. If
  // none is left, the two fixed categories take over. A category without top sellers adds no item.
  const wanted = chosen.flatMap(({ category }) => category ?? [])
  return (wanted.length ? wanted : ['herbal-tea', 'candles-sprays']).flatMap((category) =>
    topSellers(site, category).slice(0, 1).map(bundleItem),
  )
}

/** `given` holds the chosen answers by question, also of questions that were left again. */
export function resultsPage(given: unknown, site: Site) {
  const say = inLanguageOf(site)
  // Each value may be a single id or a list of ids, and flat() makes one list of both. Without any
  // answers the list is empty.
  const ids: unknown[] = Object.values(given ?? {}).flat()
  // Goes through the questions rather than the ids, so the tips follow the order of the quiz, an
  // unknown id is ignored and a repeated one counts once. Ids must differ between questions too,
  // or one choice would bring in two answers.
  const chosen = [...questions.values()].flatMap(({ answers }) =>
    answers.filter(({ id }) => ids.includes(id)),
  )
  // Stays empty when nothing was chosen, which makes the text area below fall back on the article.
  const tips = chosen.map(({ tip }) => `<li>${say(tip)}</li>`).join('')
  // Used twice: its preview replaces missing tips, and its parts fill the accordion.
  const advice = articlesOf(site).find(({ id }) => id === 'leafline-sleep-rhythm')
  return {
    ...page('results', 'RESULTS', ['Your sleep routine', 'Jouw slaaproutine'], steps, site),
    areas: [
      {
        __typename: 'HeroResultsArea',
        id: 'sleep-result',
        type: 'HERORESULTS',
        title: say(['A calmer evening starts here', 'Een rustigere avond begint hier']),
        buttonText: say(['Start again', 'Opnieuw']),
        image: mediaAddress(picturePath.banner('herbal-tea', 800, 800, blue)),
        backgroundColor: blue,
      },
      {
        __typename: 'TextArea',
        id: 'sleep-tips',
        type: 'TEXTAREA',
        hasBackground: true,
        backgroundColor: '#f2f9f8',
        html: tips
          ? `<p>${say(['Try this for two weeks:', 'Probeer dit twee weken:'])}</p><ul>${tips}</ul>`
          : `<p>${advice?.preview}</p>`,
      },
      {
        __typename: 'ProductBundleArea',
        id: 'sleep-bundle',
        type: 'BUNDLE',
        title: say(['For your new last hour', 'Voor je nieuwe laatste uur']),
        buttonText: say(['Add all to basket', 'Alles in je mandje']),
        items: bundleFor(chosen, site),
      },
      {
        __typename: 'SpotlightProductArea',
        id: 'sleep-spotlight',
        type: 'SPOTLIGHTPRODUCT',
        title: say(['From our evening shelf', 'Van onze avondplank']),
        description: say([
          'Ask your pharmacist first if you are pregnant or take medicines.',
          'Vraag het eerst aan je apotheker als je zwanger bent of medicijnen gebruikt.',
        ]),
        product: topSellers(site, 'sleep')[0],
      },
      {
        __typename: 'FAQAccordionArea',
        id: 'sleep-questions',
        type: 'FAQACCORDION',
        title: say(['Good to know', 'Goed om te weten']),
        faqs: advice?.parts,
      },
      {
        __typename: 'ImageCarouselArea',
        id: 'sleep-images',
        type: 'IMAGECAROUSEL',
        title: say(['Make yourself comfortable', 'Maak het je gemakkelijk']),
        images: cards.map(([theme, text]) => ({
          id: `sleep-image-${theme}`,
          image: mediaAddress(picturePath.banner(theme, 400, 288)),
          accessibilityDescription: say(text),
        })),
      },
    ],
  }
}
