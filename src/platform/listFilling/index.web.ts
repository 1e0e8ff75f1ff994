import { InteractionManager } from 'react-native'

const followed = new WeakSet<Element>()
const hidden = new WeakSet<Element>()

/**
 * A list that is hidden while it glides reads its position only then, as the top. The browser puts it back where it was
 * without a word, and the list would draw its first rows above an empty page until somebody scrolls.
 */
const positions = new ResizeObserver((changes) => {
  for (const { target, contentRect } of changes) {
    if (!contentRect.height) hidden.add(target)
    else if (hidden.delete(target)) target.dispatchEvent(new Event('scroll'))
  }
})

function follow({ target }: Event): void {
  if (!(target instanceof Element) || followed.has(target)) return
  followed.add(target)
  positions.observe(target)
}

/**
 * Long lists draw what comes into view once the page is idle, which it may not be for as long as somebody scrolls: all
 * would be blank until the end. With a limit for each round of work, in milliseconds, they no longer wait for that.
 */
export function keepListsFilled(): void {
  InteractionManager.setDeadline(10)
  document.addEventListener('scroll', follow, { capture: true, passive: true })
}
