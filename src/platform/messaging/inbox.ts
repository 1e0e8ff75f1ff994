import type { ContentCard } from '@/messages/messages'
import { origin } from '../origin'
import { installId } from './installId'

// The messages of the inbox, which the sandbox keeps for who has no vendor's library.

type Tell = (cards?: ContentCard[]) => void
type Mark = { id: string; as: 'clicked' | 'dismissed' }

/** Until the first messages are asked for: by then the first page stands, which nothing may hold up. */
const START = 3000
const LIMIT = 10_000

const listeners = new Set<Tell>()
const reader: { user?: string; country?: string } = {}
/** Not known to the sandbox yet. */
let marks: Mark[] = []
let isOn = false
let hasBegun = false
let latest = 0

export const switchInbox = (on: boolean): void => void (isOn = on)

async function ask(body: object): Promise<{ cards?: ContentCard[] } | undefined> {
  const cut = new AbortController()
  const limit = setTimeout(() => cut.abort(), LIMIT)
  try {
    const answer = await fetch(`${origin()}/reports/messages`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
      signal: cut.signal,
    })
    return answer.ok ? ((await answer.json()) as { cards?: ContentCard[] }) : undefined
  } catch {
    return undefined // what was there stays, and the marks go out with the next request
  } finally {
    clearTimeout(limit)
  }
}

export async function refreshInbox(): Promise<void> {
  hasBegun = true
  if (!isOn || !origin()) return
  const mine = ++latest
  const sent = marks
  const answer = await ask({ ...reader, device: installId(), marks: sent })
  if (!answer || mine !== latest) return
  marks = marks.filter((mark) => !sent.includes(mark))
  listeners.forEach((tell) => tell(answer.cards))
}

/** The first messages come by themselves. */
export function listenToInbox(tell: Tell): () => void {
  listeners.add(tell)
  const first = setTimeout(() => void refreshInbox(), hasBegun ? 0 : START)
  return () => {
    clearTimeout(first)
    listeners.delete(tell)
  }
}

export const markInInbox = (mark: Mark): void => void (marks = [...marks, mark])

/** Somebody else reads, or somewhere else: what is under way was asked for whom it was before. */
export function setInboxReader(change: typeof reader): void {
  Object.assign(reader, change)
  marks = []
  latest++
  if (hasBegun) void refreshInbox()
}
