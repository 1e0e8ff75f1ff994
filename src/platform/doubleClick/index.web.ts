function drop(event: MouseEvent): void {
  if (event.detail < 2) return
  event.stopPropagation()
  event.preventDefault()
}

/**
 * A page opens at once, right under the pointer: the second half of a double click would press what it finds there, such
 * as "Add". For so many milliseconds it comes to nothing.
 */
export function dropSecondClick(duration: number): void {
  addEventListener('click', drop, true)
  setTimeout(() => removeEventListener('click', drop, true), duration)
}
