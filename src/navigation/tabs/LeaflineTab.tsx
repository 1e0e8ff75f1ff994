import { useState } from 'react'
import { lazyScreen } from '@/components/LazyScreen/lazyScreen'
import { useOnFirstScreen } from '@/hooks/useOnFirstScreen'
import { useIsFocused } from '../service/useIsFocused'

/** Also stands in the home and the account stack. */
export const LeaflineStack = lazyScreen(async () => (await import('../LeaflineStack')).LeaflineStackInTab)

/** Its page is there before it is asked for, but not before the first screen. */
export function LeaflineTab() {
  const isFocused = useIsFocused()
  const [isOpen, setOpen] = useState(false)
  useOnFirstScreen(() => setOpen(true))
  if (!isOpen && isFocused) setOpen(true)
  return isOpen && <LeaflineStack />
}
