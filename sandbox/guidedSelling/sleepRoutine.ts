/*
 * Holds the content of the sleep quiz as plain data, which the page builders turn into a landing
 * page, questions and results. The shopper goes through four questions, with a choice of two for
 * the second: those who wake up at night are asked what wakes them, the others what they do in the
 * last hour. Both ways meet again at the third question. Each answer brings a tip for the results
 * page, and those of the last question also name a category from which a product is picked. Each
 * text comes in English and Dutch, in that order.
 */
import type { Campaign } from './types'

/**
 * A key is a group and a number, and the number is also the step shown as progress. The next page
 * is the following number in group "a" unless the answer says otherwise: 'waking-up' leads to
 * "b-2", so the routes are a-1, a-2, a-3, a-4 and a-1, b-2, a-3, a-4. Answer ids must differ
 * across all questions, as the results page looks them up without their question. The order of the
 * questions here is also the order of the tips. The extra text of "a-3" becomes an area of its own
 * above the choices.
 */
const questions: Campaign['questions'] = {
  'a-1': {
    title: ['What would you like to change?', 'Wat wil je veranderen?'],
    maxAnswers: 1,
    answers: [
      {
        id: 'falling-asleep',
        text: ['I lie awake before I fall asleep', 'Ik lig wakker voordat ik in slaap val'],
        tip: [
          'Go to bed when you are sleepy, not when the clock says so, and get up at the same time every day.',
          'Ga naar bed als je slaperig bent, niet omdat het tijd is, en sta elke dag op dezelfde tijd op.',
        ],
      },
      {
        id: 'waking-up',
        text: ['I wake up during the night', 'Ik word ’s nachts wakker'],
        tip: [
          'Turn your clock away from the bed. Counting the hours that are left keeps you awake.',
          'Draai je wekker om. Uitrekenen hoeveel uur je nog hebt houdt je wakker.',
        ],
        next: { nextQuestionGroup: 'b', nextQuestionNumber: '2' },
      },
      {
        id: 'tired',
        text: ['I sleep, but I am still tired', 'Ik slaap wel, maar blijf moe'],
        tip: [
          'Go outside within an hour of getting up. If you stay tired for weeks, talk to your doctor.',
          'Ga binnen een uur na het opstaan naar buiten. Blijf je weken moe, ga dan naar je huisarts.',
        ],
      },
    ],
  },
  'a-2': {
    title: ['What do you do in the last hour?', 'Wat doe je in het laatste uur?'],
    maxAnswers: 2,
    answers: [
      {
        id: 'screen',
        text: ['Watch, play or scroll', 'Kijken, gamen of scrollen'],
        tip: [
          'Put your phone in another room an hour before bed. An old alarm clock does the rest.',
          'Leg je telefoon een uur voor het slapen in een andere kamer. Een gewone wekker doet de rest.',
        ],
      },
      {
        id: 'work',
        text: ['Work, study or plan', 'Werken, studeren of plannen'],
        tip: [
          'Write down what has to wait until tomorrow. On paper it no longer needs your head.',
          'Schrijf op wat tot morgen moet wachten. Wat op papier staat, hoeft niet meer in je hoofd.',
        ],
      },
      {
        id: 'sport',
        text: ['Exercise', 'Sporten'],
        tip: [
          'Do the hard training earlier in the evening, and only stretch later on.',
          'Train vroeger op de avond en doe later alleen nog rek- en strekoefeningen.',
        ],
      },
      {
        id: 'quiet',
        text: ['Read, listen or take a bath', 'Lezen, luisteren of in bad'],
        tip: [
          'Keep your quiet last hour: it is worth a lot.',
          'Houd je rustige laatste uur: het is veel waard.',
        ],
      },
    ],
  },
  'b-2': {
    title: ['What wakes you?', 'Waar word je wakker van?'],
    maxAnswers: 2,
    answers: [
      {
        id: 'warmth',
        text: ['I am too warm', 'Ik heb het te warm'],
        tip: [
          'Air the bedroom before you go to bed and keep it at about 18 °C.',
          'Lucht de slaapkamer voordat je naar bed gaat en houd het rond de 18 °C.',
        ],
      },
      {
        id: 'noise',
        text: ['Noise or light', 'Geluid of licht'],
        tip: [
          'Earplugs, an eye mask or a thick curtain cost little and help many people.',
          'Oordoppen, een slaapmasker of een dik gordijn kosten weinig en helpen veel mensen.',
        ],
      },
      {
        id: 'thoughts',
        text: ['My thoughts', 'Mijn gedachten'],
        tip: [
          'Do not fight it. Get up, do something calm, and go back when you are sleepy.',
          'Verzet je er niet tegen. Sta op, doe iets rustigs en ga terug als je slaperig bent.',
        ],
      },
      {
        id: 'bathroom',
        text: ['I need the bathroom', 'Ik moet naar de wc'],
        tip: [
          'Drink most of what you drink before the evening. Is it more than twice a night? Ask your doctor.',
          'Drink het meeste overdag. Moet je er meer dan twee keer per nacht uit? Vraag je huisarts.',
        ],
      },
    ],
  },
  'a-3': {
    title: ['When is your last coffee or cola?', 'Wanneer drink je je laatste koffie of cola?'],
    text: [
      'Caffeine is also in black and green tea, in energy drinks and in dark chocolate.',
      'Cafeïne zit ook in zwarte en groene thee, energiedrank en pure chocolade.',
    ],
    maxAnswers: 1,
    answers: [
      {
        id: 'noon',
        text: ['Before two in the afternoon, or never', 'Vóór twee uur ’s middags, of nooit'],
        tip: ['With caffeine you are doing just fine.', 'Met cafeïne doe je het al goed.'],
      },
      {
        id: 'afternoon',
        text: ['Later in the afternoon', 'Later op de middag'],
        tip: [
          'Try a week with your last coffee at lunch. After six hours, half of the caffeine is still there.',
          'Probeer een week lang je laatste koffie bij de lunch. Na zes uur is de helft van de cafeïne er nog.',
        ],
      },
      {
        id: 'evening',
        text: ['In the evening', '’s Avonds'],
        tip: [
          'Swap your evening coffee for something without caffeine, and see after a week what it does.',
          'Ruil je koffie van ’s avonds voor iets zonder cafeïne en kijk na een week wat het doet.',
        ],
      },
    ],
  },
  'a-4': {
    title: ['How would you like to wind down?', 'Hoe kom je graag tot rust?'],
    maxAnswers: 2,
    answers: [
      {
        id: 'tea',
        text: ['With a cup of tea', 'Met een kop thee'],
        tip: [
          'Make a ritual of it: the same cup, the same chair, no screen.',
          'Maak er een ritueel van: dezelfde kop, dezelfde stoel, geen scherm.',
        ],
        category: 'herbal-tea',
      },
      {
        id: 'scent',
        text: ['With a scent I like', 'Met een fijne geur'],
        tip: [
          'Use your scent only in the evening, then it comes to mean: the day is done.',
          'Gebruik je geur alleen ’s avonds, dan gaat die betekenen: de dag is klaar.',
        ],
        category: 'candles-sprays',
      },
      {
        id: 'bath',
        text: ['In a warm bath or shower', 'In een warm bad of onder de douche'],
        tip: [
          'Take it an hour or two before bed: you get sleepy as your body cools down again.',
          'Doe het een of twee uur voor het slapen: je wordt slaperig als je lichaam weer afkoelt.',
        ],
        category: 'shower-soap',
      },
      {
        id: 'care',
        text: ['By taking care of my skin', 'Door mijn huid te verzorgen'],
        tip: [
          'Two minutes are enough, if you take them slowly.',
          'Twee minuten zijn genoeg, als je rustig aan doet.',
        ],
        category: 'moisturisers',
      },
    ],
  },
}

/**
 * The name is the key in the campaigns map and what requests send; the prefix starts the ids of
 * areas and answers. The steps must equal the highest question number: with 3, the link on "a-3"
 * would go to the results and skip "a-4", and with 5, the link on "a-4" would ask for a question
 * that does not exist. A card's theme chooses its picture and forms its id, so no two cards may
 * share one. The categories under results apply only when no chosen answer names one, which here
 * means that the last question was left unanswered.
 */
export const sleepRoutine: Campaign = {
  name: 'sleep-routine',
  prefix: 'sleep',
  theme: { light: '#d4e4f2', mid: '#aacae6', dark: '#00594c' },
  title: ['Your sleep routine', 'Jouw slaaproutine'],
  steps: 4,
  questions,
  hero: {
    title: ['Find your sleep routine', 'Vind jouw slaaproutine'],
    blurb: [
      'Small changes in the evening often do more than you think. Which ones suit you?',
      'Kleine veranderingen in de avond doen vaak meer dan je denkt. Welke passen bij jou?',
    ],
    disclaimer: [
      'This quiz is no medical advice. Have you slept badly for weeks? Talk to your doctor.',
      'Deze quiz is geen medisch advies. Slaap je al weken slecht? Ga naar je huisarts.',
    ],
    duration: '2',
    picture: 'sleep',
  },
  cards: [
    {
      theme: 'sleep',
      text: ['Four short questions about your evening', 'Vier korte vragen over je avond'],
    },
    { theme: 'herbal-tea', text: ['Tips that cost nothing', 'Tips die niets kosten'] },
    {
      theme: 'candles-sprays',
      text: ['A few things that go with them', 'Een paar dingen die erbij passen'],
    },
  ],
  results: {
    title: ['A calmer evening starts here', 'Een rustigere avond begint hier'],
    picture: 'herbal-tea',
    bundle: ['For your new last hour', 'Voor je nieuwe laatste uur'],
    categories: ['herbal-tea', 'candles-sprays'],
    spotlight: ['From our evening shelf', 'Van onze avondplank'],
    spotlightFrom: 'sleep',
    caution: [
      'Ask your pharmacist first if you are pregnant or take medicines.',
      'Vraag het eerst aan je apotheker als je zwanger bent of medicijnen gebruikt.',
    ],
    article: 'leafline-sleep-rhythm',
    images: ['Make yourself comfortable', 'Maak het je gemakkelijk'],
  },
}
