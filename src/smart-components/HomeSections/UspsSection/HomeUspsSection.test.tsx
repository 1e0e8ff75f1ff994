/*
 * Tests which selling points the home section shows and which it holds back. Records are built
 * from a blank one and served as the GetUsps answer by renderApp, so the section runs with its
 * real query hook.
 */
import { screen } from '@testing-library/react-native'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { HomeUspsSection } from './HomeUspsSection'

/**
 * Spread before the id, type and title, so that a test names just the fields it is about.
 */
const bare = {
  message: null,
  color: null,
  textColor: null,
  darkModeColor: null,
  darkModeTextColor: null,
  link: null,
  icon: null,
  accessibilityDescription: null,
}
const usp = (type: string, title: string) => ({ __typename: 'CmsUsp', ...bare, id: type, type, title })
const answer = (...cmsUsps: object[]) => ({ body: { data: { cmsUsps } } })

it('never shows one shopper what was meant for another, also when there is no new answer', async () => {
  // Read anew whenever the query is answered: once it is undefined, the answer turns into an error
  // without data.
  let order: string | undefined = 'Order 1 is on its way'
  const { changeShopper } = renderApp(<HomeUspsSection />, {
    shopper: aShopper({ ochId: 'one' }),
    answers: {
      GetUsps: () => (order ? answer(usp('order-status', order)) : { body: { errors: [{ message: 'No' }] } }),
    },
  })
  expect(await screen.findByText('Order 1 is on its way')).toBeOnTheScreen()
  // Has to come before the change of shopper, so that the second shopper's request already meets
  // the error.
  order = undefined
  changeShopper(aShopper({ ochId: 'two' }))
  expect(screen.queryByText('Order 1 is on its way')).toBeNull()
  // The check above covers the moment of the change. This one waits 300 ms more, in case the old
  // message comes back late; findByText rejects when nothing turns up.
  await expect(screen.findByText('Order 1 is on its way', {}, { timeout: 300 })).rejects.toThrow()
})

it('leaves out messages of an unknown type', async () => {
  const log = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  renderApp(<HomeUspsSection />, {
    answers: { GetUsps: answer(usp('horoscope', 'Today is your day'), usp('orchard-club', 'Join us')) },
  })
  // Waiting for the known message first proves that the answer has arrived, so the absence checked
  // next is not just a matter of timing.
  expect(await screen.findByText('Join us')).toBeOnTheScreen()
  expect(screen.queryByText('Today is your day')).toBeNull()
  expect(log).toHaveBeenCalledWith(expect.stringContaining('Unmapped USP horoscope'), expect.anything())
})
