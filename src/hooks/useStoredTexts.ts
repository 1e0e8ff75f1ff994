import { useRef, useState } from 'react'
import { parseTexts } from '@/utils/storedTexts'
import { useOnMount } from '@/utils/useOnMount'

/** A list of texts that the device keeps, and what changes it. */
export function useStoredTexts(
  loadTexts: () => Promise<string | null>,
  store: (json: string) => Promise<boolean>,
) {
  const [texts, setTexts] = useState<string[]>([])
  /** The same list, which the next of two quick changes sees at once. */
  const latest = useRef<string[]>([])
  const reading = useRef<Promise<void>>(undefined)

  const publish = (list: string[]) => {
    latest.current = list
    setTexts(list)
  }
  const load = async () => {
    const stored = parseTexts(await loadTexts())
    // Most shoppers have none at first: nothing has to be drawn anew for that.
    if (stored.length) publish(stored)
  }
  const read = () => {
    reading.current = reading.current ?? load()
    return reading.current
  }
  useOnMount(() => void read())

  /**
   * Waits for the stored list, which it would overwrite. It tells whether the changed list was stored; false, too, when
   * there is nothing to change.
   */
  const change = async (changed: (list: string[]) => string[] | undefined) => {
    await read()
    const list = changed(latest.current)
    if (!list) return false
    publish(list)
    return store(JSON.stringify(list))
  }
  return [texts, change] as const
}
