import { device } from '@/platform/device'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { CloseButton } from '../CloseButton/CloseButton'
import { Text } from '../Text/Text'
import { Header, type HeaderProps } from './Header'

type HeaderCloseProps = Pick<HeaderProps, 'containerStyles'> & {
  headerCloseTestId?: string
  title?: string
  fontStyle?: FontStyle
  /**
   * Set this if the screen opens as a sheet, which starts below the system bars. On Android it still fills the screen.
   */
  isSheet?: boolean
  /** Called after going back. */
  onClose?: () => void
}

/** A header with a close button, for a screen that was opened as a modal. */
export function HeaderClose(props: HeaderCloseProps) {
  const { headerCloseTestId: id, title } = props
  return (
    <Header
      headerTestId={id}
      useInsets={props.isSheet && device.os === 'ios' ? 'sides' : true}
      containerStyles={props.containerStyles}
      right={<CloseButton inline onClose={props.onClose} />}
    >
      {!!title && (
        <Text
          accessibilityRole="header"
          textTestId={id && `${id}-title`}
          fontStyle={props.fontStyle ?? FontStyle.HEADING_ONE}
          style={{ marginRight: Spacing.S }}
        >
          {title}
        </Text>
      )}
    </Header>
  )
}
