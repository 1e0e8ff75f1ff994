import { crashReports } from './crashReports'

/** An outside service whose calls never throw: what it fails to do is reported, and the shopper goes on. */
export function harmless<Service extends Record<string, (...args: never[]) => unknown>>(service: Service) {
  const guarded = Object.entries(service).map(([name, call]) => [
    name,
    (...args: never[]) => {
      try {
        return call(...args)
      } catch (failure) {
        crashReports.capture(failure)
        return undefined
      }
    },
  ])
  return Object.fromEntries(guarded) as Service
}
