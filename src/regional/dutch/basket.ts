/**
 * Gives the Dutch wording for adding products to the basket, for the reasons why that can fail,
 * and for choosing a quantity or a number of months. Two of the keys about a maximum quantity end
 * in a space, and so do their Dutch texts, because the number comes after them: "Het maximum per
 * product is " and then 5. Trimming a key would break the lookup, and trimming the text would glue
 * the number to "is". "%s products" takes any number, but the months are fixed texts from 2 to 6,
 * so a period of 7 months would need an entry of its own.
 */
export const basket = {
  'Add to basket': 'In mandje',
  'Out of stock - Notify me': 'Uitverkocht - Mail mij',
  "We couldn't add the product to your basket because it's out of stock":
    'Dit product is uitverkocht en kon niet in je mandje',
  "We couldn't add the product to your basket because it's not available":
    'Dit product is niet beschikbaar en kon niet in je mandje',
  "We couldn't add all of those items to the basket. Quantity selected exceeds items in stock":
    'Niet alles kon in je mandje: er zijn er minder op voorraad dan je wilt',
  "We couldn't add all of those items to the basket. Products are limited to a maximum quantity of ":
    'Niet alles kon in je mandje. Het maximum per product is ',
  'Products are limited to a maximum quantity of ': 'Het maximum per product is ',
  'Quantity selected exceeds items in stock': 'Er zijn er niet zoveel op voorraad',
  "We couldn't add the product to your basket. Please try again later":
    'Het product kon niet in je mandje. Probeer het later nog eens',
  'Decrease quantity': 'Eén minder',
  'Decreases the value': 'Verlaagt het aantal',
  'Increase quantity': 'Eén meer',
  'Increases the value': 'Verhoogt het aantal',
  '%s products': '%s producten',
  'Total number of products to be added into basket': 'Zoveel producten gaan in je mandje',
  Monthly: 'Maandelijks',
  Month: 'Maand',
  '2 months': '2 maanden',
  '3 months': '3 maanden',
  '4 months': '4 maanden',
  '5 months': '5 maanden',
  '6 months': '6 maanden',
}
