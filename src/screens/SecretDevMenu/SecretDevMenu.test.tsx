/*
 * Tests the reset button by itself and the tester menu as a whole. The button runs through a table
 * of cases that combine a readable, absent or unreadable marker with a reset that succeeds,
 * reports failure or throws. The menu is rendered with fake affinity answers that contain nulls,
 * to show that it copes with gaps in the data.
 */
import { act, screen, userEvent } from '@testing-library/react-native'
import { InAppNotificationContext } from '@/components/InAppNotification/InAppNotificationContext'
import { aShopper } from '@/testing/records'
import { renderApp } from '@/testing/renderApp'
import { logSink } from '@/utils/logSink'
import { StorageResetItem } from './components/ResetSection'
import { SecretDevMenu } from './SecretDevMenu'

/**
 * The table picks one of these by name. The failing one rejects only when called, because a
 * promise rejected in advance could be reported as unhandled before a test uses it.
 */
const read = {
  set: async () => true,
  unset: async () => false,
  failing: () => Promise.reject(new Error('No store')),
}

it.each([
  {
    case: 'resets the stored marker',
    marker: 'set',
    reset: async () => true,
    before: 'Reset',
    after: 'Already reset',
  },
  {
    case: 'can be pressed again if the reset fails',
    marker: 'set',
    // Failure can be reported as false as well as by a rejection, and the button must treat both
    // alike.
    reset: async () => false,
    before: 'Reset',
    after: 'Reset',
  },
  {
    case: 'can be pressed again if the storage fails',
    marker: 'set',
    reset: read.failing,
    before: 'Reset',
    after: 'Reset',
  },
  {
    case: 'works even if the marker cannot be read',
    marker: 'failing',
    reset: async () => true,
    before: 'Reset',
    after: 'Already reset',
  },
  {
    case: 'says "Already reset" without a marker',
    marker: 'unset',
    reset: async () => true,
    before: 'Already reset',
    after: 'Already reset',
  },
] as const)('the reset button $case', async ({ marker, reset, before, after }) => {
  jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  const notify = jest.fn()
  renderApp(
    <InAppNotificationContext value={{ notify, closeInAppNotification: jest.fn() }}>
      <StorageResetItem text="Reset redirect" itemTestId="row" getIsSet={read[marker]} reset={reset} />
    </InAppNotificationContext>,
  )
  await userEvent.press(await screen.findByRole('button', { name: before }))
  await screen.findByRole('button', { name: after })
  // Only a failed reset notifies the tester. After a success the new label is the whole feedback,
  // and pressing "Already reset" does nothing visible.
  expect(notify).toHaveBeenCalledTimes(after === 'Reset' ? 1 : 0)
})

it('lists the interests that the backend knows of the shopper, and says where it knows none', async () => {
  // The null entry stands for a category that the backend could not supply.
  const categories = [{ key: 'v', slug: 'vitamins', name: 'Vitamins', view: null }, null]
  const answers = {
    GetAffinityUser: { body: { data: { affinityUser: { categories, preferences: null } } } },
    GetTopAffinities: { body: { data: { affinityTop: { categories: [null], journeys: null } } } },
  }
  const { rerender } = renderApp(<></>, { answers, shopper: aShopper({ id: 'user-7' }) })
  await act(async () => {}) // the client clears its cache first, which cancels running queries
  rerender(<SecretDevMenu />)
  await screen.findByText('Vitamins')
  screen.getByText('Your user ID: user-7')
  expect(screen.getAllByTestId('secret-dev-menu-category-model-section-text')).toHaveLength(2)
  screen.getByText(/^No top affinity links/)
  screen.getByText(/^No journey affinity/)
})
