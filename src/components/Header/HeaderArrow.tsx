/*
 * Puts a back button and an optional title into the slots of the shared `Header`. The title comes
 * before the children, and a missing or empty title draws nothing. Insets and container styles go
 * to `Header` unchanged.
 */
import { goBack } from '@/navigation/service/navigationService'
import { FontStyle } from '@/theme/typeScale'
import { BackButton } from '../BackButton/BackButton'
import { Text } from '../Text/Text'
import { Header, type HeaderProps } from './Header'

type HeaderArrowProps = Pick<HeaderProps, 'children' | 'useInsets' | 'containerStyles'> & {
  headerArrowTestId?: string
  title?: string
  fontStyle?: FontStyle
  /** Replaces the default action of going back. */
  onPress?: () => void
  /**
   * When this is set, the left slot gets `false` instead of an element, and `onPress` has no
   * button to call it.
   */
  hideBackButton?: boolean
  iconColor?: string
}

/** A header with a back arrow, for a screen that was pushed onto another. */
export function HeaderArrow(props: HeaderArrowProps) {
  // The title's test id is derived from this one, so with the default it is
  // "header-test-id-title".
  const { headerArrowTestId: id = 'header-test-id', title, onPress = goBack } = props
  return (
    <Header
      headerTestId={id}
      useInsets={props.useInsets}
      containerStyles={props.containerStyles}
      left={!props.hideBackButton && <BackButton onPress={onPress} color={props.iconColor} />}
    >
      {!!title && (
        <Text
          accessibilityRole="header"
          textTestId={`${id}-title`}
          fontStyle={props.fontStyle ?? FontStyle.HEADING_ONE}
        >
          {title}
        </Text>
      )}
      {props.children}
    </Header>
  )
}
