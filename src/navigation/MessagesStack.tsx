import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { MessageDetail } from '@/screens/MessageDetail/MessageDetail'
import { MessageInbox } from '@/screens/Messages/MessageInbox'
import { MessageInboxHeader } from './headers'
import { framed } from './ScreenFrame'
import { MessagesStackScreens } from './service/routes'

const Stack = createNativeStackNavigator()

const inboxOptions = { headerShown: true, header: () => <MessageInboxHeader /> }

/** The inbox. It is registered both in the account stack and in the root stack. */
export const MessagesStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }} screenLayout={framed}>
    <Stack.Screen name={MessagesStackScreens.INBOX} component={MessageInbox} options={inboxOptions} />
    <Stack.Screen name={MessagesStackScreens.DETAIL} component={MessageDetail} />
  </Stack.Navigator>
)
