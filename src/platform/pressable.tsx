import { useId } from 'react'
import {
  Pressable as SystemPressable,
  Text,
  type GestureResponderEvent,
  type PressableProps as SystemPressableProps,
  type TextProps,
} from 'react-native'

// Many people tap twice on everything. The first tap may put something else under the finger, such as another page or the
// next line of a list. So for half a second, the same place presses only the control that it has pressed before.

/** The later of two presses counts as the second of a double tap within so many milliseconds and points. */
const DOUBLE_TAP = { time: 500, distance: 24 }

/** What a phone says about a touch. */
type Touch = {
  /** The touch's own time, as a busy phone delivers it late. */
  timestamp: number
  pageX: number
  pageY: number
  /** Only iPhones give this place. The other one begins at the corner of a sheet there. */
  screenX?: number
  screenY?: number
}
/** A phone says which touch ended in the press. A browser counts the clicks of a double click. */
type NativePress = { changedTouches?: Touch[]; timeStamp?: number; detail?: number }

/** A press by TalkBack or a key has no place, and is never the second one. VoiceOver's are touches, but not so quick. */
function readPress({ changedTouches, timeStamp = NaN, detail: clicks }: NativePress) {
  const touch: Partial<Touch> = changedTouches?.[0] ?? {}
  const { timestamp = timeStamp, pageX = NaN, pageY = NaN, screenX = pageX, screenY = pageY } = touch
  return { time: timestamp, x: screenX, y: screenY, clicks }
}
type Press = ReturnType<typeof readPress>

/** The latest press that counted. */
let latest: (Press & { control: string; countedAt: number }) | undefined

function isSecondTap({ time, x, y, clicks }: Press, first: Press): boolean {
  if (!(time - first.time < DOUBLE_TAP.time)) return false
  return clicks === undefined ? Math.hypot(x - first.x, y - first.y) < DOUBLE_TAP.distance : clicks > 1
}

function counts(press: Press, control: string, isSingle = false): boolean {
  if (latest && isSecondTap(press, latest) && (isSingle || control !== latest.control)) return false
  latest = { ...press, control, countedAt: Date.now() }
  return true
}

/** Whether another tap may follow that belongs to the latest one. */
export const mayTapAgain = () => Boolean(latest?.time && Date.now() - latest.countedAt < DOUBLE_TAP.time)

/** Returns the `onPress` for a control, which gets only the presses that count. */
export function usePress(onPress: SystemPressableProps['onPress'], isSingle?: boolean) {
  const control = useId()
  if (!onPress) return undefined
  return (event: GestureResponderEvent) => {
    const press: object | undefined = event?.nativeEvent
    if (counts(readPress(press ?? {}), control, isSingle)) onPress(event)
  }
}

export type PressableProps = SystemPressableProps & {
  /** Takes only the first of two quick taps, as the second would undo or repeat it. */
  isSingle?: boolean
}

/** The app's own `Pressable`: the second of two quick taps presses nothing but what the first one did. */
export const Pressable = ({ onPress, isSingle, ...props }: PressableProps) => (
  <SystemPressable {...props} onPress={usePress(onPress, isSingle)} />
)

/** The same for a text that is a link. */
export const PressableText = ({ onPress, ...props }: TextProps) => (
  <Text {...props} onPress={usePress(onPress)} />
)
