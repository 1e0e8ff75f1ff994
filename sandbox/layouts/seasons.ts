/*
 * Holds the year's calendar of promotions and picks the season that applies today on a given site.
 * A season has an opening, a campaign and a shelf, each with a category and with texts in English
 * and Dutch. It stores only its start, so it lasts until the next one begins, and the last one
 * until the end of the year. `seasonOf` compares those starts with the month and day on the site's
 * clock.
 */
import { clockOf } from '../core/days'
import type { Words } from '../core/words'
import type { Site } from '../regions/sites'

/** A story promotes a category. It uses the category's picture, unless it names a theme. */
export type Story = {
  /**
   * The slug of a category. The shop page passes it on to make a card, so it has to exist in the
   * range.
   */
  category: string
  title: Words
  text: Words
  /**
   * In the list below only openings name a theme: summer, gifts and winter.
   */
  theme?: string
  /** The link's target, which defaults to the category. */
  link?: string
  button?: Words
}

/**
 * `from` needs two digits for the month and two for the day, because it is compared as text.
 * Written as '2-1', February would sort after '10-01'.
 */
type Season = {
  /** The month and day on which the season starts. */
  from: string
  opening: Story
  campaign: Story
  /**
   * A shelf has just a title, and no text, theme or link as a story has.
   */
  shelf: { category: string; title: Words }
}

/**
 * Keep the seasons in ascending order of `from`, since the search takes the last one that has
 * started. If the season of 05-01 stood after that of 06-01, it would also win in June. The type
 * demands at least one season, so that `seasons[0]` is known to exist.
 */
const seasons: [Season, ...Season[]] = [
  {
    from: '01-01',
    opening: {
      category: 'breakfast',
      title: ['A fresh start', 'Een frisse start'],
      text: ['Good days begin with a good breakfast.', 'Een goede dag begint met een goed ontbijt.'],
    },
    campaign: {
      category: 'juices-kombucha',
      title: ['Cheers to a new year', 'Proost op het nieuwe jaar'],
      text: ['Plenty of fizz, no alcohol', 'Volop bubbels, zonder alcohol'],
    },
    shelf: { category: 'vitamins', title: ['New year, new habits', 'Nieuw jaar, nieuwe gewoontes'] },
  },
  {
    from: '02-01',
    opening: {
      category: 'skin-care',
      title: ['Kind to winter skin', 'Lief voor je winterhuid'],
      text: ['Rich creams for cold days and dry air.', 'Rijke crèmes voor koude dagen en droge lucht.'],
    },
    campaign: {
      category: 'chocolate',
      title: ['Say it with chocolate', 'Zeg het met chocolade'],
      text: ['Organic, and made from the bean', 'Biologisch, en vanaf de boon gemaakt'],
    },
    shelf: { category: 'bath-body', title: ['Warm baths, soft hands', 'Warme baden, zachte handen'] },
  },
  {
    from: '03-01',
    opening: {
      category: 'cleaning',
      title: ['Open the windows', 'Zet de ramen open'],
      text: ['Spring is here: time for a gentle clean.', 'Het is lente: tijd voor een milde schoonmaak.'],
    },
    campaign: {
      category: 'herbal-tea',
      title: ['Spring in a cup', 'Lente in een kopje'],
      text: ['Herbs and flowers, picked by hand', 'Kruiden en bloemen, met de hand geplukt'],
    },
    shelf: { category: 'eco-home', title: ['Spring clean, softly', 'Zachte grote schoonmaak'] },
  },
  {
    from: '05-01',
    opening: {
      category: 'performance',
      title: ['Out you go', 'Hup, naar buiten'],
      text: ['For long walks, rides and first runs.', 'Voor lange wandelingen, ritten en rondjes.'],
    },
    campaign: {
      category: 'dried-fruit',
      title: ['Picnic weather', 'Picknickweer'],
      text: ['Something sweet for the rucksack', 'Iets zoets voor in de rugzak'],
    },
    shelf: { category: 'sports-nutrition', title: ['Fuel for the road', 'Brandstof voor onderweg'] },
  },
  {
    from: '06-01',
    opening: {
      category: 'sun-care',
      theme: 'summer',
      title: ['Hello, summer', 'Dag, zomer'],
      text: ['Sun cream first. Then the garden.', 'Eerst smeren. Dan de tuin in.'],
    },
    campaign: {
      category: 'juices-kombucha',
      title: ['Cold and full of fizz', 'Koud en vol bubbels'],
      text: ['Kombucha and elderflower on ice', 'Kombucha en vlierbloesem met ijs'],
    },
    shelf: { category: 'bath-body', title: ['After the beach', 'Na het strand'] },
  },
  {
    from: '08-25',
    opening: {
      category: 'breakfast',
      title: ['Back in the swing', 'Weer in het ritme'],
      text: ['Early mornings, made a little easier.', 'Vroege ochtenden, een beetje makkelijker.'],
    },
    campaign: {
      category: 'nuts-seeds',
      title: ['Lunch boxes, sorted', 'De lunchtrommel is klaar'],
      text: ['Nuts and seeds to go', 'Noten en zaden voor onderweg'],
    },
    shelf: { category: 'snacks', title: ['For in between', 'Voor tussendoor'] },
  },
  {
    from: '10-01',
    opening: {
      category: 'tea',
      title: ['Golden autumn', 'Gouden herfst'],
      text: ['A pot of tea, some honey, a blanket.', 'Een pot thee, wat honing, een deken.'],
    },
    campaign: {
      category: 'honey-jams-spreads',
      title: ['Fresh from the harvest', 'Vers van de oogst'],
      text: ['Honey, jam and nut butter', 'Honing, jam en notenpasta'],
    },
    shelf: { category: 'aromatherapy', title: ['Long evenings, warm light', 'Lange avonden, warm licht'] },
  },
  {
    from: '11-15',
    opening: {
      category: 'aromatherapy',
      theme: 'gifts',
      link: 'christmas',
      title: ['Gifts that do good', 'Cadeaus die goeddoen'],
      text: ['Small things, chosen with care.', 'Kleine dingen, met zorg gekozen.'],
    },
    campaign: {
      category: 'chocolate',
      title: ['Sweet December', 'Zoete december'],
      text: ['Chocolate for under the tree', 'Chocolade voor onder de boom'],
    },
    shelf: { category: 'bath-body', title: ['Lovely to give', 'Leuk om te geven'] },
  },
  {
    from: '12-25',
    opening: {
      category: 'aromatherapy',
      theme: 'winter',
      title: ['Time for yourself', 'Tijd voor jezelf'],
      text: ['Quiet days, warm light and nowhere to be.', 'Stille dagen, warm licht en niets dat moet.'],
    },
    campaign: {
      category: 'bath-body',
      title: ['Run yourself a bath', 'Laat het bad maar vollopen'],
      text: ['Soft soaps and rich lotions', 'Zachte zepen en rijke lotions'],
    },
    shelf: { category: 'tea', title: ['Put the kettle on', 'Zet maar thee'] },
  },
]

/**
 * Returns the entry of the list itself and not a copy, so callers must not change it.
 */
export function seasonOf(site: Site) {
  // Cuts the month and day out of the ISO text: characters 5 to 9 of '2030-08-30T10:00:00.000Z'
  // are '08-30'. `toISOString` writes UTC, so the season changes when the UTC day of the date from
  // `clockOf` does.
  const monthAndDay = clockOf(site).toISOString().slice(5, 10)
  // On '08-30' the last start that is not later is '08-25', and on '04-15' it is '03-01', as no
  // season starts in April. The first season starts on '01-01', so each day of the year finds a
  // match and the fallback only satisfies the type.
  return seasons.findLast(({ from }) => from <= monthAndDay) ?? seasons[0]
}
