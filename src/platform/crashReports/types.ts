import type { ComponentType } from 'react'

/** The navigation container registers with it, so that reports know the route. */
export type RoutingInstrumentation = { registerNavigationContainer(container: unknown): void }

/** The crash-reporting service, with just what the app uses of it. */
export type CrashReports = {
  init(dsn: string, environment: string): { routingInstrumentation: RoutingInstrumentation }
  wrapRoot<P extends object>(Root: ComponentType<P>): ComponentType<P>
  /** From now on every report carries these names of the running script. */
  nameRelease(dist: string, release: string): void
  capture(failure: unknown): void
}
