import { screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { graphqlClient } from '@/backend/graphqlClient'
import { Text } from '@/components/Text/Text'
import { comeBackAfter } from '@/testing/comeBack'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { useLoyalty } from './loyaltyState'

type Loyalty = ReturnType<typeof useLoyalty>

function Cards({ onChange }: { onChange(loyalty: Loyalty): void }) {
  const loyalty = useLoyalty()
  useEffect(() => void onChange(loyalty))
  return <Text>{loyalty.loadingOcl ? 'loading' : `${loyalty.oclCards.join(' ')}, ${loyalty.oclPoints}`}</Text>
}

it('fetches the points again after hours, and keeps the last ones until then', async () => {
  const answers = [240, undefined, 362]
  const seen: Loyalty[] = []
  renderApp(<Cards onChange={(loyalty) => seen.push(loyalty)} />, {
    shopper: aShopper(),
    answers: {
      GetUserOCLCards: { body: { data: { oclCards: [] } } },
      GetUserOclPoints: () => {
        const availablePoints = answers.shift()
        if (availablePoints === undefined) return { status: 400 }
        return { body: { data: { oclPoints: { __typename: 'OclPoints', availablePoints } } } }
      },
    },
  })
  await screen.findByText(', 240')
  const shown = seen.length
  await comeBackAfter(2)
  await comeBackAfter(2)
  expect(screen.getByText(', 362')).toBeOnTheScreen()
  expect(seen.slice(shown).some(({ loadingOcl, oclError }) => loadingOcl || oclError)).toBe(false)
})

it('shows the club cards and points of the signed-in shopper, never those of the last one', async () => {
  let numbers: (string | null)[] | undefined = ['630', null, '631']
  const seen: Loyalty[] = []
  const { backend, changeShopper } = renderApp(<Cards onChange={(loyalty) => seen.push(loyalty)} />, {
    shopper: aShopper(),
    answers: {
      GetUserOCLCards: () => ({
        body: numbers
          ? { data: { oclCards: numbers.map((cardNumber) => ({ __typename: 'OclCard', cardNumber })) } }
          : { errors: [{ message: 'No' }] },
      }),
      GetUserOclPoints: { body: { data: { oclPoints: { __typename: 'OclPoints', availablePoints: 240 } } } },
    },
  })
  expect(await screen.findByText('630 631, 240')).toBeOnTheScreen()
  expect(seen.at(-1)).toMatchObject({ hasOCL: true, oclCard: '630' })

  const [asked, shown] = [backend.sent.length, seen.length]
  changeShopper()
  const none = seen.at(-1)
  expect(none).toMatchObject({ hasOCL: false, oclCard: null, oclPoints: 0, loadingOcl: false })
  expect([await none?.refetchOclCards(), await none?.refetchOclPoints()]).toEqual([[null, []], 0])
  expect(backend.sent.slice(asked).filter(({ name }) => name.startsWith('GetUser'))).toEqual([])

  const signOut = () => {
    for (const fieldName of ['oclCards', 'oclPoints'])
      graphqlClient.cache.evict({ id: 'ROOT_QUERY', fieldName, broadcast: false })
    changeShopper()
  }
  signOut()
  numbers = ['777']
  changeShopper(aShopper({ id: 'user-2' }))
  expect(await screen.findByText('777, 240')).toBeOnTheScreen()
  expect(new Set(seen.slice(shown).map(({ oclCard }) => oclCard))).toEqual(new Set([null, '777']))

  signOut()
  numbers = undefined
  changeShopper(aShopper({ id: 'user-3' }))
  expect(await screen.findByText(', 240')).toBeOnTheScreen()
  expect(seen.at(-1)).toMatchObject({ hasOCL: false, oclError: expect.any(Error) })
})
