/**
 * Translates two short texts, a welcome and an invitation to start shopping.
 */
export const screens = {
  Welcome: 'Welkom',
  'Start shopping': 'Begin met winkelen',
}
