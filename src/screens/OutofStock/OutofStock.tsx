import { useEffect, useRef } from 'react'
import { KeyboardAvoidingView, View, type ViewInstance } from 'react-native'
import { Button } from '@/components/Button/Button'
import { CrossIcon } from '@/components/icons/CrossIcon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import type { RouteParams } from '@/navigation/service/routeParams'
import { device } from '@/platform/device'
import { moveFocus } from '@/platform/moveFocus'
import { useAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { EmailForm } from '@/smart-components/EmailForm/EmailForm'
import { Colours, ERROR_TEXT } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { bareColumn } from '@/theme/pageColumn'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { useOutofStock } from './useOutofStock'

type OutofStockProps = { route?: { params?: Partial<RouteParams['OutofStock']> } }
type Sheet = ReturnType<typeof useOutofStock>

const sheet = createStyles({
  page: { paddingHorizontal: Spacing.L },
  card: {
    ...bareColumn,
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.S,
    borderRadius: BorderRadius.LARGE,
    backgroundColor: Colours.BACKGROUND_CARD,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  detail: { marginVertical: Spacing.S },
  actions: { marginTop: Spacing.S, marginBottom: Spacing.M },
  button: { flexGrow: 0 },
  signIn: {
    flexGrow: 0,
    marginTop: Spacing.S,
    borderRadius: BorderRadius.LARGE,
    backgroundColor: Colours.BACKGROUND_BUTTON,
  },
  // Cancels the form's own side margins.
  form: { marginHorizontal: -SPACING_OUTSIDE },
  create: { flexGrow: 0, marginHorizontal: SPACING_OUTSIDE },
  error: { marginVertical: Spacing.S, textAlign: 'center' },
})

/** Shown to guests. */
function Buttons({ onPressCreateAccount, onPressSignIn }: Sheet) {
  const styles = useStyles(sheet)
  return (
    <>
      <Button
        type="primary"
        touchableTestId="out-of-stock-create-account-button"
        onPress={onPressCreateAccount}
        style={styles.button}
      >
        <Text
          display="light"
          fontStyle={FontStyle.BUTTON}
          textTestId="out-of-stock-create-account-label"
          accessibilityLabel={translateTemplate`Create account`}
          accessibilityHint={translateTemplate`Tap to navigate to the sign up screen`}
        >
          {translateTemplate`Create account`}
        </Text>
      </Button>
      <Button touchableTestId="out-of-stock-signin-button" onPress={onPressSignIn} style={styles.signIn}>
        <Text
          display="light"
          fontStyle={FontStyle.BUTTON}
          textTestId="out-of-stock-signin-label"
          accessibilityLabel={translateTemplate`Sign in`}
          accessibilityHint={translateTemplate`Tap to navigate to the sign in screen`}
        >
          {translateTemplate`Sign in`}
        </Text>
      </Button>
    </>
  )
}

/** Shown to signed-in shoppers. The alert goes to the account's email address. */
function CreateNotifications(props: Sheet) {
  const styles = useStyles(sheet)
  return (
    <View testID="out-of-stock-form" style={styles.form}>
      <EmailForm
        innerRef={props.formRef}
        formValues={{ email: props.email }}
        disabled
        onSubmit={props.onSubmit}
      />
      <Button
        type="primary"
        touchableTestId="out-of-stock-create-notification-button"
        showLoader={props.emailSubscriptionLoading}
        onPress={() => void props.onCreateNotificationPress()}
        style={styles.create}
      >
        <Text
          display="light"
          fontStyle={FontStyle.BUTTON}
          textTestId="out-of-stock-create-notification-label"
          accessibilityLabel={translateTemplate`Create alert`}
          accessibilityHint={translateTemplate`Tap to create notification`}
        >
          {translateTemplate`Create alert`}
        </Text>
      </Button>
    </View>
  )
}

/** Offers to notify the shopper when a product is back in stock. */
export function OutofStock({ route }: OutofStockProps) {
  const styles = useStyles(sheet)
  const state = useOutofStock(route?.params)
  const cross = useColour({ light: Colours.DARK_GREEN, dark: Colours.DARK_GREEN_LIGHT_VARIANT })
  const red = useColour(ERROR_TEXT)
  const card = useRef<ViewInstance>(null)
  useAnnouncement(state.error)
  useEffect(() => {
    if (card.current) moveFocus(card.current)
  }, [])
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={device.os === 'android' ? -200 : 0}
      style={styles.page}
    >
      {/* Phones would otherwise put the texts beside this view, and the focus would move to an empty box. */}
      <View ref={card} collapsable={false} role="dialog" style={styles.card}>
        <View style={styles.header}>
          <Text
            fontStyle={FontStyle.HEADING_THREE}
            textTestId="out-of-stock-label"
            accessibilityRole="header"
            style={styles.title}
          >
            {translateTemplate`Out of stock`}
          </Text>
          <Touchable
            touchableTestId="out-of-stock-close-button"
            accessibilityRole="button"
            accessibilityLabel={translateTemplate`Close`}
            hitSlop={Spacing.S}
            onPress={state.onClose}
          >
            <CrossIcon svgTestID="close-button-icon" size={30} color={cross} />
          </Touchable>
        </View>
        <Text textTestId="out-of-stock-details" style={styles.detail}>
          {state.detail}
        </Text>
        <View style={styles.actions}>
          {state.isGuest ? <Buttons {...state} /> : <CreateNotifications {...state} />}
        </View>
        {!!state.error && (
          <Text
            textTestId="out-of-stock-error"
            accessibilityLiveRegion="polite"
            style={[styles.error, { color: red }]}
          >
            {state.error}
          </Text>
        )}
      </View>
    </KeyboardAvoidingView>
  )
}
