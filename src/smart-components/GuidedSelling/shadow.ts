import { StyleSheet } from 'react-native'
import { Colours } from '@/theme/colours'

/** Lifts a card or an answer off the page. */
export const { shadow } = StyleSheet.create({
  shadow: {
    shadowColor: Colours.DARK,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 1.8,
    shadowOpacity: 0.4,
    elevation: 2,
  },
})
