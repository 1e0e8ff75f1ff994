/*
 * Reads one document both through its query hook and through `useCached`, to check that the cached
 * value is never a render behind and that it outlives the shopper's data.
 */
import { screen, waitFor } from '@testing-library/react-native'
import { Text } from '@/components/Text/Text'
import { renderApp } from '@/testing/renderApp'
import { GetUserOclPointsDocument, useGetUserOclPointsQuery } from './documents/GetUserOclPoints.generated'
import { forgetShopper } from './graphqlClient'
import { useCached } from './useCached'

const answers = {
  GetUserOclPoints: { body: { data: { oclPoints: { __typename: 'OclPoints', availablePoints: 240 } } } },
}

it('has the answer to a query as soon as the query has it', async () => {
  const seen: [asked?: number | null, cached?: number | null][] = []
  function Points() {
    const { data } = useGetUserOclPointsQuery()
    const cached = useCached(GetUserOclPointsDocument, {})
    // One pair is kept for each render, so even a single frame in which only the query has its
    // answer would be found.
    seen.push([data?.oclPoints?.availablePoints, cached?.oclPoints?.availablePoints])
    return null
  }
  renderApp(<Points />, { answers })
  await waitFor(() => expect(seen).toContainEqual([240, 240]))
  expect(seen).not.toContainEqual([240, undefined])
})

it('still has the data of a shopper who has left, for a page that is closing', async () => {
  function Points({ state }: { state: string }) {
    useGetUserOclPointsQuery()
    const cached = useCached(GetUserOclPointsDocument, {})
    return <Text>{`${state}: ${cached?.oclPoints?.availablePoints}`}</Text>
  }
  const { rerender } = renderApp(<Points state="open" />, { answers })
  await screen.findByText('open: 240')
  // The eviction is not announced, so `useCached` keeps its last value; the rerender makes it read
  // once more.
  forgetShopper()
  rerender(<Points state="closing" />)
  expect(screen.getByText('closing: 240')).toBeOnTheScreen()
})
