import { useRef, useState } from 'react'
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native'

type Sizes = { row: number; content: number; item: { x: number; width: number } }

/** Returns how far a row must be scrolled to show the item, in the middle if there is room on both sides. */
function offsetFor({ row, content, item }: Sizes): number {
  if (item.x + item.width <= row) return 0
  // An iPhone would scroll past the end.
  return Math.min(item.x + item.width / 2 - row / 2, content - row)
}

/**
 * Opens a horizontal row where the item at the given position is in sight. Afterwards the row stays where the shopper
 * leaves it.
 */
export function useOpening(position = -1) {
  const [opening] = useState(position)
  const ref = useRef<ScrollViewInstance>(null)
  const sizes = useRef<Partial<Sizes>>({})
  const isOpen = useRef(opening < 0)

  /** The sizes arrive one by one, and in another order on each platform. */
  const learn = (size: Partial<Sizes>) => {
    if (isOpen.current) return
    const { row, content, item } = (sizes.current = { ...sizes.current, ...size })
    if (!row || !content || !item) return
    isOpen.current = true
    const x = offsetFor({ row, content, item })
    if (x > 0) ref.current?.scrollTo({ x, animated: false })
  }

  return {
    scroller: {
      ref,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => learn({ row: nativeEvent.layout.width }),
      onContentSizeChange: (content: number) => learn({ content }),
    },
    measureItem: (i: number) =>
      i === opening ? ({ nativeEvent }: LayoutChangeEvent) => learn({ item: nativeEvent.layout }) : undefined,
  }
}
