import { useEffect, useState, type PropsWithChildren } from 'react'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { messaging } from '@/platform/messaging'
import { useAuthentication } from '@/utils/authentication'
import { MessagesContext, type ContentCard } from './messages'

const refreshMessages = () => messaging.refreshCards()

function markMessageAsRead(id: string) {
  messaging.clickCard(id)
  void refreshMessages()
}

function deleteMessage(id: string) {
  messaging.dismissCard(id)
  void refreshMessages()
}

/** Holds what the messaging service delivers, which sends the first messages by itself. */
export function MessageProvider({ children }: PropsWithChildren) {
  const { user } = useAuthentication()
  const [messages, setMessages] = useState<ContentCard[]>([])
  const [loading, setLoading] = useState(false)

  // An update may come without a list, and then says nothing about the messages.
  useEffect(() => messaging.onCards((cards) => Array.isArray(cards) && setMessages(cards)), [])

  useOnShopperGone(
    () => {
      setMessages([])
      // Of who took the place without a sign-out between, the service has been told.
      if (user) void refreshMessages()
      else messaging.forgetUser()
    },
    { atOnce: true },
  )

  const refresh = async () => {
    setLoading(true)
    await refreshMessages()
    setLoading(false)
  }
  const count = messages.filter(({ clicked }) => !clicked).length
  return (
    <MessagesContext
      value={{
        count,
        messages,
        loading,
        refresh: () => void refresh(),
        markMessageAsRead,
        deleteMessage,
      }}
    >
      {children}
    </MessagesContext>
  )
}
