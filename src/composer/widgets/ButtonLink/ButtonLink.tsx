/*
 * Splits its properties into a look, which goes to the button, and a target, which `pressOf` turns
 * into a link, an action and the remaining press props. A press follows the link, showing the
 * loader meanwhile, or else emits the action on the layout bus. With neither, the button is
 * disabled.
 */
import { useState, type ReactNode } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { pressOf, type PressProperties } from '@/composer/pressOf'
import { layoutEvents } from '@/events/eventBus'
import { openLink } from '@/navigation/service/openLink'
import { Button, type ButtonLook } from '../Button/Button'

type ButtonLinkProps = {
  properties?: ButtonLook & PressProperties & { text?: string }
  /** Whether it lies on a card with the same link, which keyboards and screen readers use instead. */
  isOnLink?: boolean
  children?: ReactNode
  rightIcon?: ReactNode
  textStyle?: StyleProp<TextStyle>
}

/** A button that opens a link or, without one, emits an action. */
export function ButtonLink({ properties, isOnLink, children, rightIcon, textStyle }: ButtonLinkProps) {
  const { text, type, variant, dynamic, size, autoWidth, ...target } = properties ?? {}
  const { link, action, ...press } = pressOf(target)
  const [isOpening, setOpening] = useState(false)

  const open = async () => {
    // The link wins over the action: given `shop` and `toggleModal`, the modal event is not
    // emitted.
    if (link) {
      setOpening(true)
      await openLink(link)
      // This relies on `openLink` resolving even when the system cannot open the link, since a
      // rejection would skip the reset and leave the loader on.
      setOpening(false)
    } else if (action?.type) layoutEvents.emit(action.type, action.params ?? {})
  }

  return (
    <Button
      {...press}
      {...(isOnLink && { accessible: false, tabIndex: -1 })}
      text={text}
      type={type ?? 'primary'}
      variant={variant}
      dynamic={dynamic ?? true}
      size={size}
      autoWidth={autoWidth}
      rightIcon={rightIcon}
      textStyle={textStyle}
      showLoader={isOpening}
      disabled={!link && !action}
      onPress={() => void open()}
    >
      {children}
    </Button>
  )
}
