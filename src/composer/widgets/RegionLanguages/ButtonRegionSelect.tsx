import { Colours } from '@/theme/colours'
import { Button, type ButtonProps } from '../Button/Button'

type ButtonRegionSelectProps = Pick<
  ButtonProps,
  'text' | 'type' | 'size' | 'action' | 'disabled' | 'accessibilityLabel' | 'accessibilityHint' | 'testID'
> & {
  /** Without one a press only emits the action. */
  link?: string
  loading: boolean
  /** Not for a button that opens a modal: that one asks first. */
  onPress: () => void
}

const analytics = { eventName: 'region_select' }
// Switched off it says which region is chosen: white on grey nobody could read it.
const stated = { color: Colours.BODY }

export const ButtonRegionSelect = ({ link, loading, onPress, ...button }: ButtonRegionSelectProps) => (
  <Button
    {...button}
    analytics={analytics}
    showLoader={loading}
    textStyle={button.disabled && stated}
    onPress={() => {
      if (link && button.action?.type !== 'toggleModal') onPress()
    }}
  />
)
