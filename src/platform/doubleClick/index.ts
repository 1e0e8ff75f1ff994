/** Phones need no guard: there a page that has just opened takes no presses yet (`usePagePresses`). */
export const dropSecondClick: (duration: number) => void = () => undefined
