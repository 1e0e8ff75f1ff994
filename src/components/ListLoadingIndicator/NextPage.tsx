import { translateTemplate } from '@/regional/translation'
import type { NextPageState } from '@/utils/pagedList'
import { Retry } from '../Retry/Retry'
import { ListLoadingIndicator } from './ListLoadingIndicator'

/** The footer of a paginated list: it shows that the next page is loading, or offers a retry. */
export const NextPage = ({ state, onRetry }: { state: NextPageState; onRetry(): void }) =>
  state === 'failed' ? (
    <Retry message={translateTemplate`Something went wrong`} onRetryPressed={onRetry} />
  ) : (
    <ListLoadingIndicator loading={state === 'loading'} />
  )
