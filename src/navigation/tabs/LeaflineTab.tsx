import { useState } from 'react'
import { lazyScreen } from '@/components/LazyScreen/lazyScreen'
import { useOnFirstScreen } from '@/hooks/useOnFirstScreen'
import { useIsFocused } from '../service/useIsFocused'

/** The home and account stacks register this stack too. */
export const LeaflineStack = lazyScreen(async () => (await import('../LeaflineStack')).LeaflineStackInTab)

/** Preloads the magazine before its tab is opened, but only after the app's first screen is shown. */
export function LeaflineTab() {
  const isFocused = useIsFocused()
  const [isOpen, setOpen] = useState(false)
  useOnFirstScreen(() => setOpen(true))
  if (!isOpen && isFocused) setOpen(true)
  return isOpen && <LeaflineStack />
}
