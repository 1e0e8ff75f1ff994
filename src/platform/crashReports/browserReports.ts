/** What is used of the service's library for browsers, so that the rest of it stays out of the bundle. */
export { addBreadcrumb, addEventProcessor, captureException, init, setTag, setUser } from '@sentry/react'
