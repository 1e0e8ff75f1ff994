import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import type { ContentIcon } from '@/composer/components/Icon/Icon'
import type { PressProperties } from '@/composer/pressOf'
import { coloursOf } from '@/composer/style/presets'
import { useTopInset } from '@/platform/topInset'
import { translateTemplate } from '@/regional/translation'
import { Colours, type ColourPair } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { syncNoop } from '@/utils/noop'
import { ButtonIcon } from '../ButtonIcon/ButtonIcon'

export type HeaderIcon = Pick<ContentIcon, 'type' | 'color'> &
  Omit<PressProperties, 'action'> & {
    size?: number
    /** The name of an event bus topic, without a payload. */
    action?: string
  }

export type HeaderProperties = {
  left?: HeaderIcon
  right?: HeaderIcon
  backgroundColor?: Partial<ColourPair>
  /** Adds padding for the status bar. */
  withSafeAreaInsets?: boolean
}

export type HeaderProps = PropsWithChildren<{
  properties?: HeaderProperties
  style?: StyleProp<ViewStyle>
  testID?: string
}>

/** The default accessibility texts of the back button, for layouts that give none. */
const backTexts = () => ({
  label: translateTemplate`Go back`,
  hint: translateTemplate`Navigates to the previous screen`,
})

function IconButton({ icon, testID }: { icon: HeaderIcon; testID: string }) {
  const { type, color, size = 24, action, link, analytics, accessibility } = icon
  return (
    <ButtonIcon
      properties={{
        icon: { type, color, size },
        action: action ? { type: action } : undefined,
        link,
        analytics,
        accessibility: { ...(action === 'goBack' && !link && backTexts()), ...accessibility, testID },
      }}
      // An icon without a link or action still has to be pressable if it tracks an analytics event.
      onPress={analytics && syncNoop()}
    />
  )
}

/** The bar at the top of a page, with an icon on either side of its children. */
export function Header({ properties, style, testID = 'header', children }: HeaderProps) {
  const { left, right, backgroundColor, withSafeAreaInsets } = properties ?? {}
  const top = useTopInset()
  return (
    <View
      testID={testID}
      style={[
        { paddingVertical: Spacing.S, paddingHorizontal: SPACING_OUTSIDE },
        withSafeAreaInsets && { paddingTop: Math.max(top, Spacing.S) },
        { backgroundColor: useColour(coloursOf(backgroundColor, Colours.BACKGROUND)) },
        style,
      ]}
    >
      <View
        testID={`${testID}-content`}
        style={{ flexDirection: 'row', alignItems: 'center', columnGap: Spacing.M }}
      >
        {left?.type && <IconButton icon={left} testID={`${testID}-left-icon`} />}
        <View style={{ flexGrow: 1, flexShrink: 1 }}>{children}</View>
        {right?.type && <IconButton icon={right} testID={`${testID}-right-icon`} />}
      </View>
    </View>
  )
}
