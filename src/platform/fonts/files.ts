import { FontDisplay, loadAsync } from 'expo-font'

/** Open fonts under the names of the brand's families. Resolves also when one is missing: texts show all the same. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    'BrandonGrotesque-Bold': {
      uri: require('@expo-google-fonts/jost/700Bold/Jost_700Bold.ttf'),
      display: FontDisplay.SWAP,
    },
    'BrandonGrotesque-Medium': {
      uri: require('@expo-google-fonts/jost/500Medium/Jost_500Medium.ttf'),
      display: FontDisplay.SWAP,
    },
  }).catch(() => undefined)
