/** What stars can show of a rating. */
export const shownRating = (rating: number): number => Math.min(Math.max(rating, 0), 5)

/** With one decimal, halves rounded up; plain printing would make 1.1 of 1.15. */
export const ratingFigure = (rating: number): string => (Math.round(shownRating(rating) * 10) / 10).toFixed(1)
