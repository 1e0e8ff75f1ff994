/**
 * Gives the Dutch for the prize wheel, with separate prompts for shoppers who must log in and
 * those who must join the Orchard Club before spinning.
 */
export const wheel = {
  'Please log in or sign up so you can spin the wheel!':
    'Log in of maak een account aan om aan het rad te draaien!',
  'Please sign up for Orchard Club so you can spin the wheel!':
    'Word lid van de Orchard Club om aan het rad te draaien!',
  'Create OCL': 'Word lid',
  'Copy Reward': 'Kopieer je code',
}
