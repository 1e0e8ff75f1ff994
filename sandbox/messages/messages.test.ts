/** @jest-environment node */
import type { SandboxRequest } from '../core/answers'
import { startAfresh } from '../core/seeded'
import { messages } from './messages'
import { shoppers } from '../users/shoppers'
import { siteOf } from '../regions/sites'

beforeEach(startAfresh)

type Card = { id: string; title?: string; clicked: boolean }

/**
 * A name that no shopper has leaves `user` undefined, and JSON.stringify drops it, so `messages`
 * keys that reader's marks by the device.
 */
function inbox(name: string, marks: object[] = []) {
  const user = shoppers.current.find(({ firstName }) => firstName === name)?.id
  const body = JSON.stringify({ user, device: 'phone', country: 'NL', marks })
  const { body: answer = '' } = messages({
    origin: '',
    headers: {},
    site: siteOf({}),
    body,
  } as SandboxRequest)
  return (JSON.parse(answer) as { cards: Card[] }).cards
}

it('keeps what each reader has opened and deleted', () => {
  inbox('Emma', [
    { id: 'sleep', as: 'clicked' },
    { id: 'thanks', as: 'dismissed' },
  ])
  // Sends no marks, so what it sees comes from those kept since the earlier request.
  const seen = (name: string) =>
    inbox(name)
      .filter(({ id }) => ['sleep', 'thanks'].includes(id))
      .map(({ id, clicked }) => [id, clicked])
  expect(seen('Emma')).toEqual([['sleep', true]])
  // This guest's keys begin with "phone", so Emma's marks do not touch them.
  expect(seen('nobody')).toEqual([
    ['sleep', false],
    ['thanks', false],
  ])
  expect(inbox('Emma').some(({ title }) => title?.startsWith('Emma, je bestelling'))).toBe(true)
  // Order messages carry the reader's own first name, so Daan must not get Emma's.
  expect(inbox('Daan').some(({ title }) => title?.startsWith('Emma'))).toBe(false)
})
