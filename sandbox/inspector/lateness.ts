import { setTimeout as wait } from 'node:timers/promises'
import { json, type SandboxRequest } from '../core/answers'
import { seeded } from '../core/seeded'

/** While this is on, answers come late and overtake one another, as they do on a train. */
export const areAnswersLate = seeded(() => false)

export function switchLateness({ body }: SandboxRequest) {
  areAnswersLate.current = JSON.parse(body) === true
  return json(areAnswersLate.current)
}

export async function holdBack() {
  // The square makes most waits short. A browser has only six connections, and long waits would soon fill them all.
  if (areAnswersLate.current) await wait(5000 * Math.random() ** 2)
}
