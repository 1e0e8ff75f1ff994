import { translateTemplate } from '@/regional/translation'
import { ErrorMessage } from './ErrorMessage'

/** Stands in the place of a part of a page that could not be read. */
export const ReadFailed = ({ onRetry }: { onRetry: () => void }) => (
  <ErrorMessage
    description={translateTemplate`There was a problem trying to load the data for this page, please press retry or try again later`}
    actionAccessibilityHint={translateTemplate`Tap to try again`}
    onAction={onRetry}
  />
)
