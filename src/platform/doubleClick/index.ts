/** Phones need no guard: a page that slides in is not under the finger yet. */
export const dropSecondClick: (duration: number) => void = () => undefined
