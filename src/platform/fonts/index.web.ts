/** Until a file has arrived, the browser would fall back to a serif. */
export const FontFamily = {
  BOLD: 'Jost-Bold, system-ui, sans-serif',
  MEDIUM: 'Jost-Medium, system-ui, sans-serif',
} as const

const files: Record<string, string> = {
  'Jost-Bold': require('@expo-google-fonts/jost/700Bold/Jost_700Bold.ttf'),
  'Jost-Medium': require('@expo-google-fonts/jost/500Medium/Jost_500Medium.ttf'),
}

/** Each file is fetched when a text first wants it, and the text shows meanwhile. */
export function loadFonts(): void {
  for (const [name, file] of Object.entries(files)) {
    document.fonts.add(new FontFace(name, `url(${file})`, { display: 'swap' }))
  }
}
