/*
 * Tests the prompt from outside: each test prepares the stored count and status, plays a return to
 * the app, then looks at the storage and the screen. The helper returnToApp renders the component
 * and calls the app state listeners itself, so countReturn runs through its real lazy import and
 * real storage functions, except where a test replaces them.
 */
import { act, screen, userEvent } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { DecisionKeys } from '@/analytics/experiments'
import { AlertProvider } from '@/components/Alert/AlertProvider'
import { Text } from '@/components/Text/Text'
import * as navigation from '@/navigation/service/navigationService'
import { get, remove, save } from '@/platform/asyncStore'
import * as store from '@/platform/asyncStore'
import { renderApp } from '@/testing/renderApp'
import { updateRegionConfig } from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'
import { FeedbackPrompt } from './FeedbackPrompt'

/**
 * The keys are written out, not imported, so renaming a stored key, which would make installed
 * apps forget their count, fails these tests.
 */
const COUNT = 'total-app-opens'
const STATUS = 'feedback-status'
const off = { [DecisionKeys.USABILLA_REVIEW]: null }

// Both keys are needed, because hasSurvey is false if either is missing.
beforeEach(() => updateRegionConfig({ USABILLA_KEY: 'survey', USABILLA_FORM_KEY: 'form-of-the-region' }))
// The storage outlives a test, so a leftover count or status would change the next one.
afterEach(async () => {
  await remove(COUNT)
  await remove(STATUS)
})

/** Leaves the app and comes back to it. */
async function returnToApp(flags?: typeof off) {
  // Clearing the spy drops listeners recorded in earlier tests, so that only those of this render
  // are called.
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear()
  const { backend } = renderApp(
    <AlertProvider>
      <FeedbackPrompt>
        <Text textTestId="page">Page</Text>
      </FeedbackPrompt>
    </AlertProvider>,
    { flags },
  )
  await screen.findByText('Page')
  for (const state of ['background', 'active'] as const)
    await act(async () => {
      listen.mock.calls.forEach(([, change]) => change(state))
      // Gives the lazy import and the chained storage calls time to finish inside act.
      await new Promise((resolve) => setTimeout(resolve, 20))
    })
  return backend
}

it.each<{
  case: string
  count?: string
  status?: string
  tab?: string
  flags?: typeof off
  /**
   * The stored count, the stored status and whether the prompt is on screen. With nothing stored
   * the count reads as 1, so the first return saves '2'; at '15' the count is removed instead.
   */
  after: unknown[]
}>([
  { case: 'counts the first return to the app', after: ['2', null, false] },
  { case: 'does not ask one visit too early', count: '14', after: ['15', null, false] },
  { case: 'asks after enough visits', count: '15', after: [null, 'no-show', true] },
  { case: 'does not ask at the basket', count: '15', tab: 'Basket', after: ['16', null, false] },
  { case: 'does not ask a second time', count: '15', status: 'no-show', after: ['15', 'no-show', false] },
  { case: 'starts counting again after an unreadable count', count: 'many', after: ['2', null, false] },
  {
    case: 'does not ask if the feature is switched off',
    count: '15',
    flags: off,
    after: ['15', null, false],
  },
])('the feedback prompt $case', async ({ count, status, tab, flags, after }) => {
  jest.spyOn(navigation, 'getSelectedMainTab').mockReturnValue(tab ?? 'Home')
  if (count) await save(COUNT, count)
  if (status) await save(STATUS, status)
  await returnToApp(flags)
  const isAsked = screen.queryByText('Let us know what you think!') !== null
  expect([await get(COUNT), await get(STATUS), isAsked]).toEqual(after)
})

it('does not ask in a country without a survey', async () => {
  updateRegionConfig({})
  await save(COUNT, '15')
  await returnToApp()
  expect([await get(COUNT), screen.queryByText('Let us know what you think!')]).toEqual(['16', null])
})

it('neither counts nor asks if the storage fails', async () => {
  const log = jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  jest.spyOn(store, 'get').mockRejectedValue(new Error('No store'))
  const write = jest.spyOn(store, 'save')
  await returnToApp()
  // The status is read first and its rejection ends countReturn, so nothing is written and the
  // single log comes from the catch in FeedbackPrompt.
  expect(write).not.toHaveBeenCalled()
  expect(log).toHaveBeenCalledTimes(1)
})

it('opens the feedback form of the region', async () => {
  await save(COUNT, '15')
  const backend = await returnToApp()
  // The button is found by its accessibility label; its visible text is 'Sure'.
  await userEvent.press(await screen.findByRole('button', { name: 'Navigate to give feedback' }))
  expect(await backend.told()).toContainEqual(['usabilla loadForm', 'form-of-the-region'])
})
