import type { Campaign } from './types'

/**
 * Its questions have the same keys as the other campaign's but branch differently, which shows any mix-up of the two.
 */
export const skinRoutine: Campaign = {
  name: 'skin-routine',
  prefix: 'skin',
  theme: { light: '#fde8c4', mid: '#fcd189', dark: '#00594c' },
  title: ['Your skin routine', 'Jouw huidroutine'],
  steps: 3,
  questions: {
    'a-1': {
      title: ['How does your skin feel by noon?', 'Hoe voelt je huid halverwege de dag?'],
      maxAnswers: 1,
      answers: [
        {
          id: 'dry',
          text: ['Tight and dry', 'Strak en droog'],
          tip: [
            'Put your cream on while your skin is still a little damp. It keeps the water in.',
            'Breng je crème aan als je huid nog een beetje vochtig is. Zo blijft het vocht erin.',
          ],
          category: 'moisturisers',
          next: { nextQuestionGroup: 'b', nextQuestionNumber: '2' },
        },
        {
          id: 'shiny',
          text: ['Shiny, above all on the forehead', 'Glimmend, vooral op het voorhoofd'],
          tip: [
            'Wash your face twice a day and no more: skin that is washed too often shines sooner.',
            'Was je gezicht twee keer per dag en niet vaker: een huid die te vaak gewassen wordt, glimt eerder.',
          ],
          category: 'cleansers',
        },
        {
          id: 'fine',
          text: ['Just fine', 'Gewoon goed'],
          tip: ['Change nothing that works.', 'Verander niets aan wat werkt.'],
        },
      ],
    },
    'a-2': {
      title: ['What do you do in the morning?', 'Wat doe je ’s ochtends?'],
      // Some campaigns were entered with text in this field.
      maxAnswers: '2',
      answers: [
        {
          id: 'water',
          text: ['Water, and out of the door', 'Water, en de deur uit'],
          tip: [
            'Add one thing: sunscreen. No cream does more for your skin in the long run.',
            'Voeg één ding toe: zonnebrand. Geen crème doet op den duur meer voor je huid.',
          ],
          category: 'sun-care',
        },
        {
          id: 'cleanse',
          text: ['Cleanser or foam', 'Reiniger of schuim'],
          tip: [
            'In the morning lukewarm water will often do. Keep the cleanser for the evening.',
            '’s Ochtends is lauw water vaak genoeg. Bewaar de reiniger voor de avond.',
          ],
        },
        {
          id: 'layers',
          text: ['Three layers or more', 'Drie lagen of meer'],
          tip: [
            'From thin to thick, and a minute between the layers.',
            'Van dun naar dik, met een minuut tussen de lagen.',
          ],
          category: 'serums-oils',
        },
      ],
    },
    'b-2': {
      title: ['Where is it driest?', 'Waar is je huid het droogst?'],
      maxAnswers: '2',
      answers: [
        {
          id: 'face',
          text: ['On my cheeks', 'Op mijn wangen'],
          tip: [
            'Leave out perfume for two weeks and see what it does.',
            'Laat parfum twee weken weg en kijk wat het doet.',
          ],
        },
        {
          id: 'lips',
          text: ['On my lips', 'Op mijn lippen'],
          tip: [
            'Do not lick them, however tempting: that dries them out.',
            'Niet aflikken, hoe verleidelijk ook: daar worden ze droog van.',
          ],
          category: 'lip-care',
        },
        {
          id: 'hands',
          text: ['On my hands', 'Op mijn handen'],
          tip: ['Put a tube beside each tap that you use.', 'Leg een tube naast elke kraan die je gebruikt.'],
          category: 'hand-foot-care',
        },
      ],
    },
    'a-3': {
      title: ['How much time do you have in the evening?', 'Hoeveel tijd heb je ’s avonds?'],
      maxAnswers: 1,
      answers: [
        {
          id: 'one-minute',
          text: ['One minute', 'Eén minuut'],
          tip: [
            'Cleanse, cream, done. Every evening beats once a week in full.',
            'Reinigen, crème, klaar. Elke avond even is beter dan één keer per week uitgebreid.',
          ],
        },
        {
          id: 'five-minutes',
          text: ['Five minutes', 'Vijf minuten'],
          tip: [
            'Enough for a mask once a week, in place of the cream.',
            'Genoeg voor één keer per week een masker, in plaats van de crème.',
          ],
          category: 'face-masks',
        },
      ],
    },
  },
  hero: {
    title: ['Find your skin routine', 'Vind jouw huidroutine'],
    blurb: [
      'Three steps are enough for most people. Which three are yours?',
      'Voor de meeste mensen zijn drie stappen genoeg. Welke drie zijn die van jou?',
    ],
    disclaimer: [
      'Does your skin itch or hurt? Show it to your doctor first.',
      'Jeukt je huid of doet die pijn? Laat er eerst je huisarts naar kijken.',
    ],
    duration: '1',
    picture: 'skin-care',
  },
  cards: [
    { theme: 'cleansers', text: ['Three short questions', 'Drie korte vragen'] },
    {
      theme: 'moisturisers',
      text: ['A routine that fits your day', 'Een routine die bij je dag past'],
    },
  ],
  results: {
    title: ['Less is more', 'Minder is meer'],
    picture: 'moisturisers',
    bundle: ['Your three steps', 'Jouw drie stappen'],
    categories: ['cleansers', 'moisturisers', 'sun-care'],
    spotlight: ['Loved by many skins', 'Geliefd bij veel huiden'],
    spotlightFrom: 'skin-care',
    caution: ['Try a little on your arm first.', 'Probeer eerst een beetje op je arm.'],
    article: 'leafline-calm-skin',
    images: ['Take a moment', 'Neem even de tijd'],
  },
}
