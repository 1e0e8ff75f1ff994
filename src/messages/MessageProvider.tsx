import { useEffect, useState, type PropsWithChildren } from 'react'
import { useOnFirstScreen } from '@/hooks/useOnFirstScreen'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { messaging } from '@/platform/messaging'
import { useFreshnessCheck, useIsOutdated } from '@/utils/freshness'
import { MessageContext, type ContentCard } from './messages'

const refreshMessages = () => messaging.refreshCards()

function markMessageAsRead(id: string) {
  messaging.clickCard(id)
  void refreshMessages()
}

function deleteMessage(id: string) {
  messaging.dismissCard(id)
  void refreshMessages()
}

/** Holds the inbox messages that the messaging service delivers. */
export function MessageProvider({ children }: PropsWithChildren) {
  const [messages, setMessages] = useState<ContentCard[]>([])
  const [loading, setLoading] = useState(false)
  const [hasFailed, setFailed] = useState(false)

  useEffect(
    () =>
      messaging.onCards((cards) => {
        // An update may come without a list, and then says nothing about the messages.
        if (!Array.isArray(cards)) return
        setMessages(cards)
      }),
    [],
  )
  useOnFirstScreen(() => void refreshMessages())
  const isOld = useIsOutdated(messages)
  useFreshnessCheck(() => {
    if (isOld()) void refreshMessages()
  })

  useOnShopperGone(
    () => {
      setMessages([])
      // The messaging service already knows the new user, so this fetches their messages.
      void refreshMessages()
    },
    { atOnce: true },
  )

  const refresh = async () => {
    setLoading(true)
    const isThere = await refreshMessages()
    setFailed(!isThere)
    setLoading(false)
    return isThere
  }
  const count = messages.filter(({ clicked }) => !clicked).length
  return (
    <MessageContext
      value={{
        count,
        messages,
        loading,
        hasFailed,
        refresh,
        markMessageAsRead,
        deleteMessage,
      }}
    >
      {children}
    </MessageContext>
  )
}
