import { randomId } from '../randomId'
import { syncStore } from '../syncStore'

const KEY = 'install-tracking-id'

/** Returns the id of this installation. */
export function installId(): string {
  const store = syncStore('messaging')
  const known = store.getString(KEY)
  if (known) return known
  const id = randomId()
  store.set(KEY, id)
  return id
}
