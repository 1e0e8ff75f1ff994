export { loadFonts } from './files'

/** The brand's two families. A style that names one sets no weight. */
export const FontFamily = { BOLD: 'BrandonGrotesque-Bold', MEDIUM: 'BrandonGrotesque-Medium' } as const
