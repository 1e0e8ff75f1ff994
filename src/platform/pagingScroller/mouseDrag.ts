type Told = {
  /** How far the mouse has come since it took hold. */
  onMove(way: number): void
  onDrop(way: number): void
}

/** How far a held mouse moves before it drags. */
const GRIP = 5

const swallow = (event: Event) => {
  event.stopPropagation()
  event.preventDefault()
}

/** What lies under the mouse when it lets go was not meant. */
function swallowClick() {
  addEventListener('click', swallow, { capture: true, once: true })
  setTimeout(() => removeEventListener('click', swallow, { capture: true }))
}

/** Lets a mouse drag an element sideways, as a finger does. */
export function onMouseDrag(element: HTMLElement, signal: AbortSignal, { onMove, onDrop }: Told): void {
  // The page's own way of dragging pictures.
  element.addEventListener('dragstart', swallow, { signal })

  const hold = (down: PointerEvent) => {
    if (down.pointerType !== 'mouse' || down.button !== 0 || element.scrollWidth <= element.clientWidth)
      return
    // The app alone moves it.
    if (getComputedStyle(element).overflowX === 'hidden') return
    const holding = new AbortController()
    let way = 0
    const move = (event: PointerEvent) => {
      const moved = down.clientX - event.clientX
      if (!way && Math.abs(moved) < GRIP) return
      way = moved
      getSelection()?.removeAllRanges()
      onMove(way)
    }
    const release = () => {
      holding.abort()
      if (!way) return
      swallowClick()
      onDrop(way)
    }
    addEventListener('pointermove', move, { signal: holding.signal })
    addEventListener('pointerup', release, { signal: holding.signal })
    addEventListener('pointercancel', release, { signal: holding.signal })
  }
  element.addEventListener('pointerdown', hold, { signal })
}
