import { Linking } from 'react-native'

/** What is no page of this app: the system's browser, telephone or mail. May reject. */
export const systemLinks = {
  open: async (link: string): Promise<void> => void (await Linking.openURL(link)),
  canOpen: (link: string): Promise<boolean> => Linking.canOpenURL(link),
}
