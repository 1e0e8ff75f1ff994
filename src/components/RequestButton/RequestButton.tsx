/*
 * Draws a button whose content follows the state of a request. The state comes from the `status`
 * prop if there is one, and otherwise from `useAsyncStatus`, which runs the press handler and
 * follows its promise. The spinner and the outcome lie over the idle content, which turns
 * transparent but stays in the layout. Outside the idle state the button is disabled, so a second
 * press cannot start while work is under way or an outcome is showing.
 */
import { useEffect, type ReactNode } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { inert } from '@/platform/inert'
import { say } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Button, type ButtonProps } from '../Button/Button'
import { CheckIcon } from '../icons/CheckIcon'
import { CrossIcon } from '../icons/CrossIcon'
import { WarningTriangleIcon } from '../icons/WarningTriangleIcon'
import { Text } from '../Text/Text'
import { AsyncStatus, useAsyncStatus } from './useAsyncStatus'

export type RequestButtonProps = Pick<
  ButtonProps,
  'type' | 'size' | 'disabled' | 'accessibilityLabel' | 'accessibilityHint' | 'style'
> & {
  /** May return a promise, which the button follows unless it is given a `status`. */
  onPress: () => unknown
  /**
   * Takes over the display completely. A press then calls `onPress` without touching the button's
   * own status, and the owner has to bring the value back to idle before the button can be pressed
   * again.
   */
  status?: AsyncStatus
  buttonText?: string
  /** Replaces `buttonText`. */
  label?: ReactNode
  icon?: ReactNode
  /** Shows the outcome as an icon. */
  iconOnly?: boolean
  successText?: string
  failureText?: string
  /**
   * This and `failureIcon` are used only with `iconOnly`. Without them a check mark and a warning
   * triangle appear.
   */
  successIcon?: ReactNode
  failureIcon?: ReactNode
  /**
   * Serves as a prefix for the test ids of the inner parts: `pay` gives `pay-result-text`.
   */
  requestButtonTestId?: string
}

/** The size before icons scale it with the window. */
const ICON_SIZE = 24

const styles = StyleSheet.create({
  indication: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  idle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacing.S },
  // Holds the place of an icon that is not shown.
  icon: { minWidth: normalizeSize(ICON_SIZE), minHeight: normalizeSize(ICON_SIZE) },
  hidden: { opacity: 0 },
  failed: { backgroundColor: Colours.ERROR },
  off: { backgroundColor: Colours.LIGHT_GREY },
})

/** A button that shows the progress and outcome of its action. It always keeps the size of its idle content. */
export function RequestButton(props: RequestButtonProps) {
  const { onPress, iconOnly, disabled = false, requestButtonTestId: id } = props
  // The async wrapper turns a plain return value into a promise and a synchronous throw into a
  // rejection, so both branches in `press` can attach a `catch`.
  const act = async () => onPress()
  // Hooks cannot be called conditionally, so this one is always there. When `status` is given,
  // `press` bypasses `run` and the hook's own status stays idle.
  const [run, own] = useAsyncStatus(act)
  // The `??` matters because idle is 0: with `||`, a given idle status would be ignored in favour
  // of the hook's own.
  const status = props.status ?? own.status
  const isIdle = status === AsyncStatus.IDLE
  const isSuccess = status === AsyncStatus.SUCCESS
  const hasFailed = status === AsyncStatus.FAILED
  const hasSettled = isSuccess || hasFailed
  // `||` also replaces an empty string, so the announcement has words to say.
  const failureText = props.failureText || translateTemplate`Failed`

  // The button's label hides its texts from screen readers, so a failure is announced explicitly.
  useEffect(() => {
    // A retry passes through loading, which resets the flag, so a second failure is announced
    // again.
    if (hasFailed) say(failureText)
  }, [hasFailed, failureText])

  // `run` passes a failure on after recording it. Without the empty catch, a failed request would
  // end as an unhandled rejection.
  const press = async () => {
    // The button only shows the failure. The `onPress` handler has to report it.
    await (props.status === undefined ? run() : act()).catch(() => {})
  }

  // With `iconOnly`, `disabled` wins over an outcome: the cross replaces the result icon, and the
  // idle icon is left out. The `off` style likewise comes after `failed`, so a disabled button
  // that has failed is grey. The overlays are positioned absolutely and add nothing to the layout,
  // which is why the idle content must stay rendered to give the button its size.
  return (
    <Button
      type={props.type}
      size={props.size}
      disabled={disabled || !isIdle}
      isBusy={status === AsyncStatus.LOADING}
      touchableTestId={id}
      accessibilityLabel={props.accessibilityLabel}
      accessibilityHint={props.accessibilityHint}
      words={props.buttonText}
      onPress={press}
      style={[
        props.style,
        hasFailed && styles.failed,
        (status === AsyncStatus.LOADING || disabled) && styles.off,
      ]}
    >
      {status === AsyncStatus.LOADING && (
        <View style={styles.indication}>
          <ActivityIndicator size="small" color={Colours.WHITE} testID={`${id}-pending-indicator`} />
        </View>
      )}
      {hasSettled && !iconOnly && (
        <View style={styles.indication}>
          <Text display="light" fontStyle={FontStyle.BUTTON} textTestId={`${id}-result-text`}>
            {isSuccess ? props.successText || translateTemplate`Success` : failureText}
          </Text>
        </View>
      )}
      {hasSettled && iconOnly && !disabled && (
        <View style={styles.indication} testID={`${id}-result-icon`}>
          {isSuccess
            ? (props.successIcon ?? <CheckIcon color={Colours.WHITE} size={ICON_SIZE} />)
            : (props.failureIcon ?? <WarningTriangleIcon color={Colours.WHITE} size={ICON_SIZE} />)}
        </View>
      )}
      {iconOnly && disabled && (
        <View style={styles.indication} testID={`${id}-disabled-icon`}>
          <CrossIcon color={Colours.WHITE} size={ICON_SIZE} />
        </View>
      )}
      <View
        testID={`${id}-idle-container`}
        style={[styles.idle, iconOnly && styles.icon, !isIdle && styles.hidden]}
        {...inert(hasSettled && !iconOnly)}
      >
        {!(iconOnly && disabled) && props.icon}
        {props.buttonText ? (
          <Text display="light" fontStyle={FontStyle.BUTTON} textTestId={`${id}-idle-text`}>
            {props.buttonText}
          </Text>
        ) : (
          props.label
        )}
      </View>
    </Button>
  )
}
