import { skinRoutine } from './skinRoutine'
import { sleepRoutine } from './sleepRoutine'

/** The campaigns are keyed by name. */
export const campaigns = new Map([sleepRoutine, skinRoutine].map((campaign) => [campaign.name, campaign]))
