/** The brand's two families, built into the phones' apps by app.config.ts. A style that names one sets no weight. */
export const FontFamily = { BOLD: 'Jost-Bold', MEDIUM: 'Jost-Medium' } as const

export const loadFonts = (): void => undefined
