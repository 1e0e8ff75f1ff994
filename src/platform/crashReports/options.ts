import type { Breadcrumb, ErrorEvent } from '@sentry/react'

/** Removes query strings, because request URLs hold names, postcodes and card numbers there. */
function withoutQueries<T extends object>(record: T): T {
  const entries: [string, unknown][] = Object.entries(record)
  const cut = entries.map(([name, value]) => [name, typeof value === 'string' ? value.split('?')[0] : value])
  return Object.fromEntries(cut) as T
}

/** These options keep personal data out of the reports, which identify the shopper by a hash only. */
export const common = {
  tracesSampleRate: 0.001,
  sendDefaultPii: false,
  // These breadcrumbs are dropped: log lines hold the e-mail address, and a button's label may be an address.
  beforeBreadcrumb: (crumb: Breadcrumb) =>
    /^(console|ui\.)/.test(crumb.category ?? '')
      ? null
      : { ...crumb, ...(crumb.data && { data: withoutQueries(crumb.data) }) },
  // The few starts that are sampled for performance list the URL of every request.
  beforeSendSpan: <Span extends { description?: string; data: object }>(span: Span): Span => ({
    ...span,
    description: span.description?.split('?')[0],
    data: withoutQueries(span.data),
  }),
  beforeSend: (event: ErrorEvent) => ({
    ...event,
    ...(event.request && { request: withoutQueries(event.request) }),
  }),
}
