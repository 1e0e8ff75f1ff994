import { createEventBus } from './eventBus'

type Topics = { lit: { heard: string[] }; out: undefined }

it('calls all subscribers in order, even if one throws or changes the subscriptions', () => {
  const errors: unknown[] = []
  const bus = createEventBus<Topics>({ onError: (error) => errors.push(error) })
  const late = ({ heard }: Topics['lit']) => heard.push('late')
  bus.subscribe('lit', ({ heard }) => {
    heard.push('first')
    bus.emit('out')
    last.unsubscribe()
    bus.subscribe('lit', late)
    throw new Error('first')
  })
  const last = bus.subscribe('lit', ({ heard }) => heard.push('last'))
  const payload = { heard: [] as string[] }
  bus.subscribe('out', () => payload.heard.push('out'))

  bus.emit('lit', payload)
  expect(payload.heard).toEqual(['first', 'out', 'last'])
  payload.heard = []
  bus.emit('lit', payload)
  expect(payload.heard).toEqual(['first', 'out', 'late'])
  expect(errors).toHaveLength(2)
})
