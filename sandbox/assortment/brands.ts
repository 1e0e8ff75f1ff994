/*
 * Holds the table of the sandbox's brands: for each a display name, a sentence about it in English
 * and Dutch, and the look of its labels. The helper `brand` makes every entry when the module
 * loads, by unpacking one string of colours into named fields, and what it returns is plain data.
 * The slugs that key the table also form a type, so typed code cannot name a brand that is not
 * here. Product details read the name and the sentence, and put the slug into the link to the
 * brand's page, so renaming a key changes that link too.
 */
import type { Look } from '../pictures/labels'
import type { Words } from '../core/words'

/**
 * Must stand above the table, which calls it while the module loads; a `const` function cannot be
 * used before its declaration has run. The name is a plain string because it is the same in both
 * languages, whereas `about` is a pair with English first and Dutch second. Swapping the two would
 * still compile, but show each site the other language. The style is checked against the styles
 * that `Look` allows, so a new kind of label has to be added there first.
 */
const brand = (name: string, about: Words, style: Look['style'], colours: string) => {
  // The position alone decides what a colour is for. For Fernhall, "00594c 93c90e ffffff ffffff"
  // gives main #00594c, accent #93c90e, and #ffffff for both paper and vessel. The hash is added
  // here, so the strings must not contain one. Colours need exactly one space between them: a
  // second space would yield a bare "#" and move the later colours up one place. The defaults keep
  // each field a string: with three colours, vessel would be empty rather than undefined.
  const [main = '', accent = '', paper = '', vessel = ''] = colours.split(' ').map((colour) => `#${colour}`)
  // The style and colours go together under `look`, apart from the texts, so a reader of the texts
  // need not know about the drawing. Name and sentence are kept as plain text, without HTML
  // entities: "Thistle & Tarn" has a bare ampersand, and the product details pass both through
  // `escaped` when they put them into markup. An entity written in the table would therefore be
  // escaped a second time.
  return { name, about, look: { style, main, accent, paper, vessel } }
}

/** The brands are keyed by slug. Their colours are, in order: text, accent, label paper, container. */
export const brands = {
  fernhall: brand(
    'Fernhall',
    [
      'Our own range: simple recipes at a fair price.',
      'Ons eigen merk: eenvoudige recepten voor een eerlijke prijs.',
    ],
    'band',
    '00594c 93c90e ffffff ffffff',
  ),
  larkmere: brand(
    'Larkmere',
    [
      'Vitamins and minerals in forms that are easy to absorb.',
      'Vitamines en mineralen in goed opneembare vormen.',
    ],
    'frame',
    '2b4c3f c9a24b fbf7ec 6b3d1a',
  ),
  brightwick: brand(
    'Brightwick',
    ['Cheerful supplements for the whole family.', 'Vrolijke supplementen voor het hele gezin.'],
    'playful',
    'dd5a3a ffcf70 fffaf0 ffffff',
  ),
  quillory: brand(
    'Quillory',
    [
      'High strengths, and nothing on the label that does not need to be there.',
      'Hoog gedoseerd, zonder overbodige toevoegingen.',
    ],
    'block',
    '23395b f2b632 ffffff f4f2ee',
  ),
  nordhaze: brand(
    'Nordhaze',
    [
      'The good things of the sea, from certified waters.',
      'Het goede van de zee, uit gecertificeerde wateren.',
    ],
    'band',
    '1f5f7f f2b632 fbfdfe fdfdfb',
  ),
  oakenroot: brand(
    'Oakenroot',
    ['Herbal extracts made the slow way since 1974.', 'Kruidenextracten, sinds 1974 met geduld gemaakt.'],
    'frame',
    '5b3a1e b98a3c f8f1e2 6b3d1a',
  ),
  'thistle-and-tarn': brand(
    'Thistle & Tarn',
    [
      'Hand-picked herbs for calm days and quiet nights.',
      'Met de hand geplukte kruiden voor rustige dagen en nachten.',
    ],
    'arch',
    '54477a cdbfe4 fbf9fe f3eefa',
  ),
  mossgate: brand(
    'Mossgate',
    ['Whole plants, dried gently and milled fresh.', 'Hele planten, zacht gedroogd en vers gemalen.'],
    'block',
    '2f5038 cfe08a ffffff f3f1ea',
  ),
  featherfield: brand(
    'Featherfield',
    [
      'Balanced meals for people with full diaries.',
      'Evenwichtige maaltijden voor mensen met een volle agenda.',
    ],
    'arch',
    '1f6f6a bfe3d6 f8fdfb ffffff',
  ),
  torvane: brand(
    'Torvane',
    ['Sports nutrition, tested batch by batch.', 'Sportvoeding waarvan elke partij wordt getest.'],
    'sport',
    '1d2228 e4f04a ffffff 2a2f36',
  ),
  ironquay: brand(
    'Ironquay',
    [
      'Plain fuel for long distances and heavy bars.',
      'Eerlijke brandstof voor lange afstanden en zware gewichten.',
    ],
    'sport',
    '14324f ff7a45 ffffff 1c3d5e',
  ),
  plantstride: brand(
    'Plantstride',
    [
      'Strength that grows in the field: sports nutrition from plants alone.',
      'Kracht van het land: sportvoeding van alleen planten.',
    ],
    'sport',
    '1f4a36 b7e36a ffffff 295a43',
  ),
  hazelmarch: brand(
    'Hazelmarch',
    [
      'Nuts, grains and fruit, toasted in small batches.',
      'Noten, granen en fruit, in kleine porties geroosterd.',
    ],
    'arch',
    '74451f f0c98a fffaf1 ffffff',
  ),
  pipwood: brand(
    'Pipwood',
    ['Snacks with a short list of ingredients.', 'Tussendoortjes met een korte lijst ingrediënten.'],
    'playful',
    '2f7a4a ffd27d fffdf5 ffffff',
  ),
  amberlow: brand(
    'Amberlow',
    ['Raw honey from beekeepers whom we know by name.', 'Rauwe honing van imkers die we bij naam kennen.'],
    'frame',
    '7b4a12 d99a2b fff9ea ffffff',
  ),
  'cocoa-finch': brand(
    'Cocoa Finch',
    ['Organic chocolate, made from the bean.', 'Biologische chocolade, vanaf de boon gemaakt.'],
    'block',
    '3b2318 e9b949 ffffff ffffff',
  ),
  wrenbourne: brand(
    'Wrenbourne',
    ['Teas blended for the hours of the day.', 'Thee voor elk moment van de dag.'],
    'arch',
    '2a5a5f cfe3d6 fbfdfa ffffff',
  ),
  'kettle-and-clover': brand(
    'Kettle & Clover',
    ['Organic teas in bags that compost.', 'Biologische thee in composteerbare zakjes.'],
    'block',
    '31572c f2cf74 ffffff ffffff',
  ),
  brambletap: brand(
    'Brambletap',
    [
      'Live drinks with a little fizz and little sugar.',
      'Levende dranken met een beetje bubbels en weinig suiker.',
    ],
    'playful',
    '8a2f55 f7b5c4 fff8fa ffffff',
  ),
  oatlark: brand(
    'Oatlark',
    [
      'Plant milks that foam, pour and bake.',
      'Plantaardige melk om op te schuimen, te schenken en mee te bakken.',
    ],
    'playful',
    '2b5a86 f4e2b8 fbfdff ffffff',
  ),
  saffreys: brand(
    'Saffrey’s Kitchen',
    ['Good things for the larder, from small growers.', 'Lekkers voor de voorraadkast, van kleine telers.'],
    'band',
    '9c3a22 f2b632 fffaf2 ffffff',
  ),
  crumbwell: brand(
    'Crumbwell',
    [
      'Baking without gluten that nobody has to make excuses for.',
      'Glutenvrij gebak waar niemand zich voor hoeft te verontschuldigen.',
    ],
    'playful',
    '6a5098 e5d6f5 fdfbff ffffff',
  ),
  plantwright: brand(
    'Plantwright',
    ['Everyday vegan food with plenty of flavour.', 'Veganistisch eten voor elke dag, vol smaak.'],
    'band',
    '2e7d4f f5c542 fdfff8 ffffff',
  ),
  'isolde-fen': brand(
    'Isolde Fen',
    [
      'Skin care with flower waters and cold-pressed oils.',
      'Huidverzorging met bloemenwaters en koudgeperste oliën.',
    ],
    'arch',
    '7a4b52 ecc0ae fdf6f1 fbeee6',
  ),
  'dew-and-dahlia': brand(
    'Dew & Dahlia',
    ['Light textures for a fresh, even complexion.', 'Lichte texturen voor een frisse, egale teint.'],
    'arch',
    '94445f f5c7cf fff8f9 ffffff',
  ),
  'saltmarsh-apothecary': brand(
    'Saltmarsh Apothecary',
    ['Seaweed and wild herbs from the coast.', 'Zeewier en wilde kruiden van de kust.'],
    'frame',
    '2d4a53 8fb3b0 f5f3ec 6b3d1a',
  ),
  nimbleleaf: brand(
    'Nimbleleaf',
    ['Gentle, vegan care for every body.', 'Milde, veganistische verzorging voor ieder lichaam.'],
    'band',
    '4a7a48 cfe3a8 fbfdf6 eef5e2',
  ),
  aurelune: brand(
    'Aurelune',
    ['Concentrated night care, bottled in glass.', 'Geconcentreerde nachtverzorging in glas.'],
    'frame',
    '6d5320 d2b33c ffffff faf6ec',
  ),
  tresswood: brand(
    'Tresswood',
    ['Hair care with tree oils, free from silicones.', 'Haarverzorging met boomoliën, zonder siliconen.'],
    'block',
    '5c3d2e e9c9a0 ffffff f0e6da',
  ),
  mintminster: brand(
    'Mintminster',
    ['For teeth and gums, with natural mint.', 'Voor tanden en tandvlees, met natuurlijke munt.'],
    'band',
    '177a75 9fe0d0 fbfffe ffffff',
  ),
  sundrift: brand(
    'Sundrift',
    ['Mineral sun care that is kind to the sea.', 'Minerale zonbescherming die de zee ontziet.'],
    'playful',
    'cf6a16 ffd98a fffaf0 fff3d6',
  ),
  pebblecub: brand(
    'Pebblecub',
    [
      'Soft care for new skin, made with midwives.',
      'Zachte verzorging voor een nieuwe huid, gemaakt met verloskundigen.',
    ],
    'playful',
    '3f7898 ffe3b8 fbfeff ffffff',
  ),
  tuckaby: brand(
    'Tuckaby',
    [
      'Little meals and everyday helpers for small children.',
      'Kleine maaltijden en dagelijkse hulpjes voor kleine kinderen.',
    ],
    'arch',
    '4f7365 f6d9a8 fbfdfa ffffff',
  ),
  clearbeck: brand(
    'Clearbeck',
    ['Cleans well and breaks down in the stream.', 'Maakt goed schoon en breekt af in het water.'],
    'band',
    '24658f 9fd6e8 fbfeff e6f3f8',
  ),
  'suds-and-sorrel': brand(
    'Suds & Sorrel',
    ['Household care that smells of the garden.', 'Schoonmaakmiddelen die naar de tuin ruiken.'],
    'arch',
    '3d6b4a d9e8b8 fbfdf5 f1f6e4',
  ),
  hushwood: brand(
    'Hushwood',
    ['Pure essential oils and slow-burning candles.', 'Pure etherische oliën en langzaam brandende kaarsen.'],
    'frame',
    '3c3f58 a9a4c4 f8f6f1 6b3d1a',
  ),
}

/**
 * Derived from the table, so a new entry extends the type by itself. This works because the table
 * has no type annotation: declared as a `Record<string, …>`, its keys would widen to any string,
 * and a misspelling such as "cocoafinch" for "cocoa-finch" would compile.
 */
export type BrandSlug = keyof typeof brands
