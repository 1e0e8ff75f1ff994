import { startTransition, useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { useOnMount } from '@/utils/useOnMount'

type PortionsProps<Item> = { items: Item[]; draw(item: Item, index: number): ReactNode }

const PORTION = 160

/** The next portion, which is drawn only when the one before it stands. In a view of its own it is laid out only once. */
function Rest<Item>({ items, draw }: PortionsProps<Item>) {
  const [isDue, setDue] = useState(false)
  useOnMount(() => startTransition(() => setDue(true)))
  return (
    isDue && (
      <>
        <View>{items.slice(0, PORTION).map(draw)}</View>
        {items.length > PORTION && <Rest items={items.slice(PORTION)} draw={draw} />}
      </>
    )
  )
}

/**
 * Draws the parts of a long text or the rows of a long table in portions, so that it opens at once. The first fills more
 * than a screen.
 */
export const Portions = <Item,>({ items, draw }: PortionsProps<Item>) => (
  <>
    {items.slice(0, 40).map(draw)}
    {items.length > 40 && <Rest items={items.slice(40)} draw={draw} />}
  </>
)
