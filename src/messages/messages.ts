import { createContext, use } from 'react'
import { asyncNoop, syncNoop } from '@/utils/noop'

/** A message of the customer-messaging service. */
export type ContentCard = {
  id: string
  /** A message that is only a picture has no title. */
  title?: string
  clicked: boolean
  /** Seconds since the epoch. */
  created: number
  url?: string
  openURLInWebView?: boolean
  extras?: Record<string, string>
}

export type Messages = {
  /** The number of unread messages. */
  count: number
  messages: ContentCard[]
  loading: boolean
  /** The last refresh failed. */
  hasFailed: boolean
  /** Resolves to false if the refresh failed. */
  refresh(): Promise<boolean>
  markMessageAsRead(id: string): void
  deleteMessage(id: string): void
}

export const defaultContext: Messages = {
  count: 0,
  messages: [],
  loading: false,
  hasFailed: false,
  refresh: asyncNoop(true),
  markMessageAsRead: syncNoop(),
  deleteMessage: syncNoop(),
}

export const MessageContext = createContext(defaultContext)
export const useMessages = (): Messages => use(MessageContext)
