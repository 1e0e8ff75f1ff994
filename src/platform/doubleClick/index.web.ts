function drop(event: MouseEvent): void {
  if (event.detail < 2) return
  event.stopPropagation()
  event.preventDefault()
}

let ending: ReturnType<typeof setTimeout> | undefined

/**
 * Ignores the second click of a double click for `duration` milliseconds. A page opens at once, right under the
 * pointer, so that click would press whatever is there, such as "Add".
 */
export function dropSecondClick(duration: number): void {
  addEventListener('click', drop, true)
  clearTimeout(ending)
  ending = setTimeout(() => removeEventListener('click', drop, true), duration)
}
