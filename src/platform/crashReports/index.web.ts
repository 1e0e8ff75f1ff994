import type * as Library from './browserReports'
import { common } from './options'
import type { CrashReports } from './types'

type Report = (library: typeof Library) => void

/** How long to wait before loading the library, in milliseconds. Loading it earlier would slow down the start. */
const LOAD_DELAY = 5000

let library: typeof Library | undefined
let callLibrary = () => {}
const early: Report[] = []

function tell(report: Report) {
  if (library) report(library)
  else early.push(report)
}

/** Catches unhandled errors until the library takes over. Such an error makes the library load at once. */
function watchStart(): AbortController {
  const watch = new AbortController()
  const report = (failure: unknown) => {
    if (!failure) return
    const mechanism = { type: 'generic', handled: false }
    tell(({ captureException }) => void captureException(failure, { mechanism }))
    callLibrary()
  }
  addEventListener('error', ({ error }) => report(error), watch)
  addEventListener('unhandledrejection', ({ reason }) => report(reason), watch)
  return watch
}

/** This uses the service's browser library. The phones' library would work here too, but is three times the size. */
export const crashReports: CrashReports = {
  init(service) {
    let isCalled = false
    async function load() {
      if (isCalled) return
      isCalled = true
      library = await import('./browserReports').catch(() => undefined)
      isCalled = Boolean(library) // if loading failed, the next error tries again
      if (!library) return
      watch.abort()
      library.init({ ...common, ...service })
      for (const report of early.splice(0)) report(library)
    }
    const watch = watchStart()
    callLibrary = () => void load()
    setTimeout(callLibrary, LOAD_DELAY)
    return { routingInstrumentation: { registerNavigationContainer: () => undefined } }
  },
  wrapRoot: (Root) => Root,
  nameRelease: (dist, release) =>
    tell(({ addEventProcessor }) => addEventProcessor((event) => ({ ...event, dist, release }))),
  capture(failure) {
    tell(({ captureException }) => void captureException(failure))
    callLibrary()
  },
  leaveCrumb(category, message, data) {
    const timestamp = Date.now() / 1000
    tell(({ addBreadcrumb }) => addBreadcrumb({ category, message, data, level: 'info', timestamp }))
  },
  setUser: (id) => tell(({ setUser }) => setUser(id === null ? null : { id })),
  setTag: (name, value) => tell(({ setTag }) => setTag(name, value)),
  crashNatively: () => false,
}
