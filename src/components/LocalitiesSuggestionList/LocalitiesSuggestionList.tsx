/*
 * Maps each suggestion to a row and passes the caller's handler through unchanged. The result is a
 * bare array without a container, so layout and scrolling belong to the caller, and no results
 * render nothing.
 */
import type { LocalitySuggestion } from '@/stores/localities'
import { LocalitiesSuggestionItem } from './LocalitiesSuggestionItem'

type LocalitiesSuggestionListProps = {
  results: LocalitySuggestion[]
  onSelect(latitude: number, longitude: number): void
}

export const LocalitiesSuggestionList = ({ results, onSelect }: LocalitiesSuggestionListProps) =>
  results.map(({ id, description, location }) => (
    <LocalitiesSuggestionItem
      key={id}
      text={description}
      latitude={location.lat}
      longitude={location.lng}
      onSelect={onSelect}
    />
  ))
