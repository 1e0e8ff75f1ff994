/*
 * Draws the offer with up to two ways to reach an advisor. Booking pushes a screen of the app,
 * whereas the live chat opens a link. The handlers need no props or state, so they stand outside
 * the component. The caller decides by hasLiveChat whether the chat is offered.
 */
import { View } from 'react-native'
import { trackBookAnAppointment, trackLiveVideoChat } from '@/analytics/tracking/expertAdvice'
import { push } from '@/navigation/service/navigationService'
import { openLink } from '@/navigation/service/openLink'
import { CQAStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { getLiveChatTestUrl, getLiveChatUrl, isProduction } from '@/utils/buildConfiguration'
import { Body } from './components/Body'
import { CQAButton } from './components/CQAButton'
import { HeaderPicture } from './components/HeaderPicture'
import { layoutSheet } from './components/layout'
import { Footnote, Title } from './components/Title'

/**
 * Gives the chat button and the footnote the same distance from what is above them.
 */
const spaced = { marginTop: Spacing.M }

/**
 * This tracks the press only. A completed appointment is tracked separately by BookACall, so the
 * two events must not be merged.
 */
function onBookAppointment() {
  push(CQAStackScreens.BookACall)
  trackBookAnAppointment()
}

function onChatNow() {
  // Builds that are not for production open the test chat, which keeps trials out of the real one.
  // The promise is deliberately not awaited: the event counts the press, not whether the link
  // opened.
  void openLink(isProduction() ? getLiveChatUrl() : getLiveChatTestUrl())
  trackLiveVideoChat()
}

/** Offers the free consultation with an advisor, which is the page's main purpose. */
export function Consultation({ hasLiveChat }: { hasLiveChat: boolean }) {
  const styles = useStyles(layoutSheet)
  return (
    <View style={styles.offer}>
      <View style={styles.content}>
        <HeaderPicture />
        <Title>{translateTemplate`15 minute consultation with our expert advisors`}</Title>
        <View style={styles.column}>
          <Body
            style={styles.centred}
          >{translateTemplate`A FREE wellness consultation from the comfort of your home`}</Body>
        </View>
        <CQAButton onPress={onBookAppointment} style={{ marginTop: Spacing.L }}>
          {translateTemplate`Book an appointment`}
        </CQAButton>
        {hasLiveChat && (
          <CQAButton outline onPress={onChatNow} style={spaced}>
            {translateTemplate`Live video chat now`}
          </CQAButton>
        )}
        <Footnote style={spaced}>{translateTemplate`* Advisors available: 8am-8pm`}</Footnote>
      </View>
    </View>
  )
}
