import { useEffect, useEffectEvent, useRef, type PropsWithChildren } from 'react'
import { moveFocus } from '../moveFocus/index.web'

const openLayers: HTMLElement[] = []

/** Layers make the pages inert themselves. */
export const Coverable = ({ children }: PropsWithChildren) => children

/** Makes the earlier siblings inert. Later ones lie above the layer, like an alert over a drawer, and stay usable. */
function coverBehind(layer: HTMLElement): () => void {
  const covered: HTMLElement[] = []
  for (let next = layer.previousElementSibling; next; next = next.previousElementSibling) {
    if (next instanceof HTMLElement && !next.inert) covered.push(next)
  }
  for (const element of covered) element.inert = true
  return () => covered.forEach((element) => (element.inert = false))
}

/**
 * Returns a function that restores the focus. If the focused element, such as a basket line, is gone by then, its
 * nearest remaining ancestor gets the focus.
 */
function rememberFocus(): () => void {
  const before = document.activeElement
  const around: Element[] = []
  for (let next = before?.parentElement; next; next = next.parentElement) around.push(next)
  return () => {
    if (before?.isConnected) {
      if (before instanceof HTMLElement) before.focus({ preventScroll: true })
    } else moveFocus(around.find((element) => element.isConnected))
  }
}

const isTabStop = (element: HTMLElement) =>
  element.tabIndex >= 0 &&
  !element.matches(':disabled') &&
  !element.closest('[inert]') &&
  element.getClientRects().length > 0

/** Keeps Tab cycling inside the layer. The header and the tab bar are not its siblings, so they are not made inert. */
function wrapTab(layer: HTMLElement, event: KeyboardEvent): void {
  if (event.key !== 'Tab' || !(event.target instanceof Node)) return
  const { target, shiftKey } = event
  const stops = [...layer.querySelectorAll<HTMLElement>('*')].filter(isTabStop)
  const ahead = shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING
  if (stops.some((stop) => target.compareDocumentPosition(stop) & ahead)) return
  event.preventDefault()
  stops.at(shiftKey ? -1 : 0)?.focus()
}

function open(layer: HTMLElement, onEscape: () => void): () => void {
  const giveBack = rememberFocus()
  const uncover = coverBehind(layer)
  const onKey = (event: KeyboardEvent) => {
    if (openLayers.at(-1) !== layer) return
    if (event.key === 'Escape') onEscape()
    else if (layer.contains(document.activeElement)) wrapTab(layer, event)
  }
  openLayers.push(layer)
  // This listens in the capture phase, because text fields stop the event from bubbling.
  document.addEventListener('keydown', onKey, true)
  if (!layer.contains(document.activeElement)) moveFocus(layer)
  return () => {
    openLayers.splice(openLayers.indexOf(layer), 1)
    document.removeEventListener('keydown', onKey, true)
    uncover()
    const { activeElement, body } = document
    // The focus is not restored if it has already moved to an alert or to another screen.
    const isLeft = activeElement === body || layer.contains(activeElement)
    if (isLeft) giveBack()
  }
}

export function useFocusReturn(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return
    const giveBack = rememberFocus()
    return () => {
      const { activeElement, body } = document
      // A sheet that has just closed is inert, but may still hold the focus.
      if (activeElement === body || activeElement?.closest('[inert]')) giveBack()
    }
  }, [isOpen])
}

export function useModalLayer(isOpen: boolean, onEscape?: () => void): object {
  const layer = useRef<HTMLElement>(null)
  const escape = useEffectEvent(() => onEscape?.())
  useEffect(() => {
    if (!layer.current) return
    layer.current.inert = !isOpen
    if (isOpen) return open(layer.current, () => escape())
  }, [isOpen])
  return { ref: layer, role: 'dialog', 'aria-modal': isOpen }
}
