import { registerRequest } from './registerRequest'
import type { ShellRequest } from './types'

const mockListeners: ((request: ShellRequest) => void)[] = []
const mockAnswers: unknown[][] = []
jest.mock('./index', () => ({
  requestsManager: {
    Events: { REQUEST: 'asks' },
    ResponseTypes: { SUCCESS: 'yes', FAIL: 'no' },
    respond: (...answer: unknown[]) => mockAnswers.push(answer),
    addListener: (_event: string, hear: (request: ShellRequest) => void) => mockListeners.push(hear),
  },
}))

it('answers each request once, by its id, as soon as it is done', async () => {
  const pause = (delay: number) => new Promise((resolve) => setTimeout(resolve, delay))
  registerRequest('slow', async () => 'an earlier handler')
  registerRequest('slow', async () => {
    await pause(20)
    return 'done'
  })
  registerRequest('bad', async () => {
    throw Object.assign(new Error('No money'), { code: 7 })
  })
  for (const name of ['slow', 'bad', 'unknown'])
    mockListeners.forEach((hear) => hear({ name, payload: {}, id: `id of ${name}` }))
  await pause(40)
  expect(mockAnswers).toEqual([
    ['id of bad', 'no', { message: 'No money' }],
    ['id of slow', 'yes', 'done'],
  ])
})
