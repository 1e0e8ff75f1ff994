import { FontDisplay, loadAsync } from 'expo-font'

/** Until a file has arrived, the browser would fall back to a serif. */
export const FontFamily = {
  BOLD: 'Jost-Bold, system-ui, sans-serif',
  MEDIUM: 'Jost-Medium, system-ui, sans-serif',
} as const

const file = (uri: number) => ({ uri, display: FontDisplay.SWAP })

/** Texts do not wait for it; without the files they show in the system's font. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    'Jost-Bold': file(require('@expo-google-fonts/jost/700Bold/Jost_700Bold.ttf')),
    'Jost-Medium': file(require('@expo-google-fonts/jost/500Medium/Jost_500Medium.ttf')),
  }).catch(() => undefined)
