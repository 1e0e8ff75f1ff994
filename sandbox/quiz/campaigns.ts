import { skinRoutine } from './skinRoutine'
import { sleepRoutine } from './sleepRoutine'

/** By name. */
export const campaigns = new Map([sleepRoutine, skinRoutine].map((campaign) => [campaign.name, campaign]))
