/*
 * Holds the wording that depends on what a product is used for rather than on the product itself,
 * each piece a pair with English first and Dutch second. The table at the end is keyed by use, and
 * its entries mix wording of their own with pairs declared above it that several uses have in
 * common. Those pairs are shared by reference and read while the module loads, so they must stand
 * before the table and must not be changed in place. Nothing here picks a language: a reader looks
 * up a use, then a field, then one half of the pair.
 */
import type { Use } from './kinds'
import type { Words } from '../core/words'

/** Products with the same use share these texts. */
type UseTexts = {
  /** The fallback for an ingredient that has no effect text of its own. */
  effect: Words
  /**
   * A loose phrase without a closing full stop, unlike about and howToUse, which end as sentences
   * do. The Dutch need not be literal: for sport it adds what the before, during and after refer
   * to.
   */
  strapline: Words
  /**
   * Speaks for all products of the use at once, so it can only promise what holds for each of
   * them. The tea text mentions bags without plastic, for example, and would be wrong for a loose
   * tea filed under the same use.
   */
  about: Words
  /**
   * Doses and times are fixed text and do not follow the size of a product: sport says one scoop
   * with 250 ml whatever the tub holds. Both languages repeat the numbers, so change them in
   * pairs.
   */
  howToUse: Words
  /**
   * Carries real warnings for some uses, such as traces of nuts for food or undiluted oil for
   * scent, and mere tips for others, such as compost for tea. Code that shows it cannot treat it
   * as decoration that may be dropped.
   */
  goodToKnow: Words
  /** The ingredients besides the main one. */
  otherIngredients: Words
  /**
   * Storage advice, in some entries with a period after opening: three days for drink, four weeks
   * for food, 12 months for care. The period exists only inside the sentence, so code that needs
   * it as a number cannot take it from here.
   */
  keep: Words
  /**
   * A list of pairs, so pros[0] is the first label in both languages and pros[0][0] its English
   * half. Entries have two or three: remedy, drink and scent have two. The type sets no length, so
   * a reader should not count on a third.
   */
  pros: Words[]
  /**
   * Each entry has two, though the type would also accept none. Many labels name a topic and not a
   * verdict, so it is the list that makes them good or bad: taste is a plus for food and a minus
   * for remedy.
   */
  cons: Words[]
}

/**
 * Shared by supplement, sport, tea and single. A change made for one of them, for instance to the
 * part about children, reaches the other three as well; give a use its own pair if only that one
 * has to differ.
 */
const dry: Words = [
  'Store in a cool, dry place, out of reach of children.',
  'Koel, droog en buiten bereik van kinderen bewaren.',
]
/**
 * Shared by supplement and remedy. Sport also speaks of a varied diet but has its own text without
 * the advice to ask a doctor, so an edit here does not reach it.
 */
const varied: Words = [
  'A food supplement does not replace a varied diet. Ask your doctor first if you are pregnant, breastfeeding or take medicines.',
  'Een voedingssupplement vervangt geen gevarieerde voeding. Overleg eerst met je arts als je zwanger bent, borstvoeding geeft of medicijnen gebruikt.',
]
/**
 * Begins with a comma because it continues a list that the main ingredient opens: after "Oats" it
 * reads "Oats, and what the pack tells, with allergens in bold". Without the comma the two would
 * run together. It names no ingredient itself, so food, drink and tea can share it.
 */
const seeThePack: Words = [
  ', and what the pack tells, with allergens in bold',
  ', en wat de verpakking vermeldt, met allergenen vetgedrukt',
]
/**
 * A plus for supplement and remedy. Labels such as this one are constants because more than one
 * use lists them; those that belong to a single use are written out in the table.
 */
const easy: Words = ['Easy to use', 'Makkelijk in gebruik']
/**
 * Appears only among the pros. The Dutch names the relation between price and quality without
 * calling it good, so the list it stands in has to supply the judgement.
 */
const value: Words = ['Value for money', 'Prijs-kwaliteit']
/**
 * A plus for sport, food, drink and tea, but a minus for remedy. Rewording it to something
 * positive, such as "Good taste", would turn the remedy entry into nonsense.
 */
const taste: Words = ['Taste', 'Smaak']
/**
 * The label, not to be confused with the use of the same name, which is a key in the table below.
 * The entry for that use lists this label among its own pros.
 */
const scent: Words = ['Scent', 'Geur']
/**
 * Appears only among the cons, as the counterpart of value. No entry lists the two under the same
 * heading, but supplement, food and single have one on each side.
 */
const price: Words = ['Price', 'Prijs']
/**
 * A minus for each use except remedy, food and scent.
 */
const packaging: Words = ['Packaging', 'Verpakking']

/**
 * The Record type makes the compiler demand an entry for each use, and refuse a key that is no
 * use, so a new use in kinds.ts does not compile until its texts are here. Each effect starts with
 * a lower-case verb and has no full stop, as it needs a subject in front: "Camomile" with the
 * remedy text gives "Camomile is harvested in full bloom". Some effects are repeated word for word
 * instead of shared: sport, food, drink and tea have the same one, and so do wash and home, so an
 * edit to one leaves the others as they were.
 */
export const texts: Record<Use, UseTexts> = {
  supplement: {
    effect: ['is chosen for its purity', 'is gekozen om de zuiverheid'],
    strapline: ['A small habit, every day', 'Een kleine gewoonte, elke dag'],
    about: [
      'Carefully dosed and easy to fit into your day, at breakfast or on the go.',
      'Zorgvuldig gedoseerd en makkelijk in te passen in je dag, bij het ontbijt of onderweg.',
    ],
    howToUse: [
      'Take one portion a day with a glass of water, ideally with a meal. Do not take more than the recommended amount.',
      'Neem één portie per dag met een glas water, het liefst bij een maaltijd. Neem niet meer dan de aanbevolen hoeveelheid.',
    ],
    goodToKnow: varied,
    otherIngredients: [
      ', cellulose, rice flour, vegetable magnesium salts',
      ', cellulose, rijstmeel, plantaardige magnesiumzouten',
    ],
    keep: dry,
    pros: [easy, value, ['Easy to swallow', 'Makkelijk door te slikken']],
    cons: [packaging, price],
  },
  remedy: {
    effect: ['is harvested in full bloom', 'wordt in volle bloei geoogst'],
    strapline: ['From fresh herbs', 'Van verse kruiden'],
    about: [
      'Made from herbs that are processed within a day of the harvest, by a recipe that has hardly changed.',
      'Gemaakt van kruiden die binnen een dag na de oogst worden verwerkt, volgens een recept dat nauwelijks is veranderd.',
    ],
    howToUse: [
      'Shake well. Take 15 drops or one spoonful in a little water, up to three times a day.',
      'Goed schudden. Neem tot driemaal daags 15 druppels of één lepel in een beetje water.',
    ],
    goodToKnow: varied,
    otherIngredients: [', water, vegetable glycerine', ', water, plantaardige glycerine'],
    keep: [
      'Keep in the fridge after opening and use within six weeks.',
      'Na opening in de koelkast bewaren en binnen zes weken gebruiken.',
    ],
    pros: [easy, ['Natural ingredients', 'Natuurlijke ingrediënten']],
    cons: [taste, price],
  },
  sport: {
    effect: ['gives a full, natural flavour', 'geeft een volle, natuurlijke smaak'],
    strapline: ['For before, during and after', 'Voor, tijdens en na het sporten'],
    about: [
      'Mixes smoothly with water or a plant drink, and every batch is tested for substances that athletes may not take.',
      'Mengt soepel met water of een plantaardige drank, en elke partij wordt getest op stoffen die sporters niet mogen gebruiken.',
    ],
    howToUse: [
      'Mix one scoop with 250 ml of cold water and shake for 20 seconds. Drink straight away.',
      'Meng één schep met 250 ml koud water en schud 20 seconden. Direct opdrinken.',
    ],
    goodToKnow: [
      'Goes best with a varied diet, enough sleep and plenty of water.',
      'Werkt het best samen met gevarieerde voeding, genoeg slaap en veel water.',
    ],
    otherIngredients: [
      ', natural flavouring, sweetener from stevia, sunflower lecithin',
      ', natuurlijk aroma, zoetstof uit stevia, zonnebloemlecithine',
    ],
    keep: dry,
    pros: [['Mixes well', 'Lost goed op'], taste, value],
    cons: [['Too sweet', 'Te zoet'], packaging],
  },
  food: {
    effect: ['gives a full, natural flavour', 'geeft een volle, natuurlijke smaak'],
    strapline: ['Short list of ingredients, full flavour', 'Weinig ingrediënten, veel smaak'],
    about: [
      'Made without artificial colours or preservatives. Good by itself, and even better shared.',
      'Gemaakt zonder kunstmatige kleurstoffen of conserveermiddelen. Lekker op zichzelf, en nog lekkerder samen.',
    ],
    howToUse: [
      'Eat it as it is, or make it part of a meal: over yoghurt, in a salad or with something warm.',
      'Eet het zo, of maak het deel van een maaltijd: over yoghurt, door een salade of bij iets warms.',
    ],
    goodToKnow: [
      'May contain traces of nuts, sesame, soya and milk.',
      'Kan sporen van noten, sesam, soja en melk bevatten.',
    ],
    otherIngredients: seeThePack,
    keep: [
      'Close well after opening and use within four weeks.',
      'Na opening goed sluiten en binnen vier weken gebruiken.',
    ],
    pros: [taste, ['Good ingredients', 'Goede ingrediënten'], value],
    cons: [price, ['Small portion', 'Kleine portie']],
  },
  drink: {
    effect: ['gives a full, natural flavour', 'geeft een volle, natuurlijke smaak'],
    strapline: ['Best served cold', 'Koud het lekkerst'],
    about: [
      'Light and fresh, with nothing added that you would not have at home.',
      'Licht en fris, zonder toevoegingen die je thuis niet zou hebben.',
    ],
    howToUse: ['Chill, shake gently and pour.', 'Koelen, zachtjes schudden en inschenken.'],
    goodToKnow: [
      'A little sediment is natural: no harm, all flavour.',
      'Wat bezinksel is natuurlijk: het kan geen kwaad en zit vol smaak.',
    ],
    otherIngredients: seeThePack,
    keep: [
      'Keep in the fridge after opening and drink within three days.',
      'Na opening in de koelkast bewaren en binnen drie dagen opdrinken.',
    ],
    pros: [taste, ['Refreshing', 'Verfrissend']],
    cons: [price, packaging],
  },
  tea: {
    effect: ['gives a full, natural flavour', 'geeft een volle, natuurlijke smaak'],
    strapline: ['Put the kettle on', 'Zet de ketel maar op'],
    about: [
      'Whole leaves and cut herbs, in bags without plastic. For a quiet cup at any hour.',
      'Hele blaadjes en gesneden kruiden, in zakjes zonder plastic. Voor een rustig kopje op elk moment.',
    ],
    howToUse: [
      'Pour on freshly boiled water and leave to brew for 5 to 8 minutes. Green tea likes 80 °C and 3 minutes.',
      'Overgiet met vers gekookt water en laat 5 tot 8 minuten trekken. Groene thee houdt van 80 °C en 3 minuten.',
    ],
    goodToKnow: ['Bags and string may go on the compost.', 'Zakje en touwtje mogen bij het gft.'],
    otherIngredients: seeThePack,
    keep: dry,
    pros: [taste, scent, value],
    cons: [['Flavour is mild', 'Smaak is mild'], packaging],
  },
  care: {
    effect: ['cares for the skin', 'verzorgt de huid'],
    strapline: ['Kind to skin, kind to nature', 'Lief voor je huid en voor de natuur'],
    about: [
      'A light formula that sinks in quickly and leaves nothing sticky behind. Tested on volunteers, never on animals.',
      'Een lichte formule die snel intrekt en niet plakt. Getest op vrijwilligers, nooit op dieren.',
    ],
    howToUse: [
      'Apply a small amount to clean, dry skin and massage in gently. Use as often as you like.',
      'Breng een beetje aan op een schone, droge huid en masseer zachtjes in. Gebruik zo vaak als je wilt.',
    ],
    goodToKnow: [
      'Try a little on the inside of your arm first if your skin is sensitive.',
      'Probeer bij een gevoelige huid eerst een beetje op de binnenkant van je arm.',
    ],
    otherIngredients: [
      ', Aqua, Glycerin, Caprylic/Capric Triglyceride, Cetearyl Alcohol, Tocopherol',
      ', Aqua, Glycerin, Caprylic/Capric Triglyceride, Cetearyl Alcohol, Tocopherol',
    ],
    keep: ['Use within 12 months after opening.', 'Gebruik binnen 12 maanden na opening.'],
    pros: [['Moisturising', 'Hydraterend'], scent, ['Absorbs quickly', 'Trekt snel in']],
    cons: [packaging, price],
  },
  wash: {
    effect: ['gives a fresh, natural scent', 'geeft een frisse, natuurlijke geur'],
    strapline: ['Clean, without the squeak', 'Schoon zonder uit te drogen'],
    about: [
      'Washes gently with cleansers from coconut and sugar, and rinses off without a trace.',
      'Reinigt mild met wasactieve stoffen uit kokos en suiker en spoelt helemaal uit.',
    ],
    howToUse: [
      'Lather with a little water, leave on for a moment and rinse well. Avoid contact with the eyes.',
      'Laat schuimen met een beetje water, even laten zitten en goed uitspoelen. Vermijd contact met de ogen.',
    ],
    goodToKnow: [
      'The bottle is made from recycled plastic and can be recycled again.',
      'De fles is van gerecycled plastic en kan opnieuw gerecycled worden.',
    ],
    otherIngredients: [
      ', Aqua, Coco-Glucoside, Glycerin, Sodium Cocoyl Glutamate, Citric Acid',
      ', Aqua, Coco-Glucoside, Glycerin, Sodium Cocoyl Glutamate, Citric Acid',
    ],
    keep: ['Use within 12 months after opening.', 'Gebruik binnen 12 maanden na opening.'],
    pros: [scent, ['Gentle', 'Mild'], value],
    cons: [['Little foam', 'Weinig schuim'], packaging],
  },
  single: {
    effect: ['is soft on the skin', 'is zacht voor de huid'],
    strapline: ['Soft where it matters', 'Zacht waar het telt'],
    about: [
      'Made from renewable fibres, without chlorine, perfume or lotion.',
      'Gemaakt van hernieuwbare vezels, zonder chloor, parfum of lotion.',
    ],
    howToUse: [
      'Use once and put in the bin. Never flush it away.',
      'Eenmaal gebruiken en bij het restafval doen. Nooit doorspoelen.',
    ],
    goodToKnow: [
      'The wrapping is made from sugar cane and goes with the plastic waste.',
      'De verpakking is van suikerriet en mag bij het plastic afval.',
    ],
    otherIngredients: [', wood pulp from certified forests', ', houtpulp uit gecertificeerde bossen'],
    keep: dry,
    pros: [['Soft', 'Zacht'], ['Absorbs well', 'Neemt goed op'], value],
    cons: [price, packaging],
  },
  scent: {
    effect: ['gives a warm, relaxing scent', 'geeft een warme, ontspannende geur'],
    strapline: ['A room that breathes out', 'Een kamer om op adem te komen'],
    about: [
      'Pure plant oils and nothing synthetic, for a scent that stays in the background.',
      'Pure plantenoliën en niets synthetisch, voor een geur die op de achtergrond blijft.',
    ],
    howToUse: [
      'Use in a room that you can air. A few drops in a diffuser, or one hour of burning, are enough.',
      'Gebruik in een ruimte die je kunt luchten. Een paar druppels in een diffuser of een uur branden is genoeg.',
    ],
    goodToKnow: [
      'Keep away from children and pets. Do not put undiluted oil on the skin.',
      'Buiten bereik van kinderen en huisdieren houden. Breng geen onverdunde olie op de huid aan.',
    ],
    otherIngredients: [', Linalool, Limonene', ', Linalool, Limonene'],
    keep: ['Store upright and away from sunlight.', 'Rechtop en uit het zonlicht bewaren.'],
    pros: [scent, ['Lasts long', 'Gaat lang mee']],
    cons: [price, ['Scent is strong', 'Geur is sterk']],
  },
  home: {
    effect: ['gives a fresh, natural scent', 'geeft een frisse, natuurlijke geur'],
    strapline: ['Cleans well, breaks down fast', 'Maakt goed schoon, breekt snel af'],
    about: [
      'Plant-based and concentrated, so that a little goes a long way. Safe for septic tanks.',
      'Plantaardig en geconcentreerd, dus een beetje is genoeg. Geschikt voor septic tanks.',
    ],
    howToUse: [
      'Follow the dose on the pack. For stains, apply directly and leave for five minutes.',
      'Volg de dosering op de verpakking. Bij vlekken direct aanbrengen en vijf minuten laten inwerken.',
    ],
    goodToKnow: [
      'You can refill the bottle in many of our stores.',
      'In veel van onze winkels kun je de fles navullen.',
    ],
    otherIngredients: [
      ', 5 to 15% non-ionic surfactants, under 5% soap',
      ', 5 tot 15% niet-ionogene oppervlakteactieve stoffen, minder dan 5% zeep',
    ],
    keep: ['Keep out of reach of children.', 'Buiten bereik van kinderen bewaren.'],
    pros: [['Cleans well', 'Maakt goed schoon'], scent, value],
    cons: [['Stubborn stains', 'Hardnekkige vlekken'], packaging],
  },
}
