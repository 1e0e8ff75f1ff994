import { translateTemplate } from '@/regional/translation'
import type { NextPageState } from '@/utils/pagedList'
import { Retry } from '../Retry/Retry'
import { ListLoadingIndicator } from './ListLoadingIndicator'

/** At the foot of a list that comes page by page. */
export const NextPage = ({ state, onRetry }: { state: NextPageState; onRetry(): void }) =>
  state === 'failed' ? (
    <Retry message={translateTemplate`Something went wrong`} onRetryPressed={onRetry} />
  ) : (
    <ListLoadingIndicator loading={state === 'loading'} />
  )
