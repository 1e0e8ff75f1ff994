import { memo } from 'react'
import { View } from 'react-native'
import { DateLabel } from '@/components/DateLabel/DateLabel'
import { SimpleListRow } from '@/components/SimpleListRow/SimpleListRow'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { isEqual } from '@/utils/isEqual'
import type { OpenMessage } from '../openMessage'

type InboxListItemProps = {
  id: string
  title: string
  isRead: boolean
  /** A timestamp in milliseconds. */
  sentDate: number
  url?: string
  openURLInWebView?: boolean
  extras?: Record<string, string>
  onPress: OpenMessage
}

const sheet = createStyles({
  // The row wraps its content, so the text and the dot are grouped to stay side by side.
  message: { flexDirection: 'row', width: '100%' },
  dot: {
    alignSelf: 'center',
    width: 10,
    height: 10,
    marginRight: Spacing.M,
    borderRadius: BorderRadius.SMALL,
    backgroundColor: Colours.INTERACTIVE,
  },
  read: { opacity: 0 },
  text: { flexShrink: 1 },
})

const hintOf = (title: string, isRead: boolean) =>
  isRead
    ? translateTemplate`Opens the previously read message with the title ${title}`
    : translateTemplate`Opens the unread message with the title ${title}`

// Memoised by hand: each update recreates every message object, although their content rarely changes.
export const InboxListItem = memo(function InboxListItem(props: InboxListItemProps) {
  const { id, title, isRead, sentDate, url = '', openURLInWebView, extras, onPress } = props
  const styles = useStyles(sheet)
  return (
    <SimpleListRow
      listRowTestId="inbox-list-item"
      accessibilityHint={hintOf(title, isRead)}
      onPress={() => onPress(id, title, url, openURLInWebView, extras)}
    >
      <View style={styles.message}>
        <View
          testID={isRead ? undefined : 'inbox-list-item-read-indicator'}
          style={[styles.dot, isRead && styles.read]}
        />
        <View style={styles.text}>
          <Text textTestId="inbox-list-item-title" fontStyle={FontStyle.HEADING_THREE}>
            {title}
          </Text>
          <DateLabel friendly textTestId="inbox-list-item-sent-date">
            {sentDate}
          </DateLabel>
        </View>
      </View>
    </SimpleListRow>
  )
}, isEqual)
