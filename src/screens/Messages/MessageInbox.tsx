import { useState } from 'react'
import { FlatList } from 'react-native'
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage'
import { MessagesIcon } from '@/components/icons/MessagesIcon'
import { useNotifyFailure } from '@/components/InAppNotification/InAppNotificationContext'
import { NoResults } from '@/components/NoResults/NoResults'
import { RefreshControl } from '@/components/RefreshControl/RefreshControl'
import { Screen } from '@/components/Screen/Screen'
import { useMessages } from '@/messages/messages'
import { translateTemplate } from '@/regional/translation'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { useOnMount } from '@/utils/useOnMount'
import { InboxListItem } from './components/InboxListItem'
import { openMessage } from './openMessage'

const NoMessages = () => (
  <NoResults
    noResultsTestId="message-inbox-no-results"
    Icon={MessagesIcon}
    title={translateTemplate`Inbox empty`}
    text={translateTemplate`You don't have any messages right now`}
    accessibilityLabel={translateTemplate`There are no messages in your inbox right now`}
    accessibilityHint={translateTemplate`Inbox empty`}
  />
)

const content = { flexGrow: 1, paddingHorizontal: SPACING_OUTSIDE }

/** Lists the retailer's personal and general messages. */
export function MessageInbox() {
  const { messages, loading, hasFailed, refresh, markMessageAsRead } = useMessages()
  const open = openMessage(markMessageAsRead)
  const notifyFailure = useNotifyFailure()
  const update = async () => {
    const isFresh = await refresh()
    // An empty inbox shows the failure in place of the list.
    if (!isFresh && messages.length) notifyFailure()
  }
  // A link may open the inbox before the first messages have come: it must not say that there are none.
  const [hasAsked, setAsked] = useState(false)
  useOnMount(() => {
    if (!messages.length) void refresh()
    setAsked(true)
  })
  const none = hasFailed ? <ErrorMessage onAction={() => void refresh()} /> : <NoMessages />
  return (
    <Screen analyticsName="Fernhall Messages" screenTestId="messages-inbox">
      <FlatList
        data={messages}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <InboxListItem
            id={item.id}
            title={item.title || translateTemplate`Message from Fernhall`}
            isRead={item.clicked}
            sentDate={item.created * 1000}
            url={item.url}
            openURLInWebView={item.openURLInWebView}
            extras={item.extras}
            onPress={open}
          />
        )}
        ListEmptyComponent={loading || !hasAsked ? undefined : none}
        refreshControl={<RefreshControl refreshing={loading} onRefresh={() => void update()} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={content}
      />
    </Screen>
  )
}
