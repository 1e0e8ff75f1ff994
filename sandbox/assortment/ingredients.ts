/*
 * Builds two lookup tables, one of ingredients and one of flavours, in which an entry pairs a
 * bilingual name with a picture motif and a colour. Texts are pairs with English first and Dutch
 * second, and that order has to hold throughout. Ingredient entries go through one small builder,
 * which joins the name and motif to up to two effect phrases. Phrases that suit several
 * ingredients are constants declared above the table, so a change to one reaches all its users;
 * the rest are written inline. The key types at the end are derived from the tables, so adding an
 * entry also extends the type.
 */
import type { MotifName } from '../pictures/motifs'
import type { Words } from '../core/words'

/** These phrases follow an ingredient's name: one for food and drink, one for skin and home products. */
type Effects = { eaten?: Words; applied?: Words }

/**
 * Both effect phrases stay optional here, so code that reads `eaten` or `applied` has to cope with
 * undefined. The entries for fig and frankincense have neither phrase, and many others have just
 * one. The motif has to be a name that the picture code knows, which the compiler checks.
 */
export type Substance = Effects & { name: Words; motif: MotifName; colour: string }

/**
 * Takes the colour as bare hex digits and adds the hash itself, so 'e0606a' becomes '#e0606a'.
 * Passing a colour that already has a hash would double it. The effects are spread first, so the
 * explicit name, motif and colour would win if the effects object ever carried the same keys.
 */
const substance = (motif: MotifName, colour: string, name: Words, effects: Effects): Substance => ({
  ...effects,
  name,
  motif,
  colour: `#${colour}`,
})

/**
 * Like the other shared phrases, this starts with a lower-case verb and has no full stop, because
 * it continues a sentence that the ingredient's name begins: "vitamin C" plus this text. Vitamin C
 * and zinc share it.
 */
const immunity: Words = [
  'contributes to the normal function of the immune system',
  'draagt bij aan de normale werking van het immuunsysteem',
]
/**
 * The verb is singular, as in the other shared phrases, so it fits names such as "magnesium" or "a
 * balanced blend of vitamins". An ingredient with a plural English name needs its own wording: the
 * `creatine` entry is named "amino acids" and therefore has an inline phrase with "dissolve" and
 * "have".
 */
const lessTired: Words = [
  'contributes to a reduction of tiredness and fatigue',
  'draagt bij aan minder vermoeidheid',
]
/**
 * Vitamin D and calcium share this. It speaks of bones only, so an ingredient with a different
 * effect needs another phrase rather than a wider wording here, which would change both entries at
 * once.
 */
const strongBones: Words = [
  'contributes to the maintenance of normal bones',
  'draagt bij aan het behoud van normale botten',
]
/**
 * States a tradition of use and not an effect, unlike the "contributes to" phrases above. Keep
 * that difference when rewording, since six plants take this text, from ashwagandha to lemon balm.
 */
const evening: Words = ['has long been taken in the evening', 'wordt van oudsher ’s avonds gebruikt']
/**
 * Another phrase about tradition, shared by echinacea, elderberry, propolis and sage. It names the
 * season without promising any result.
 */
const winter: Words = [
  'has long been used in the cold months',
  'wordt van oudsher in de koude maanden gebruikt',
]
/**
 * Ginger, peppermint, fennel and papaya use this as their eaten phrase. Peppermint pairs it with a
 * different applied phrase, which shows why the two texts are kept apart: what fits a tea would
 * not fit a shower gel.
 */
const afterMeals: Words = ['is a classic after a good meal', 'is een klassieker na een goede maaltijd']
/**
 * The first of four phrases that appear only under `applied`. Camomile, calendula, aloe and oats
 * share it, and three of them also have an eaten phrase of their own.
 */
const soothes: Words = ['soothes and protects', 'kalmeert en beschermt']
/**
 * Mentions both skin and hair, so the one text suits a cream as well as a shampoo. Foods such as
 * almond, honey and olive oil use it too, next to a separate eaten phrase.
 */
const softens: Words = ['softens dry skin and hair', 'maakt droge huid en droog haar zacht']
/**
 * Used under `applied` for green tea, cucumber and the entry with the key `lime`, whose displayed
 * name is bergamot.
 */
const refreshes: Words = ['refreshes without drying out the skin', 'verfrist zonder de huid uit te drogen']
/**
 * Used under `applied` for zinc, tea tree and charcoal. For zinc it stands beside the immune
 * system phrase, so a mix-up of the two fields would put a cleaning claim on a food supplement.
 */
const clears: Words = ['cleans deeply but gently', 'reinigt diep en toch mild']
/**
 * The word "naturally" limits this to ingredients that contain fibre themselves, such as chicory,
 * psyllium, chia and oats. It describes the ingredient; the grams of fibre in a nutrition table
 * come from the product's category instead.
 */
const fibre: Words = ['is naturally rich in fibre', 'is van nature rijk aan vezels']
/**
 * Covers plants and dairy alike, from quinoa and chickpea to whey. "Is a source of" also reads
 * well after "pea protein", where "contains protein" would be odd.
 */
const protein: Words = [
  'is a source of protein, which helps muscles grow',
  'is een bron van eiwit, dat helpt bij de groei van spieren',
]
/**
 * The most widely shared phrase in the table, used mainly for fruit and also for tomato and
 * elderflower. It speaks of harvest and flavour and makes no health claim, so a new fruit can
 * usually take it unchanged.
 */
const ripe: Words = ['is picked ripe, for its full flavour', 'wordt rijp geplukt, voor de volle smaak']
/**
 * Nuts, sesame, cocoa and coffee share this as their eaten phrase. It describes how the ingredient
 * is prepared, so it does not fit one that is sold raw.
 */
const roasted: Words = [
  'is roasted slowly in small batches',
  'wordt langzaam en in kleine porties geroosterd',
]
/**
 * Meant for ingredients that contain caffeine, such as green and black tea. The `caffeine` entry
 * has its own shorter phrase, because "natural caffeine contains caffeine" would make no sense.
 */
const alert: Words = ['contains caffeine, which helps you to stay alert', 'bevat cafeïne, die je alert houdt']

/**
 * Describes a scent, so it fits either use: eucalyptus has it under both `eaten` and `applied`,
 * while peppermint has it only under `applied`.
 */
const clear: Words = ['has a clear, fresh scent', 'heeft een heldere, frisse geur']
/**
 * Bamboo uses this for both fields. It is about the plant and not about an effect on the body,
 * which is why one text can serve a food and a household article.
 */
const regrows: Words = ['grows back within weeks', 'groeit binnen enkele weken terug']
/**
 * "Opening" refers to opening the nut, as coconut is the one entry that uses this. An ingredient
 * that is not cracked or cut open needs different words; olive oil, for example, has its own
 * phrase about the day of the harvest.
 */
const pressed: Words = [
  'is pressed within hours of opening',
  'wordt binnen enkele uren na het openen geperst',
]
/**
 * Seaweed and sea salt use this under both fields, so any rewording has to make sense for
 * something eaten and for something put on the skin.
 */
const minerals: Words = ['is naturally rich in minerals', 'is van nature rijk aan mineralen']

/**
 * The keys are internal handles and may differ from the names shown: `spinach` is displayed as
 * folate, `lime` as bergamot and `cloud` as a plant-based soap. Look at the name pair before
 * reusing an entry. With `satisfies` the compiler checks each entry but still remembers the exact
 * keys; a plain `Record<string, Substance>` annotation would reduce them to string, and misspelt
 * ingredient names would go unnoticed.
 */
export const ingredients = {
  multivitamin: substance(
    'heart',
    'e0606a',
    ['a balanced blend of vitamins', 'een evenwichtige mix van vitamines'],
    { eaten: lessTired },
  ),
  vitaminC: substance('citrus', 'f0a02f', ['vitamin C', 'vitamine C'], {
    eaten: immunity,
    applied: ['gives tired skin its glow back', 'geeft een vermoeide huid haar glans terug'],
  }),
  vitaminD: substance('sun', 'f4b93a', ['vitamin D', 'vitamine D'], { eaten: strongBones }),
  vitaminB: substance('bolt', 'e9803f', ['vitamin B', 'vitamine B'], { eaten: lessTired }),
  magnesium: substance('crystal', '7fb7be', ['magnesium', 'magnesium'], { eaten: lessTired }),
  iron: substance('drop', 'b5483f', ['iron', 'ijzer'], { eaten: lessTired }),
  zinc: substance('crystal', '8f9fc4', ['zinc', 'zink'], { eaten: immunity, applied: clears }),
  calcium: substance('crystal', 'c3cfd2', ['calcium', 'calcium'], { eaten: strongBones }),
  fishOil: substance('drop', 'e9b949', ['fish oil', 'visolie'], {
    eaten: [
      'contains EPA and DHA, which contribute to the normal function of the heart',
      'bevat EPA en DHA, die bijdragen aan de normale werking van het hart',
    ],
  }),
  algae: substance('waves', '4f9f8f', ['seaweed', 'zeewier'], { eaten: minerals, applied: minerals }),
  bacteria: substance('cells', '7fbf9f', ['a blend of live cultures', 'een mix van levende culturen'], {
    eaten: [
      'reaches the gut in acid-resistant capsules',
      'komt in maagsapresistente capsules in de darm aan',
    ],
  }),
  collagen: substance('drops', 'e8a2a8', ['hydrolysed collagen', 'gehydrolyseerd collageen'], {
    eaten: ['dissolves in hot and cold drinks', 'lost op in warme en koude dranken'],
  }),
  turmeric: substance('root', 'e39a2d', ['turmeric', 'kurkuma'], {
    eaten: ['is combined with piperine from black pepper', 'is gecombineerd met piperine uit zwarte peper'],
  }),
  ginger: substance('root', 'd9a55a', ['ginger', 'gember'], { eaten: afterMeals }),
  beetroot: substance('root', '8f2f5a', ['beetroot', 'rode biet'], {
    eaten: ['is naturally high in nitrate', 'is van nature rijk aan nitraat'],
  }),
  ashwagandha: substance('root', 'b99c6c', ['ashwagandha', 'ashwagandha'], { eaten: evening }),
  maca: substance('root', 'cdb98a', ['maca', 'maca'], {
    eaten: ['grows high up in the Andes', 'groeit hoog in de Andes'],
  }),
  chicory: substance('bloom', '7d9bd0', ['chicory', 'cichorei'], { eaten: fibre }),
  konjac: substance('root', 'a98a6a', ['konjac root', 'konjacwortel'], { eaten: fibre }),
  valerian: substance('bloom', 'd9a9c0', ['valerian', 'valeriaan'], { eaten: evening }),
  passionflower: substance('bloom', '8f7fc0', ['passionflower', 'passiebloem'], { eaten: evening }),
  lavender: substance('spike', '9a86c8', ['lavender', 'lavendel'], { eaten: evening }),
  camomile: substance('daisy', 'fbf7ee', ['camomile', 'kamille'], { eaten: evening, applied: soothes }),
  calendula: substance('daisy', 'f0982f', ['calendula', 'calendula'], { applied: soothes }),
  echinacea: substance('daisy', 'c86a9a', ['echinacea', 'echinacea'], { eaten: winter }),
  manuka: substance('daisy', 'f7e3e6', ['manuka blossom', 'manukabloesem'], {
    eaten: ['flowers for only a few weeks a year', 'bloeit maar een paar weken per jaar'],
  }),
  elderflower: substance('daisy', 'fdfaea', ['elderflower', 'vlierbloesem'], { eaten: ripe }),
  elderberry: substance('berries', '4b2f5e', ['elderberry', 'vlierbes'], { eaten: winter }),
  propolis: substance('honeycomb', 'b9752a', ['propolis', 'propolis'], { eaten: winter }),
  sage: substance('leaves', '8fa98a', ['sage', 'salie'], { eaten: winter }),
  peppermint: substance('leaves', '5fae7a', ['peppermint', 'pepermunt'], {
    eaten: afterMeals,
    applied: clear,
  }),
  spinach: substance('leaves', '4f8f4a', ['folate', 'folaat'], { eaten: lessTired }),
  greenTea: substance('leaves', '7fa35a', ['green tea', 'groene thee'], { eaten: alert, applied: refreshes }),
  blackTea: substance('leaves', '8a5a3a', ['black tea', 'zwarte thee'], { eaten: alert }),
  wheatgrass: substance('needles', '6fa84a', ['wheatgrass', 'tarwegras'], {
    eaten: ['is cut young and dried gently', 'wordt jong geoogst en zacht gedroogd'],
  }),
  fennel: substance('needles', '9ab55f', ['fennel', 'venkel'], { eaten: afterMeals }),
  rooibos: substance('needles', 'b5583a', ['rooibos', 'rooibos'], {
    eaten: ['is naturally free from caffeine', 'is van nature vrij van cafeïne'],
  }),
  rosemary: substance('needles', '5a8f7f', ['rosemary', 'rozemarijn'], {
    applied: ['wakes up the scalp and the senses', 'geeft hoofdhuid en zintuigen een frisse start'],
  }),
  teaTree: substance('needles', '4f8f7a', ['tea tree', 'tea tree'], { applied: clears }),
  eucalyptus: substance('roundLeaves', '86ab95', ['eucalyptus', 'eucalyptus'], {
    eaten: clear,
    applied: clear,
  }),
  frankincense: substance('drops', 'd9a95a', ['frankincense', 'wierook'], {}),
  bamboo: substance('leaves', '8fb56a', ['bamboo', 'bamboe'], { eaten: regrows, applied: regrows }),
  psyllium: substance('ear', 'cdb58a', ['psyllium', 'psyllium'], { eaten: fibre }),
  linseed: substance('seeds', '9a6a3f', ['linseed', 'lijnzaad'], { eaten: fibre }),
  chia: substance('seeds', '5a5560', ['chia', 'chiazaad'], { eaten: fibre }),
  pumpkinSeed: substance('seeds', '7f9a5a', ['a mix of seeds', 'een mix van zaden'], { eaten: fibre }),
  quinoa: substance('seeds', 'c99a5a', ['quinoa', 'quinoa'], { eaten: protein }),
  hemp: substance('seeds', '8a9a5a', ['hemp', 'hennep'], { eaten: protein }),
  lentil: substance('seeds', 'd9744a', ['lentil flour', 'linzenmeel'], { eaten: protein }),
  papaya: substance('avocado', 'f0924a', ['papaya', 'papaja'], { eaten: afterMeals }),
  aloe: substance('aloe', '7db38a', ['aloe vera', 'aloë vera'], {
    eaten: ['is pressed from fresh leaves', 'wordt uit verse bladeren geperst'],
    applied: soothes,
  }),
  orange: substance('citrus', 'f08f2f', ['orange', 'sinaasappel'], { eaten: ripe }),
  lemon: substance('citrus', 'f2cf3f', ['lemon', 'citroen'], { eaten: ripe }),
  lime: substance('citrus', '9fc24f', ['bergamot', 'bergamot'], { applied: refreshes }),
  cucumber: substance('citrus', '8fbf7a', ['cucumber', 'komkommer'], { applied: refreshes }),
  watermelon: substance('citrus', 'e8606a', ['watermelon', 'watermeloen'], { eaten: ripe }),
  apple: substance('apple', 'c9403a', ['apple', 'appel'], { eaten: ripe }),
  apricot: substance('apple', 'f0a050', ['apricot', 'abrikoos'], { eaten: ripe }),
  mango: substance('apple', 'f5b53a', ['mango', 'mango'], { eaten: ripe }),
  tomato: substance('apple', 'd9432f', ['tomato', 'tomaat'], { eaten: ripe }),
  fig: substance('apple', '6f4a7a', ['fig', 'vijg'], {}),
  blueberry: substance('berries', '4d4a86', ['blueberry', 'blauwe bes'], { eaten: ripe }),
  blackcurrant: substance('berries', '3f2f52', ['blackcurrant', 'zwarte bes'], { eaten: ripe }),
  cranberry: substance('berries', 'b5303f', ['cranberry', 'cranberry'], { eaten: ripe }),
  cherry: substance('berries', 'a8233a', ['cherry', 'kers'], { eaten: ripe }),
  raspberry: substance('berries', 'd94f72', ['raspberry', 'framboos'], { eaten: ripe }),
  rosehip: substance('berries', 'd9572f', ['rosehip', 'rozenbottel'], {
    eaten: ['is naturally rich in vitamin C', 'is van nature rijk aan vitamine C'],
    applied: softens,
  }),
  grape: substance('berries', '5a2f4a', ['grape must', 'druivenmost'], {
    eaten: ['matures in wooden casks', 'rijpt in houten vaten'],
  }),
  strawberry: substance('strawberry', 'd9433f', ['strawberry', 'aardbei'], { eaten: ripe }),
  hibiscus: substance('bloom', 'c9405a', ['hibiscus', 'hibiscus'], {
    eaten: ['gives a bright, tart flavour', 'geeft een heldere, frisse smaak'],
  }),
  primrose: substance('bloom', 'f2d24a', ['evening primrose oil', 'teunisbloemolie'], {
    eaten: ['is a source of gamma-linolenic acid', 'is een bron van gammalinoleenzuur'],
    applied: softens,
  }),
  rose: substance('rose', 'e8a2a8', ['rose', 'roos'], { applied: softens }),
  bakuchiol: substance('spike', 'a86ab0', ['bakuchiol', 'bakuchiol'], {
    applied: ['is a gentle alternative to retinol', 'is een mild alternatief voor retinol'],
  }),
  hyaluronic: substance('drops', '8fc7dd', ['hyaluronic acid', 'hyaluronzuur'], {
    applied: ['holds moisture in the skin', 'houdt vocht vast in de huid'],
  }),
  charcoal: substance('crystal', '5a6066', ['activated charcoal', 'actieve kool'], { applied: clears }),
  seaSalt: substance('waves', '5fa8c4', ['sea salt', 'zeezout'], { eaten: minerals, applied: minerals }),
  sunMinerals: substance('sun', 'f2a03a', ['zinc oxide', 'zinkoxide'], {
    applied: ['protects from UVA and UVB rays', 'beschermt tegen UVA- en UVB-straling'],
  }),
  shea: substance('nut', 'cda878', ['shea butter', 'sheaboter'], { applied: softens }),
  argan: substance('nut', 'b98a3f', ['argan oil', 'arganolie'], { applied: softens }),
  almond: substance('nut', 'b98150', ['almond', 'amandel'], { eaten: roasted, applied: softens }),
  hazelnut: substance('nut', '9a6238', ['hazelnut', 'hazelnoot'], { eaten: roasted }),
  cashew: substance('nut', 'dcbf92', ['cashew', 'cashewnoot'], { eaten: roasted }),
  walnut: substance('nut', 'a87a4a', ['walnut', 'walnoot'], {
    eaten: ['is a source of omega 3', 'is een bron van omega 3'],
  }),
  peanut: substance('nut', 'cfa05a', ['peanut', 'pinda'], { eaten: protein }),
  date: substance('nut', '7a4326', ['date', 'dadel'], {
    eaten: ['is sweet by nature', 'is van nature zoet'],
  }),
  coconut: substance('coconut', '7c5436', ['coconut', 'kokos'], { eaten: pressed, applied: softens }),
  oats: substance('ear', 'd8b36a', ['oat', 'haver'], { eaten: fibre, applied: soothes }),
  rice: substance('ear', 'dccb9a', ['rice', 'rijst'], {
    eaten: ['is naturally free from gluten', 'is van nature glutenvrij'],
  }),
  cocoa: substance('bean', '6b3d26', ['cocoa', 'cacao'], { eaten: roasted, applied: softens }),
  coffee: substance('bean', '5a3722', ['coffee', 'koffie'], { eaten: roasted }),
  caffeine: substance('bolt', 'd9a02f', ['natural caffeine', 'natuurlijke cafeïne'], {
    eaten: ['helps you to stay alert', 'houdt je alert'],
  }),
  soya: substance('bean', 'cdb77a', ['soya', 'soja'], { eaten: protein }),
  chickpea: substance('bean', 'd9b070', ['chickpea', 'kikkererwt'], { eaten: protein }),
  kidneyBean: substance('bean', '8f3a33', ['kidney bean', 'kidneyboon'], { eaten: protein }),
  pea: substance('cells', '8fbf5a', ['pea protein', 'erwteneiwit'], { eaten: protein }),
  whey: substance('drops', 'dfc9a0', ['whey', 'wei'], { eaten: protein }),
  creatine: substance('bolt', '6fa8d9', ['amino acids', 'aminozuren'], {
    eaten: [
      'dissolve without lumps and have no taste of their own',
      'lossen zonder klontjes op en hebben geen eigen smaak',
    ],
  }),
  honey: substance('honeycomb', 'e8a62c', ['honey', 'honing'], {
    eaten: ['is cold-extracted and never blended', 'wordt koud geslingerd en nooit gemengd'],
    applied: softens,
  }),
  mushroom: substance('mushroom', 'b5673f', ['lion’s mane', 'pruikzwam'], {
    eaten: ['grows on beech wood', 'groeit op beukenhout'],
  }),
  olive: substance('olive', '7f8f3a', ['olive oil', 'olijfolie'], {
    eaten: ['is pressed on the day of the harvest', 'wordt op de dag van de oogst geperst'],
    applied: softens,
  }),
  avocado: substance('avocado', '8fae54', ['avocado', 'avocado'], {
    eaten: ['can take high heat', 'kan hoge temperaturen aan'],
  }),
  cotton: substance('cloud', 'c9dcea', ['organic cotton', 'biologisch katoen'], {
    applied: ['is soft and lets the skin breathe', 'is zacht en laat de huid ademen'],
  }),
  cloud: substance('cloud', 'bcd3e6', ['a plant-based soap', 'een plantaardige zeep'], {
    applied: ['cleans from 20 degrees', 'wast schoon vanaf 20 graden'],
  }),
  vinegar: substance('drops', '9fcbd9', ['spirit vinegar', 'natuurazijn'], {
    applied: ['dissolves limescale', 'lost kalk op'],
  }),
  nettle: substance('leaves', '5a8a4f', ['nettle', 'brandnetel'], {
    eaten: ['is picked young, in spring', 'wordt in het voorjaar jong geplukt'],
  }),
  lemonBalm: substance('leaves', '9abf5a', ['lemon balm', 'citroenmelisse'], { eaten: evening }),
  buckwheat: substance('seeds', '8a6a4a', ['buckwheat', 'boekweit'], { eaten: fibre }),
  plum: substance('apple', '5a3558', ['plum', 'pruim'], { eaten: ripe }),
  jackfruit: substance('avocado', 'd9b84a', ['jackfruit', 'jackfruit'], {
    eaten: ['has a tender bite', 'heeft een malse beet'],
  }),
  acai: substance('berries', '4a2a52', ['açai', 'açai'], { eaten: ripe }),
  sesame: substance('seeds', 'c9a56a', ['sesame', 'sesam'], { eaten: roasted }),
} satisfies Record<string, Substance>

/**
 * A union of the table's keys, so 'spinach' is accepted and 'folate' is not. Renaming or removing
 * an entry therefore causes compile errors wherever its key is written out with this type.
 */
export type Ingredient = keyof typeof ingredients

/** Several product lines share these flavours. */
export const flavours = {
  vanilla: { name: ['Vanilla', 'vanille'], motif: 'bloom', colour: '#efd9a0' },
  chocolate: { name: ['Chocolate', 'chocolade'], motif: 'bean', colour: '#6b3d26' },
  strawberry: { name: ['Strawberry', 'aardbei'], motif: 'strawberry', colour: '#d9433f' },
  berry: { name: ['Summer Berries', 'zomerbessen'], motif: 'berries', colour: '#8a3a6a' },
  peanut: { name: ['Peanut Caramel', 'pinda-karamel'], motif: 'nut', colour: '#cf9a4a' },
  lemon: { name: ['Lemon', 'citroen'], motif: 'citrus', colour: '#f2cf3f' },
} satisfies Record<string, { name: Words; motif: MotifName; colour: string }>

/**
 * Derived in the same way as `Ingredient`, but the two sets of keys are separate even where they
 * overlap: `strawberry`, `peanut` and `lemon` exist in both tables, with their own names and
 * sometimes other colours. Flavour colours carry their hash already, as they do not pass through
 * the `substance` builder. Their names start with a capital in English and mostly not in Dutch, so
 * code that shows a flavour on its own has to capitalise it, as the variant list of a product
 * does.
 */
export type Flavour = keyof typeof flavours
