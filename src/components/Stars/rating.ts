import { translateTemplate } from '@/regional/translation'

/** Clamps a rating to the range that the stars can show. */
export const shownRating = (rating: number): number => Math.min(Math.max(rating, 0), 5)

/** Formats a rating with one decimal and rounds halves up. `toFixed` alone would turn 1.15 into 1.1. */
export const ratingFigure = (rating: number): string => (Math.round(shownRating(rating) * 10) / 10).toFixed(1)

const spokenFigure = (figure: string) => translateTemplate`Average rating: ${figure}.`
/** What screen readers say for a rating. */
export const spokenRating = (rating: number): string => spokenFigure(ratingFigure(rating))
