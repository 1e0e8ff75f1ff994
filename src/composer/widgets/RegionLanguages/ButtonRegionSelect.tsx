import { Colours } from '@/theme/colours'
import { Button, type ButtonProps } from '../Button/Button'

type ButtonRegionSelectProps = Pick<
  ButtonProps,
  'text' | 'type' | 'size' | 'action' | 'disabled' | 'accessibilityLabel' | 'accessibilityHint' | 'testID'
> & {
  /** Without a link, a press only emits the action. */
  link?: string
  loading: boolean
  /** Not called for a button that opens a modal, because the modal asks for confirmation first. */
  onPress: () => void
}

const analytics = { eventName: 'region_select' }
// The disabled button names the chosen region, which would be unreadable in white on grey.
const disabledLabel = { color: Colours.BODY }

export const ButtonRegionSelect = ({ link, loading, onPress, ...button }: ButtonRegionSelectProps) => (
  <Button
    {...button}
    analytics={analytics}
    showLoader={loading}
    textStyle={button.disabled && disabledLabel}
    onPress={() => {
      if (link && button.action?.type !== 'toggleModal') onPress()
    }}
  />
)
