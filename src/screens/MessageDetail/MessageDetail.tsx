import { useRef, useState } from 'react'
import { BackButton } from '@/components/BackButton/BackButton'
import { ErrorMessage } from '@/components/ErrorMessage/ErrorMessage'
import { Header } from '@/components/Header/Header'
import { BinIcon } from '@/components/icons/BinIcon'
import { Screen } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { WebView } from '@/components/WebView/WebView'
import { useOnShopperGone } from '@/hooks/useOnShopperGone'
import { useMessages } from '@/messages/messages'
import { goBack } from '@/navigation/service/navigationService'
import type { RouteParams } from '@/navigation/service/routeParams'
import { MessagesStackScreens } from '@/navigation/service/routes'
import { useLeaveScreen } from '@/navigation/service/useLeaveScreen'
import { useResetStack } from '@/navigation/service/useResetStack'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

type MessageDetailProps = { route: { params?: Partial<RouteParams['Messages:MessageDetail']> } }

function DeleteButton({ onPress }: { onPress(): void }) {
  const danger = useColour(Colours.DANGER)
  return (
    <Touchable
      touchableTestId="message-detail-delete"
      accessibilityRole="button"
      accessibilityLabel={translateTemplate`Delete message`}
      accessibilityHint={translateTemplate`Tap to delete this message`}
      hitSlop={Spacing.S}
      onPress={onPress}
    >
      <BinIcon size={25} color={danger} />
    </Touchable>
  )
}

const MessageFailure = () => (
  <ErrorMessage
    title={translateTemplate`Sorry!`}
    description={translateTemplate`This message failed to load. Please try again later.`}
    actionText={translateTemplate`Back to the inbox`}
    actionAccessibilityHint={translateTemplate`Press to go back to the message inbox`}
    onAction={goBack}
  />
)

/** Shows one message, which is either a web page or an HTML document. */
export function MessageDetail({ route }: MessageDetailProps) {
  const { id = '', title, url, html } = route.params ?? {}
  const { markMessageAsRead, deleteMessage } = useMessages()
  const leave = useLeaveScreen()
  const resetStack = useResetStack()
  // The message may be meant for that shopper only.
  useOnShopperGone(() => resetStack(MessagesStackScreens.INBOX), { atOnce: true })
  const [hasFailed, setFailed] = useState(false)
  /** The end of loading is also reported after a failure, and for each page that a link in the message opens. */
  const hasEnded = useRef(false)
  const source = url ? { uri: url } : html ? { html } : undefined

  const read = () => {
    if (!hasEnded.current) markMessageAsRead(id)
    hasEnded.current = true
  }
  const fail = () => {
    hasEnded.current = true
    setFailed(true)
  }
  const remove = () => {
    deleteMessage(id)
    leave()
  }

  return (
    <Screen analyticsName="Message Detail" screenTestId="message-detail">
      <Header
        headerTestId="message-detail-screen-header"
        useInsets={false}
        left={<BackButton onPress={goBack} />}
        right={!hasFailed && <DeleteButton onPress={remove} />}
      >
        <Text accessibilityRole="header" textTestId="message-detail-title" fontStyle={FontStyle.HEADING_TWO}>
          {title}
        </Text>
      </Header>
      {source && !hasFailed ? (
        <WebView webviewTestId="content-card-webview" source={source} onLoadEnd={read} onError={fail} />
      ) : (
        <MessageFailure />
      )}
    </Screen>
  )
}
