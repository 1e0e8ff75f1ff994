import { json, type SandboxRequest } from '../core/answers'
import { recordEvent } from './traffic'

/** Records the calls that the app made to its substitutes for outside services. */
export function reportedEvents({ body }: SandboxRequest) {
  const calls = JSON.parse(body) as { service: string; call: string; arguments?: unknown[] }[]
  for (const { service, call, arguments: args = [] } of calls) recordEvent(service, call, ...args)
  return json({})
}

type Batch = {
  visitors: { snapshots: { decisions?: unknown[]; events: { key: string; tags?: object }[] }[] }[]
}

/** Records a batch from the experiments client: decisions, which the app also reports itself, and conversions. */
export function reportedExperiments({ body }: SandboxRequest) {
  const { visitors } = JSON.parse(body) as Batch
  for (const { decisions, events } of visitors.flatMap(({ snapshots }) => snapshots)) {
    if (decisions) continue
    for (const { key, tags } of events) recordEvent('experiments', 'track', key, ...(tags ? [tags] : []))
  }
  return json({})
}

const eventHeader = /^\{[^{}]*"type":"event"[^{}]*\}$/

/** An envelope has a header line, then two lines per item: a flat record with its type, and its content. */
export function reportedCrash({ body }: SandboxRequest) {
  const lines = body.split('\n')
  lines.forEach((line, i) => {
    if (eventHeader.test(line)) recordEvent('crash reports', 'event', JSON.parse(lines[i + 1] ?? ''))
  })
  return json({})
}
