import type { ComponentType } from 'react'

/** The navigation container registers with it, so that reports know the route. */
export type RoutingInstrumentation = { registerNavigationContainer(container: unknown): void }

/** The crash-reporting service, with just what the app uses of it. */
export type CrashReports = {
  init(service: { dsn: string; environment: string; release: string; dist: string }): {
    routingInstrumentation: RoutingInstrumentation
  }
  wrapRoot<P extends object>(Root: ComponentType<P>): ComponentType<P>
  /** Sets the dist and release of the running bundle on all later reports. */
  nameRelease(dist: string, release: string): void
  capture(failure: unknown): void
  /** Adds a breadcrumb, which later reports list among the things that happened shortly before. */
  leaveCrumb(category: string, message: string, data: Record<string, unknown>): void
  /** Takes a hash only, because no name or address may appear in a report. */
  setUser(idHash: string | null): void
  setTag(name: string, value: string): void
  /** Crashes the app, to test that native crashes are reported. Returns false where there is no native side. */
  crashNatively(): boolean
}
