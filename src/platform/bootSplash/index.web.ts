/** The page itself shows the logo, beneath the app. */
export const keepBootSplash = (): void => undefined
export const hideBootSplash = (): void => document.getElementById('boot')?.remove()

/** Longer than the first answers take on a good line, in milliseconds. */
const SOON = 300

/** Waits for answers that come soon: a logo of the app's own, drawn only to slide away, would put off the first page. */
export function drawBehindBootSplash(draw: () => void, answers: Promise<unknown>): void {
  const soon = new Promise((resolve) => setTimeout(resolve, SOON))
  void Promise.race([answers, soon]).then(draw, draw)
}
