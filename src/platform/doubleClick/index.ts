/** This is for browsers. On phones a page that has just opened takes no presses by itself: see `usePagePresses`. */
export const dropSecondClick: (duration: number) => void = () => undefined
