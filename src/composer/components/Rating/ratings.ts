/** Every rating from 0 to 5 in half steps, for the component catalogue. */
export const ratings = Array.from({ length: 11 }, (_, step) => step / 2)
