import type { ComponentType } from 'react'

/** The navigation container registers with it, so that reports know the route. */
export type RoutingInstrumentation = { registerNavigationContainer(container: unknown): void }

/** The crash-reporting service, with just what the app uses of it. */
export type CrashReports = {
  init(service: { dsn: string; environment: string; release: string }): {
    routingInstrumentation: RoutingInstrumentation
  }
  wrapRoot<P extends object>(Root: ComponentType<P>): ComponentType<P>
  /** From now on every report carries these names of the running script. */
  nameRelease(dist: string, release: string): void
  capture(failure: unknown): void
  /** Later reports list what happened shortly before. */
  leaveCrumb(category: string, message: string, data: Record<string, unknown>): void
  /** A hash; nobody's name or address belongs into a report. */
  setUser(idHash: string | null): void
  setTag(name: string, value: string): void
  /** Ends the app, to see that such a crash is reported. False where there is no native side. */
  crashNatively(): boolean
}
