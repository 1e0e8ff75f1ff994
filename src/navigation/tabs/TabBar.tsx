import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs'
import { CommonActions } from '@react-navigation/native'
import { memo } from 'react'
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
  // On a wide window the tabs stay close together.
  row: { flexDirection: 'row', width: '100%', maxWidth: ViewportSize.LARGE },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: Spacing.S },
  beside: { flexDirection: 'row' },
  label: { textAlign: 'center', paddingTop: isAndroid ? Spacing.XS : Spacing.XXS },
  // Android's badges reach further beyond the icon.
  labelBeside: { paddingTop: 0, paddingLeft: isAndroid ? Spacing.ML : Spacing.M },
})

type TabButtonProps = Pick<BottomTabNavigationOptions, 'title' | 'tabBarIcon' | 'tabBarButtonTestID'> &
  Pick<BottomTabBarProps, 'navigation'> & {
    bar: string
    tabKey: string
    name: string
    params: object | undefined
    isActive: boolean
    paddingBottom: number
  }

/**
 * The button does not take the route as a prop: that changes with every screen opened in the tab, and would defeat
 * `memo`.
 */
const TabButton = memo(function TabButton({
  navigation,
  bar,
  tabKey,
  name,
  params,
  isActive,
  ...props
}: TabButtonProps) {
  const styles = useStyles(sheet)
  const active = useColour({ light: Colours.BRAND_PRIMARY, dark: Colours.WHITE })
  const color = isActive ? active : Colours.MEDIUM_GREY
  const isWide = useViewportContext().deviceViewport !== DeviceViewport.SMALL

  const press = () => {
    // Stacks listen to this event: a press on the active tab takes them back to their first screen.
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: tabKey,
      canPreventDefault: true,
    })
    if (isActive || defaultPrevented) return
    navigation.dispatch({ ...CommonActions.navigate(name, params), target: bar })
  }

  return (
    <Touchable
      touchableTestId={props.tabBarButtonTestID}
      accessibilityRole="tab"
      aria-selected={isActive}
      onPress={press}
      {...tab(isActive)}
      style={[styles.button, { paddingBottom: props.paddingBottom }, isWide && styles.beside]}
    >
      {props.tabBarIcon?.({ focused: isActive, color, size: ICON_SIZE })}
      <Text
        fontStyle={FontStyle.EXTRA_SMALL}
        allowFontScaling={false}
        numberOfLines={1}
        style={[styles.label, isWide && styles.labelBeside, { color }]}
      >
        {props.title}
      </Text>
    </Touchable>
  )
})

type Props = BottomTabBarProps & {
  /** Tabs that can be shown but have no button. */
  withoutButton: string[]
}

/** Replaces the library's tab bar, which renders each icon twice and so would count the basket twice. */
export function TabBar({ state, descriptors, navigation, insets, withoutButton }: Props) {
  const styles = useStyles(sheet)
  const paddingBottom = insets.bottom > 0 ? insets.bottom - Spacing.XS : Spacing.XS
  // Android moves the bar above the keyboard, where it would take space from the form.
  if (useIsKeyboardShown(isAndroid)) return null
  return (
    <View style={[styles.bar, { paddingHorizontal: Math.max(insets.left, insets.right) }]}>
      <View accessibilityRole="tablist" {...tabRow} style={styles.row}>
        {state.routes.map(({ key, name, params }, index) => {
          const { title, tabBarIcon, tabBarButtonTestID } = descriptors[key]?.options ?? {}
          if (withoutButton.includes(name)) return null
          return (
            <TabButton
              key={key}
              title={title}
              tabBarIcon={tabBarIcon}
              tabBarButtonTestID={tabBarButtonTestID}
              navigation={navigation}
              bar={state.key}
              tabKey={key}
              name={name}
              params={params}
              isActive={index === state.index}
              paddingBottom={paddingBottom}
            />
          )
        })}
      </View>
    </View>
  )
}
