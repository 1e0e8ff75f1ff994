import type { Breadcrumb } from '@sentry/react'

export const common = {
  tracesSampleRate: 0.001,
  sendDefaultPii: false,
  // Log lines name the shopper's e-mail address, which has no business in a crash report.
  beforeBreadcrumb: (crumb: Breadcrumb) => (crumb.category === 'console' ? null : crumb),
}
