/**
 * Gives the Dutch for product options, favourites and promotion labels. The name can move inside
 * the sentence: 'Zinc' turns 'Zet %s bij je favorieten' into 'Zet Zinc bij je favorieten'.
 * Wishlist and favourites are two words in the keys but one in Dutch, favorieten.
 */
export const products = {
  Flavour: 'Smaak',
  Format: 'Vorm',
  Colour: 'Kleur',
  Potency: 'Sterkte',
  Size: 'Inhoud',
  'This product is flagged as %s': 'Dit product heeft het label %s',
  'Add %s to wishlist': 'Zet %s bij je favorieten',
  'Adds the product to your wishlist': 'Zet het product bij je favorieten',
  'Remove %s from wishlist': 'Haal %s uit je favorieten',
  'Removes the product from your wishlist': 'Haalt het product uit je favorieten',
  'This product is part of a stock based promotion':
    'Dit product hoort bij een actie zolang de voorraad strekt',
  'Indicates if there is any promotion for the product': 'Vertelt of er een actie is voor het product',
  'Quick add': 'Bestel',
  'Notify me': 'Mail mij',
  'Recommended for you': 'Aanbevolen voor jou',
  '%s added to favourites': '%s toegevoegd aan je favorieten',
}
