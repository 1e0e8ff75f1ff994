/** The fallbacks keep the browser from using a serif font until the file has loaded. */
export const FontFamily = {
  BOLD: 'Jost-Bold, system-ui, sans-serif',
  MEDIUM: 'Jost-Medium, system-ui, sans-serif',
} as const

const files: Record<string, string> = {
  'Jost-Bold': require('@expo-google-fonts/jost/700Bold/Jost_700Bold.ttf'),
  'Jost-Medium': require('@expo-google-fonts/jost/500Medium/Jost_500Medium.ttf'),
}

/** Each font file is fetched when a text first needs it. The text shows in a fallback font meanwhile. */
export function loadFonts(): void {
  for (const [name, file] of Object.entries(files)) {
    document.fonts.add(new FontFace(name, `url(${file})`, { display: 'swap' }))
  }
}
