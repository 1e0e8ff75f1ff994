/*
 * Loads the stories and checks for logged errors and clashing groups.
 */
import { logSink } from '@/utils/logSink'
import { groups } from './catalogue'
import { loadStories, stories } from './storyLoader'

it('loads every story module, each with a group of its own', () => {
  const log = jest.spyOn(logSink, 'error')
  loadStories()
  expect(log).not.toHaveBeenCalled()
  // Two modules using the same kind would share one map entry.
  expect(groups.size).toBe(stories.length)
})
