/** There is nothing to do here: index.html shows the logo beneath the app. */
export const keepBootSplash = (): void => undefined
export const hideBootSplash = (): void => document.getElementById('boot')?.remove()

/** How long to wait for the first answers, in milliseconds. On a good connection they take less. */
const FIRST_ANSWERS_TIMEOUT = 300

/**
 * Waits briefly for the first answers, because rendering the app's own splash screen only to slide it away would delay
 * the first page.
 */
export function drawBehindBootSplash(draw: () => void, answers: Promise<unknown>): void {
  const soon = new Promise((resolve) => setTimeout(resolve, FIRST_ANSWERS_TIMEOUT))
  void Promise.race([answers, soon]).then(draw, draw)
}
