/*
 * Keeps the state of a single alert and hands its children the service that opens and closes it.
 * `alert` stores its arguments as the content and shows them, so a second call replaces the first
 * instead of queueing behind it. The "Cancel" button, the cross and `onEscape` all go through
 * `dismiss`, which also runs `onDismiss`, while `closeAlert` only hides the alert.
 */
import { useState, type PropsWithChildren, type ReactNode } from 'react'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { FontStyle } from '@/theme/typeScale'
import { Button } from '../Button/Button'
import { ButtonGroup } from '../ButtonGroup/ButtonGroup'
import { CloseButton } from '../CloseButton/CloseButton'
import { Text } from '../Text/Text'
import { Alert } from './Alert'
import { AlertContext, type AlertAccessibility, type AlertOptions, type AlertService } from './AlertContext'

type Content = AlertAccessibility & {
  title: string
  message?: string
  testId?: string
  actions?: ReactNode
  options?: AlertOptions
}

/**
 * The keys are button types, because `labelStyles[type]` looks up the colour of the "Cancel" label
 * here.
 */
const labelSheet = createStyles({
  primary: { color: { light: Colours.PRIMARY_CTA, dark: Colours.WHITE } },
  secondary: { color: { light: Colours.SECONDARY_CTA, dark: Colours.WHITE } },
  error: { color: { light: Colours.ERROR, dark: Colours.WHITE } },
  danger: { color: { light: Colours.DANGER, dark: Colours.WHITE } },
  seasonal: { color: { light: Colours.BLACK, dark: Colours.WHITE } },
})

/** Gives its children the app's one alert. */
export function AlertProvider({ children }: PropsWithChildren) {
  const labelStyles = useStyles(labelSheet)
  const [show, setShow] = useState(false)
  // This is undefined before the first alert. It is kept after closing, so that the alert fades out with its content.
  const [content, setContent] = useState<Content>()
  const options = content?.options
  // Sets both the look of the "Cancel" button and the colour of its label, so that the two match.
  const type = options?.type ?? 'secondary'

  const service: AlertService = {
    alert(title, message, testId, actions, options, accessibility) {
      setShow(true)
      // The content is replaced as a whole, so no option or test ID of the previous alert carries
      // over.
      setContent({ title, message, testId, actions, options, ...accessibility })
    },
    closeAlert: () => setShow(false),
  }
  // Hiding comes first, so that `onDismiss` may open another alert: its `setShow(true)` is then
  // the last update and wins. In the opposite order the new alert would be hidden at once.
  const dismiss = () => {
    setShow(false)
    options?.onDismiss?.()
  }

  // Without "Cancel" or a cross there is no `onEscape` either, so such an alert stays until one of
  // its actions or other code calls `closeAlert`.
  return (
    <AlertContext value={service}>
      {children}
      {content && (
        <Alert
          show={show}
          title={content.title}
          message={content.message}
          alertTestId={content.testId ?? 'alert-provider-alert'}
          titleAccessibilityLabel={content.titleAccessibilityLabel}
          titleAccessibilityHint={content.titleAccessibilityHint}
          textAlignment={options?.textAlignment}
          onEscape={options?.cancelable || options?.closable ? dismiss : undefined}
        >
          <ButtonGroup>
            {options?.cancelable && (
              <Button
                type={type}
                variant="outlined"
                touchableTestId="alert-provider-cancel-button"
                accessibilityLabel={translateTemplate`Cancel alert`}
                accessibilityHint={translateTemplate`Close the alert pop up`}
                onPress={dismiss}
              >
                <Text
                  fontStyle={FontStyle.BUTTON}
                  textTestId="alert-provider-cancel-button-text"
                  style={labelStyles[type]}
                >
                  {translateTemplate`Cancel`}
                </Text>
              </Button>
            )}
            {content.actions}
          </ButtonGroup>
          {options?.closable && <CloseButton onPress={dismiss} style={{ top: 4, right: 4 }} />}
        </Alert>
      )}
    </AlertContext>
  )
}
