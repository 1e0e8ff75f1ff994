import type { Breadcrumb, ErrorEvent } from '@sentry/react'

/** Addresses that are asked for hold names, postcodes and card numbers behind the "?". */
function withoutQueries<T extends object>(record: T): T {
  const entries: [string, unknown][] = Object.entries(record)
  const cut = entries.map(([name, value]) => [name, typeof value === 'string' ? value.split('?')[0] : value])
  return Object.fromEntries(cut) as T
}

/** A report says what happened, and of the shopper no more than a hash. */
export const common = {
  tracesSampleRate: 0.001,
  sendDefaultPii: false,
  // Log lines hold the e-mail address, and what was pressed may be labelled with an address.
  beforeBreadcrumb: (crumb: Breadcrumb) =>
    /^(console|ui\.)/.test(crumb.category ?? '')
      ? null
      : { ...crumb, ...(crumb.data && { data: withoutQueries(crumb.data) }) },
  // Performance traces of a few starts list every request.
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
