/**
 * Maps the English wording of the home page's article and banner texts to Dutch. Each %s marks a
 * place for a value, and the values keep the key's order: 'Zinc', 2 and 5 read as 'Opent het
 * artikel Zinc, nummer 2 van 5 in de lijst.'
 */
export const homeSections = {
  'Leafline articles banner': 'Banner van The Leafline',
  'Opens the leafline articles': 'Opent de artikelen van The Leafline',
  'The Leafline': 'The Leafline',
  'For expert advice': 'Voor advies van experts',
  'Button to preview article': 'Knop om het artikel te bekijken',
  'Selects the leafline article %s': 'Kiest het artikel %s van The Leafline',
  'No articles found': 'Geen artikelen gevonden',
  'Content banner': 'Banner',
  'Opens content banner': 'Opent de pagina bij deze banner',
  'Opens banner carousel article %s, which is %s of %s items in list.':
    'Opent het artikel %s, nummer %s van %s in de lijst.',
}
