import { hide, preventAutoHideAsync } from 'expo-splash-screen'

/** Call this at start-up, or the system hides its splash image as soon as anything renders. */
export const keepBootSplash = (): void => void preventAutoHideAsync()

/** Does nothing the second time. */
export const hideBootSplash = hide

/** Renders the app behind the splash image at once, while the first requests are still running. */
export const drawBehindBootSplash = (draw: () => void, _answers: Promise<unknown>): void => draw()
