import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { CommonActions } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { device } from '@/platform/device'
import { tab, tabRow } from '@/platform/tabKeys'
import { Colours } from '@/theme/colours'
import { createStyles, useColour, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { DeviceViewport, useViewportContext, ViewportSize } from '@/theme/viewport'
import { useIsKeyboardShown } from '@/utils/useIsKeyboardShown'

const isAndroid = device.os === 'android'
const ICON_SIZE = 25

const sheet = createStyles({
  bar: {
    backgroundColor: Colours.BACKGROUND,
    alignItems: 'center',
    borderTopWidth: isAndroid ? 0 : StyleSheet.hairlineWidth,
    borderTopColor: { light: Colours.BORDER, dark: Colours.BORDER_DARK },
  },
  // On a wide window the tabs stay within reach of each other.
  row: { flexDirection: 'row', width: '100%', maxWidth: ViewportSize.LARGE },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: Spacing.S },
  beside: { flexDirection: 'row' },
  label: { textAlign: 'center', paddingTop: isAndroid ? Spacing.XS : Spacing.XXS },
  labelBeside: { paddingTop: 0, paddingLeft: Spacing.M },
})

type Props = BottomTabBarProps & {
  /** Tabs that can be shown but have no button. */
  withoutButton: string[]
}

/** In place of the library's own, which draws each icon twice and so would count the basket twice. */
export function TabBar({ state, descriptors, navigation, insets, withoutButton }: Props) {
  const styles = useStyles(sheet)
  const active = useColour({ light: Colours.BRAND_PRIMARY, dark: Colours.WHITE })
  const isWide = useViewportContext().deviceViewport !== DeviceViewport.SMALL
  const paddingBottom = insets.bottom > 0 ? insets.bottom - Spacing.XS : Spacing.XS
  // Android moves the bar up on top of the keyboard, where it takes the room of what is being filled in.
  if (useIsKeyboardShown(isAndroid)) return null

  const press = (route: (typeof state.routes)[number], isActive: boolean) => {
    // Stacks listen: a press on the active tab takes them back to their first screen.
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    })
    if (isActive || defaultPrevented) return
    navigation.dispatch({ ...CommonActions.navigate(route.name, route.params), target: state.key })
  }

  return (
    <View style={[styles.bar, { paddingHorizontal: Math.max(insets.left, insets.right) }]}>
      <View accessibilityRole="tablist" {...tabRow} style={styles.row}>
        {state.routes.map((route, index) => {
          const { title, tabBarIcon, tabBarButtonTestID } = descriptors[route.key]?.options ?? {}
          const isActive = index === state.index
          const color = isActive ? active : Colours.MEDIUM_GREY
          if (withoutButton.includes(route.name)) return null
          return (
            <Touchable
              key={route.key}
              touchableTestId={tabBarButtonTestID}
              accessibilityRole="tab"
              aria-selected={isActive}
              onPress={() => press(route, isActive)}
              {...tab(isActive)}
              style={[styles.button, { paddingBottom }, isWide && styles.beside]}
            >
              {tabBarIcon?.({ focused: isActive, color, size: ICON_SIZE })}
              <Text
                fontStyle={FontStyle.EXTRA_SMALL}
                allowFontScaling={false}
                numberOfLines={1}
                style={[styles.label, isWide && styles.labelBeside, { color }]}
              >
                {title}
              </Text>
            </Touchable>
          )
        })}
      </View>
    </View>
  )
}
