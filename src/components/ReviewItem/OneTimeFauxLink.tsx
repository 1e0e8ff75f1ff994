import { useState, type ReactNode } from 'react'
import { FauxLink, type FauxLinkProps } from '../FauxLink/FauxLink'

type OneTimeFauxLinkProps = Omit<FauxLinkProps, 'onPress'> & {
  /** Takes the link's place once it was pressed. */
  fallback: ReactNode
  /** If this fails, the link is shown again. */
  onPress?: () => unknown
  initialPressed?: boolean
}

/** A link for what can be done once. */
export function OneTimeFauxLink({
  fallback,
  onPress,
  initialPressed = false,
  ...link
}: OneTimeFauxLinkProps) {
  const [isPressed, setPressed] = useState(initialPressed)
  if (isPressed) return fallback
  const act = async () => onPress?.()
  const press = () => {
    setPressed(true)
    act().catch(() => setPressed(false))
  }
  return <FauxLink {...link} onPress={press} />
}
