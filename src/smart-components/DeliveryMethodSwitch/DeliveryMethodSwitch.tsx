/*
 * Offers the delivery methods and, while a feature flag is off, adds a notice that opens the click
 * and collect page when pressed. The component holds no selection: `selected` and `onSwitch` pass
 * straight through to `DeliveryMethods`. The same flag goes to that component and decides on the
 * notice, so the two agree.
 */
import { View } from 'react-native'
import { DecisionKeys, useFeatureEnabled } from '@/analytics/experiments'
import type { DeliveryMethod } from '@/checkout/checkoutRules'
import { DeliveryMethods } from '@/components/DeliveryMethods/DeliveryMethods'
import { AlertInfoIcon } from '@/components/icons/AlertInfoIcon'
import { StaticAlert } from '@/components/StaticAlert/StaticAlert'
import { Touchable } from '@/components/Touchable/Touchable'
import { push } from '@/navigation/service/navigationService'
import { ResourceType } from '@/navigation/service/resources'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'

type DeliveryMethodSwitchProps = { selected: DeliveryMethod; onSwitch(method: DeliveryMethod): void }

/**
 * Shared by the frame and the tip, which must match in both colour schemes to look like one shape.
 */
const ground = { light: Colours.EMERALD_LIGHT, dark: Colours.BACKGROUND_DARK_ALTERNATIVE }

/**
 * Turned by 45 degrees, a square of 12 is about 17 wide from corner to corner, and its upper
 * corner forms the tip.
 */
const tip = {
  position: 'absolute',
  right: '20%',
  width: 12,
  height: 12,
  zIndex: 10,
  transform: [{ rotate: '45deg' }],
  backgroundColor: ground,
} as const

/**
 * The tip has a negative `top` and sticks out of its parent, so `container` must not clip, while
 * `frame` clips its content to the rounded corners. The inner square sits 3 lower than the outer
 * one. Measured through the corner, a border of 2 is about 2.8 thick, so a shift of 3 just leaves
 * it visible.
 */
const sheet = createStyles({
  notice: { marginHorizontal: SPACING_OUTSIDE, marginTop: Spacing.M },
  container: { overflow: 'visible' },
  frame: {
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: Colours.EMERALD_DARK,
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: ground,
  },
  text: { borderWidth: 0, backgroundColor: 'transparent' },
  // The tip is made of two rotated squares. The second hides the border beneath the tip.
  tip: { ...tip, top: -5, borderWidth: 2, borderColor: Colours.EMERALD_DARK },
  tipInside: { ...tip, top: -2 },
})

/** The choice between home delivery and click and collect, which may be switched off for a while. */
export function DeliveryMethodSwitch({ selected, onSwitch }: DeliveryMethodSwitchProps) {
  const styles = useStyles(sheet)
  // Turning the flag off does not alter `selected`. If the store was chosen, `DeliveryMethods`
  // still receives it as the selection, together with the flag.
  const isClickAndCollectEnabled = useFeatureEnabled(DecisionKeys.CHECKOUT_CLICK_COLLECT)
  const showTerms = () => push(MainStackScreens.RESOURCE, { resourceType: ResourceType.CLICK_AND_COLLECT })
  return (
    <>
      <DeliveryMethods
        selected={selected}
        onSwitch={onSwitch}
        isClickAndCollectEnabled={isClickAndCollectEnabled}
      />
      {!isClickAndCollectEnabled && (
        <Touchable
          accessibilityRole="button"
          accessibilityHint={translateTemplate`View Information about Click & Collect`}
          onPress={showTerms}
          style={styles.notice}
        >
          <StaticAlert
            staticAlertTestId="click-collect-alert"
            text={translateTemplate`Sorry, Click & Collect is currently unavailable`}
            iconEnd={<AlertInfoIcon color={Colours.EMERALD_DARK} />}
            pointer={
              <>
                <View style={styles.tip} />
                <View style={styles.tipInside} />
              </>
            }
            containerStyle={styles.container}
            wrapperStyle={styles.frame}
            boxStyle={styles.text}
          />
        </Touchable>
      )}
    </>
  )
}
