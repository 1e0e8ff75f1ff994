/** Only these parts of the service's browser library are exported, so that the rest stays out of the bundle. */
export { addBreadcrumb, addEventProcessor, captureException, init, setTag, setUser } from '@sentry/react'
