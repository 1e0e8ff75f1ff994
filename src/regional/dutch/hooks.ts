/**
 * Gives the Dutch for the texts about switching location services and push notifications on or
 * off. On and off have entries of their own, because the Dutch verb changes with them
 * (inschakelen, uitschakelen), so a change to one half of a pair usually belongs in the other too.
 * The longer texts send the shopper to the device settings.
 */
export const hooks = {
  Settings: 'Instellingen',
  'Turn on location services': 'Locatievoorzieningen inschakelen',
  'Turn off location services': 'Locatievoorzieningen uitschakelen',
  'To turn on location services, you need to change your device settings':
    'Pas de instellingen van je toestel aan om locatievoorzieningen in te schakelen',
  'To turn off location services, you need to change your device settings':
    'Pas de instellingen van je toestel aan om locatievoorzieningen uit te schakelen',
  'Turn on push notifications': 'Pushmeldingen inschakelen',
  'Turn off push notifications': 'Pushmeldingen uitschakelen',
  'To turn on push notifications, you need to change your device settings':
    'Pas de instellingen van je toestel aan om pushmeldingen in te schakelen',
  'To turn off push notifications, you need to change your device settings':
    'Pas de instellingen van je toestel aan om pushmeldingen uit te schakelen',
}
