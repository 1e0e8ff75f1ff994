import {
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useId,
  useSyncExternalStore,
  type PropsWithChildren,
} from 'react'
import { Platform, View } from 'react-native'
import { holdBackKey } from '../backKey'
import { inert } from '../inert'
import { createStore } from '../store'

/** The ids of the open layers, the topmost last. Android needs them, as it knows no modal views. */
const openLayers = createStore<readonly string[]>([])

/** A layer within `Coverable` covers only a part of the app, so it must not hide all that `Coverable` holds. */
const WithinContext = createContext(false)

const fill = { flex: 1 }

function Covered({ children }: PropsWithChildren) {
  const isCovered = useSyncExternalStore(openLayers.subscribe, () => openLayers.get().length > 0)
  return (
    <View {...inert(isCovered)} style={fill}>
      <WithinContext value>{children}</WithinContext>
    </View>
  )
}

/** Holds the app's pages. Screen readers cannot reach them while a layer is open above. */
export const Coverable = ({ children }: PropsWithChildren) =>
  Platform.OS === 'android' ? <Covered>{children}</Covered> : children

/** Returns whether a later layer, such as an alert above a drawer, covers this one. */
function useIsCovered(isOpen: boolean): boolean {
  const id = useId()
  const isListed = isOpen && !use(WithinContext) && Platform.OS === 'android'
  useEffect(() => {
    if (!isListed) return
    openLayers.set([...openLayers.get(), id])
    return () => openLayers.set(openLayers.get().filter((other) => other !== id))
  }, [id, isListed])
  return useSyncExternalStore(openLayers.subscribe, () => {
    const layers = openLayers.get()
    return layers.includes(id) && layers.at(-1) !== id
  })
}

/**
 * Use this in a sheet that is not modal. If the sheet closes while it has the focus, the browser's focus returns to the
 * element that opened it. Phones move the focus themselves.
 */
export const useFocusReturn = (_isOpen: boolean): void => undefined

/**
 * Spread the result on a layer that covers its siblings. While the layer is open, keyboards and screen readers stay
 * inside it, and their escape action calls `onEscape`. While it is closed, they cannot reach it. On Android a layer
 * within a page has to make its siblings inert itself.
 */
export function useModalLayer(isOpen: boolean, onEscape?: () => void): object {
  const escape = useEffectEvent(() => onEscape?.())
  // The back key would otherwise navigate back beneath the layer.
  useEffect(() => (isOpen ? holdBackKey(() => escape()) : undefined), [isOpen])
  const isReachable = !useIsCovered(isOpen) && isOpen
  return {
    ...inert(!isReachable),
    ...(isReachable && { importantForAccessibility: 'yes' }),
    accessibilityViewIsModal: isOpen,
    onAccessibilityEscape: onEscape,
  }
}
