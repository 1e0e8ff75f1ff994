import { addBreadcrumb, addEventProcessor, captureException, init, setTag, setUser } from '@sentry/react'
import { common } from './options'
import type { CrashReports } from './types'

/** The service's library for browsers: a third of the one for phones, which would also load here. */
export const crashReports: CrashReports = {
  init(service) {
    init({ ...common, ...service })
    return { routingInstrumentation: { registerNavigationContainer: () => undefined } }
  },
  wrapRoot: (Root) => Root,
  nameRelease: (dist, release) => addEventProcessor((event) => ({ ...event, dist, release })),
  capture: (failure) => void captureException(failure),
  leaveCrumb: (category, message, data) => addBreadcrumb({ category, message, data, level: 'info' }),
  setUser: (id) => setUser(id === null ? null : { id }),
  setTag,
  crashNatively: () => false,
}
