export { loadFonts } from './files'

/** Until a file has arrived, the browser would fall back to a serif. */
export const FontFamily = {
  BOLD: 'BrandonGrotesque-Bold, system-ui, sans-serif',
  MEDIUM: 'BrandonGrotesque-Medium, system-ui, sans-serif',
} as const
