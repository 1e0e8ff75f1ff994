import { useRef, useState } from 'react'
import { onForeground } from '@/platform/onForeground'
import { parseTexts } from '@/utils/storedTexts'
import { useOnMount } from '@/utils/useOnMount'

/**
 * Returns a list of strings that is stored on the device, and a function that changes it. `loadTexts` rejects if the
 * storage cannot be read.
 */
export function useStoredTexts(
  loadTexts: () => Promise<string | null>,
  store: (json: string) => Promise<boolean>,
) {
  const [texts, setTexts] = useState<string[]>([])
  /** This ref mirrors the list, so that the second of two quick changes sees the first at once. */
  const latest = useRef<string[]>([])
  const reading = useRef<Promise<boolean>>(undefined)

  const publish = (list: string[]) => {
    latest.current = list
    setTexts(list)
  }
  const load = async () => {
    const stored = parseTexts(await loadTexts())
    // Most shoppers start with an empty list, which needs no re-render.
    if (stored.length) publish(stored)
  }
  /** Resolves whether the stored list is known. If it could not be read, the next call tries again. */
  const read = () => {
    const forget = () => {
      reading.current = undefined
      return false
    }
    reading.current = reading.current ?? load().then(() => true, forget)
    return reading.current
  }
  useOnMount(() => {
    void read()
    // An iPhone that is locked can start the app, but does not let it read.
    return onForeground(() => void read())
  })

  /**
   * Waits until the stored list has been read, so as not to overwrite it. Resolves true when the changed list was
   * stored, and false when the storage failed or there was nothing to change.
   */
  const change = async (changed: (list: string[]) => string[] | undefined) => {
    if (!(await read())) return false
    const list = changed(latest.current)
    if (!list) return false
    publish(list)
    return store(JSON.stringify(list))
  }
  return [texts, change] as const
}
