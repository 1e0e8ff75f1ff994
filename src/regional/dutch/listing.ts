/**
 * Supplies the Dutch for search results, sorting, filtering and category cards. The English text
 * is itself the key, so rewording a key, even by one full stop, means that a lookup by the old
 * text finds nothing. The table holds no counting logic: singular and plural are separate entries,
 * and whoever looks one up has to pick it, so 1 takes 'Bekijk %s resultaat' and 3 takes 'Bekijk %s
 * resultaten'. Where a text has several %s, the Dutch keeps their order: 12 and 'Thee' give '12
 * artikelen in Thee', which would turn to nonsense if the two were swapped.
 */
export const listing = {
  'You searched for "%s"': 'Je zocht naar "%s"',
  'Products by %s': 'Producten van %s',
  'No results for "%s"': 'Geen resultaten voor "%s"',
  Results: 'Resultaten',
  '%s products listing': 'Productoverzicht %s',
  'List of products for %s': 'Lijst met producten voor %s',
  '%s items of %s': '%s artikelen in %s',
  'Total of items for %s': 'Totaal aantal artikelen voor %s',
  '%s item': '%s artikel',
  '%s items': '%s artikelen',
  'loading...': 'laden...',
  'Sort by': 'Sorteren op',
  'Change the sorting': 'Sortering wijzigen',
  'Opens the options to sort the current list of products':
    'Opent de mogelijkheden om deze producten te sorteren',
  'Change the filtering': 'Filters wijzigen',
  'Opens the options to filter the current list of products':
    'Opent de mogelijkheden om deze producten te filteren',
  'Available filters': 'Beschikbare filters',
  'Clear filters': 'Filters wissen',
  'Filter by: %s': 'Filteren op: %s',
  'If you tap here you will filter the results by: %s': 'Tik hier om de resultaten te filteren op: %s',
  'See %s result': 'Bekijk %s resultaat',
  'See %s results': 'Bekijk %s resultaten',
  'List %s filtered result': 'Toon %s gefilterd resultaat',
  'List all %s filtered results': 'Toon alle %s gefilterde resultaten',
  'Tap to list %s filtered result': 'Tik om %s gefilterd resultaat te zien',
  'Tap to list all %s filtered results': 'Tik om alle %s gefilterde resultaten te zien',
  'There are no product results for that term': 'Er zijn geen producten gevonden voor deze zoekterm',
  'Try checking your spelling, different keywords or more general search terms.':
    'Controleer je spelling of probeer andere of algemenere zoektermen.',
  "We don't seem to have any products in this category. Try a new search or another category.":
    'Het lijkt erop dat we geen producten in deze categorie hebben. Probeer een nieuwe zoekopdracht of een andere categorie.',
  'Opens category card %s, which is %s of %s items in category cards list.':
    'Opent categorie %s, nummer %s van %s in de lijst met categorieën.',
}
