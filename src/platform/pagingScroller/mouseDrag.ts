type DragHandlers = {
  /** Called with the distance that the mouse has moved since the button went down. */
  onMove(distance: number): void
  onDrop(distance: number): void
}

/** How many pixels a held mouse must move before it counts as a drag. */
const DRAG_THRESHOLD = 5

const swallow = (event: Event) => {
  event.stopPropagation()
  event.preventDefault()
}

/** Swallows the click that ends a drag, which would press whatever lies under the mouse. */
function swallowClick() {
  addEventListener('click', swallow, { capture: true, once: true })
  setTimeout(() => removeEventListener('click', swallow, { capture: true }))
}

/** Lets a mouse drag an element sideways, as a finger does. */
export function onMouseDrag(
  element: HTMLElement,
  signal: AbortSignal,
  { onMove, onDrop }: DragHandlers,
): void {
  // This turns off the browser's own dragging of pictures.
  element.addEventListener('dragstart', swallow, { signal })

  const hold = (down: PointerEvent) => {
    if (down.pointerType !== 'mouse' || down.button !== 0 || element.scrollWidth <= element.clientWidth)
      return
    // Scrolling is disabled, so only the app may move the element.
    if (getComputedStyle(element).overflowX === 'hidden') return
    const holding = new AbortController()
    let distance = 0
    const move = (event: PointerEvent) => {
      const moved = down.clientX - event.clientX
      if (!distance && Math.abs(moved) < DRAG_THRESHOLD) return
      distance = moved
      getSelection()?.removeAllRanges()
      onMove(distance)
    }
    const release = () => {
      holding.abort()
      if (!distance) return
      swallowClick()
      onDrop(distance)
    }
    addEventListener('pointermove', move, { signal: holding.signal })
    addEventListener('pointerup', release, { signal: holding.signal })
    addEventListener('pointercancel', release, { signal: holding.signal })
  }
  element.addEventListener('pointerdown', hold, { signal })
}
