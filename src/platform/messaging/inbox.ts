import type { ContentCard } from '@/messages/messages'
import { origin } from '../origin'
import { installId } from './installId'

// The messages of the inbox, which the sandbox keeps for who has no vendor's library.

type Tell = (cards?: ContentCard[]) => void
type Mark = { id: string; as: 'clicked' | 'dismissed' }

const LIMIT = 10_000

const listeners = new Set<Tell>()
const reader: { user?: string; country?: string } = {}
/** Not known to the sandbox yet. */
let marks: Mark[] = []
let isOn = false
let hasBegun = false
let latest = 0
let newest: Promise<boolean> = Promise.resolve(true)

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

async function read(): Promise<boolean> {
  const mine = ++latest
  const sent = marks
  const answer = await ask({ ...reader, device: installId(), marks: sent })
  // Who waits for this one waits for what has taken its place.
  if (mine !== latest) return newest
  if (!answer) return false
  marks = marks.filter((mark) => !sent.includes(mark))
  listeners.forEach((tell) => tell(answer.cards))
  return true
}

/** Gives whether the messages could be had. */
export function refreshInbox(): Promise<boolean> {
  hasBegun = true
  newest = isOn && origin() ? read() : Promise.resolve(true)
  return newest
}

export function listenToInbox(tell: Tell): () => void {
  listeners.add(tell)
  return () => void listeners.delete(tell)
}

export const markInInbox = (mark: Mark): void => void (marks = [...marks, mark])

/** Somebody else reads, or somewhere else: what is under way was asked for whom it was before. */
export function setInboxReader(change: typeof reader): void {
  const next = { ...reader, ...change }
  // The app says so at each start and sign-in, and what was marked meanwhile must not get lost.
  if (next.user === reader.user && next.country === reader.country) return
  Object.assign(reader, change)
  marks = []
  latest++
  if (hasBegun) void refreshInbox()
}
