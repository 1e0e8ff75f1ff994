import { act, fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { forgetShopper } from '@/backend/graphqlClient'
import { goBack, navigate } from '@/navigation/service/navigationService'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { useTellIfLeft } from './useTellIfLeft'

it.each([
  ['says that a write has failed if its page was left', () => goBack(), 1],
  ['leaves it to the page if that is still open', () => undefined, 0],
  [
    'does not tell the next shopper',
    () => {
      goBack()
      forgetShopper()
    },
    0,
  ],
])('%s', async (_, meanwhile, notices) => {
  let fail = (_: Error) => {}
  const write = new Promise<void>((_, reject) => (fail = reject))
  const Page = () => {
    const tellIfLeft = useTellIfLeft()
    return <Text onPress={() => void tellIfLeft(write).catch(() => {})}>Save</Text>
  }
  renderApp(stackOf({ Home: null, SubmitReview: Page }))
  act(() => navigate('SubmitReview', { productId: '1' }))
  fireEvent.press(screen.getByText('Save'))
  act(meanwhile)
  await act(async () => fail(new Error('No route')))
  expect(screen.queryAllByText('Something went wrong')).toHaveLength(notices)
})
