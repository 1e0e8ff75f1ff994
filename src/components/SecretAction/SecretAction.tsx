import { useRef, type PropsWithChildren } from 'react'
import { Pressable } from '@/platform/pressable'

type SecretActionProps = PropsWithChildren<{
  triggerAfterPresses: number
  onSecretPress: () => void
  touchableTestId?: string
}>

/** A press continues the count only within this many milliseconds of the previous one. */
const MAX_PRESS_GAP = 5000

/** Runs a hidden action after so many presses on its content. */
export function SecretAction(props: SecretActionProps) {
  const { triggerAfterPresses, onSecretPress, touchableTestId, children } = props
  const run = useRef({ count: 0, lastPress: 0 })
  const press = () => {
    const now = Date.now()
    const count = now - run.current.lastPress < MAX_PRESS_GAP ? run.current.count + 1 : 1
    const isComplete = count >= triggerAfterPresses
    run.current = { count: isComplete ? 0 : count, lastPress: now }
    if (isComplete) onSecretPress()
  }
  return (
    <Pressable testID={touchableTestId} accessibilityRole="button" onPress={press}>
      {children}
    </Pressable>
  )
}
