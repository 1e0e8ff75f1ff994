import { hide, preventAutoHideAsync } from 'expo-splash-screen'

/** Or the system takes its picture away as soon as anything is drawn. To be called at start. */
export const keepBootSplash = (): void => void preventAutoHideAsync()

/** Does nothing the second time, nor in the browser, which has no such picture. */
export const hideBootSplash = hide
