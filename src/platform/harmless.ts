import { crashReports } from './crashReports'

/** Wraps an outside service so that its calls never throw. A failure is reported, and the shopper carries on. */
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
