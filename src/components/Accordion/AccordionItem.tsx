/*
 * Draws a pressable header and, while the item is open, its content below it. One local flag
 * decides everything: the expanded state told to screen readers, the rotation of the icon and
 * whether the content is mounted. A press flips the flag and reports the new value to the parent,
 * which cannot set it afterwards. `Growing` animates the opening, but closing removes the content
 * at once.
 */
import { useState, type ReactNode } from 'react'
import { StyleSheet, View, type AccessibilityRole, type StyleProp, type ViewStyle } from 'react-native'
import Animated from 'react-native-reanimated'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { ChevronDownIcon } from '../icons/ChevronDownIcon'
import { Touchable } from '../Touchable/Touchable'
import { Growing } from './Growing'

type AccordionItemProps = {
  title?: ReactNode
  /** Mounted only while the item is open. */
  children?: ReactNode
  /** Sets whether the item starts open. Later changes are ignored. */
  isExpanded?: boolean
  /**
   * Receives the state after the press, so the press that opens the item passes true.
   */
  onSelect?(isExpanded: boolean): void
  /** Replaces the chevron, and rotates like it. */
  icon?: ReactNode
  /**
   * Blocks presses and leaves the icon unrotated. An item that starts expanded still shows its
   * content.
   */
  disabled?: boolean
  accessibilityRole?: AccessibilityRole
  /** Needed for roles that do not take their name from the title. */
  accessibilityLabel?: string
  accordionItemTestId?: string
  containerStyle?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

const styles = StyleSheet.create({
  item: { overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.S,
    minHeight: 44,
    paddingVertical: Spacing.S,
    paddingHorizontal: SPACING_OUTSIDE,
  },
  title: { flex: 1 },
  content: { minHeight: Spacing.L + Spacing.S + Spacing.XS, paddingHorizontal: SPACING_OUTSIDE },
})

/**
 * Takes 300 ms for the half turn, whichever way the icon rotates.
 */
const turn = { transitionProperty: 'transform', transitionDuration: 300 } as const

/** A section that opens and closes with a press on its title. */
export function AccordionItem(props: AccordionItemProps) {
  const { disabled, accordionItemTestId: id } = props
  // The prop is read on the first render alone; from then on presses own the state.
  const [isOpen, setOpen] = useState(props.isExpanded ?? false)
  const colour = useColour(Colours.INTERACTIVE)
  // Without a test id the derived ids stay undefined, rather than becoming "undefined-icon".
  const icon = props.icon ?? <ChevronDownIcon svgTestID={id && `${id}-icon`} color={colour} size={22} />
  // Both calls use `isOpen` from the same render, so the parent hears exactly the value being set:
  // from closed, both get true.
  const press = () => {
    setOpen(!isOpen)
    props.onSelect?.(!isOpen)
  }
  return (
    <View testID={id} aria-expanded={isOpen} style={[styles.item, props.containerStyle]}>
      <Touchable
        touchableTestId={id && `${id}-touchable`}
        accessibilityRole={props.accessibilityRole ?? 'button'}
        accessibilityLabel={props.accessibilityLabel}
        aria-expanded={isOpen}
        disabled={disabled}
        isSingle
        onPress={press}
        style={styles.header}
      >
        <View style={styles.title}>{props.title}</View>
        {disabled ? (
          icon
        ) : (
          <Animated.View
            testID={id && `${id}-icon-container`}
            style={[turn, { transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }]}
          >
            {icon}
          </Animated.View>
        )}
      </Touchable>
      {isOpen && (
        <Growing>
          <View
            testID={id && `${id}-content-container`}
            style={[styles.content, props.contentContainerStyle]}
          >
            {props.children}
          </View>
        </Growing>
      )}
    </View>
  )
}
