import type { ReactNode } from 'react'
import { BrokenWordContext, useBrokenWord } from './brokenWord'

type EmailWrapProps = {
  email: string | null | undefined
  /** Renders the text with the address that it is given. */
  children: (email: string) => ReactNode
}

/** Lets an email address that is too long for its line wrap after the "@", not between any two letters. */
export function EmailWrap({ email, children }: EmailWrapProps) {
  const [isBroken, onBreak] = useBrokenWord()
  const address = email ?? ''
  return (
    <BrokenWordContext value={onBreak}>
      {children(isBroken ? address.replace('@', '@\u200b') : address)}
    </BrokenWordContext>
  )
}
