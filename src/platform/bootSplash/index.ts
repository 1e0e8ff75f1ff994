import { hide, preventAutoHideAsync } from 'expo-splash-screen'

/** Or the system takes its picture away as soon as anything is drawn. To be called at start. */
export const keepBootSplash = (): void => void preventAutoHideAsync()

/** Does nothing the second time. */
export const hideBootSplash = hide

/** Draws the app behind the picture, while the first answers are on their way. */
export const drawBehindBootSplash = (draw: () => void, _answers: Promise<unknown>): void => draw()
