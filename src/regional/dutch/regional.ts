/**
 * Translates weekdays, relative times and durations. One unit has a fixed text and more take a %s,
 * so 1 gives '1 dag' and 3 gives '3 dagen'; uur stays the same in the plural, as Dutch does after
 * a number.
 */
export const regional = {
  FREE: 'GRATIS',

  Monday: 'Maandag',
  Tuesday: 'Dinsdag',
  Wednesday: 'Woensdag',
  Thursday: 'Donderdag',
  Friday: 'Vrijdag',
  Saturday: 'Zaterdag',
  Sunday: 'Zondag',
  Today: 'Vandaag',
  Tomorrow: 'Morgen',
  'Yesterday, %s': 'Gisteren, %s',

  'Just now': 'Zojuist',
  '%s minutes ago': '%s minuten geleden',
  'An hour ago': 'Een uur geleden',
  '%s hours ago': '%s uur geleden',
  '%s days ago': '%s dagen geleden',

  '1 day': '1 dag',
  '%s days': '%s dagen',
  '1 hour': '1 uur',
  '%s hours': '%s uur',
  '1 minute': '1 minuut',
  '%s minutes': '%s minuten',
  '1 second': '1 seconde',
  '%s seconds': '%s seconden',
}
