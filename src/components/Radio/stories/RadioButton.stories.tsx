/*
 * A catalogue entry with two radio panels, delivery and collection, that work as one choice. The
 * panels do not know about each other: the wrapper holds the choice and gives each panel its
 * active state, and a press on the unselected one switches both.
 */
import { group } from '@catalogue'
import { useState } from 'react'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ButtonGroup } from '../../ButtonGroup/ButtonGroup'
import { ClickAndCollectIcon } from '../../icons/ClickAndCollectIcon'
import { DeliveryVanIcon } from '../../icons/DeliveryVanIcon'
import { IconText } from '../../IconText/IconText'
import { Screen } from '../../Screen/Screen'
import { RadioButton } from '../RadioButton'

function WrappedRadioButton() {
  // A single flag drives both panels, as itself and negated, so exactly one is selected at a time.
  const [isDelivery, setDelivery] = useState(true)
  const color = useColour(Colours.INTERACTIVE)
  // Flipping without looking at the value works because a selected panel does not call onPress.
  // With more than two options, the handler would have to store the value.
  const flip = () => setDelivery(!isDelivery)
  return (
    <Screen
      analyticsName={null}
      screenTestId="storybook-test-id"
      style={{ paddingHorizontal: SPACING_OUTSIDE }}
    >
      <ButtonGroup>
        <RadioButton value="delivery" radioButtonTestId="delivery" active={isDelivery} onPress={flip}>
          <IconText
            Icon={<DeliveryVanIcon color={color} size={18} />}
            iconTextTestId="radio-button-delivery-icon"
          >
            Delivery
          </IconText>
        </RadioButton>
        <RadioButton
          value="click and collect"
          radioButtonTestId="click-and-collect"
          active={!isDelivery}
          onPress={flip}
        >
          <IconText
            Icon={<ClickAndCollectIcon color={color} width={21} height={19} />}
            iconTextTestId="radio-button-cc-icon"
          >
            Pick up from our awesome store
          </IconText>
        </RadioButton>
      </ButtonGroup>
    </Screen>
  )
}

group('Components|RadioButton').add('default', () => <WrappedRadioButton />)
