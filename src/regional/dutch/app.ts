/**
 * Pairs one English template with its Dutch text, keeping the `%s` placeholder.
 */
export const app = {
  'Version %s': 'Versie %s',
}
