/*
 * Keeps the sandbox's flags in memory and tells the app about them in the form of an Optimizely
 * data file. The table starts with the first variation of each decision key, or null for the two
 * that begin switched off. A switch request is checked against the table and the possible
 * variations and then written into it. The data file is built from the same table at each request,
 * so a switch or a reset shows in the next one that the app fetches.
 */
import { createHash } from 'node:crypto'
import { DecisionKeys, DecisionVariationKeys } from '../../src/analytics/decisionKeys'
import { AnalyticEvents, ThirdPartyAnalytics } from '../../src/analytics/events'
import { screenFamilies, screenNames, updateScreenNameForOptimizely } from '../../src/analytics/screenNames'
import { json, type SandboxRequest } from '../core/answers'
import { seeded } from '../core/seeded'
import { pages } from '../layouts/layouts'

const { VARIATION_ENABLED, VARIATION_1_ENABLED, VARIATION_2_ENABLED, VARIATION_DISABLED } =
  DecisionVariationKeys

/**
 * A flag in this list has two enabled variations to choose from and any other flag has one, so
 * moving a flag in or out changes which keys switchFlags accepts for it.
 */
const twoVariants: string[] = [
  DecisionKeys.PDP_SOCIAL_PROOF_2,
  DecisionKeys.BASKET_MOVE_TOTALS_TO_BOTTOM,
  DecisionKeys.SEARCH_SUGGESTIONS_ICON_CHANGES,
  DecisionKeys.ENABLE_BASKET_UPSELL_CAROUSEL_COMPACT,
  DecisionKeys.ENABLE_PDP_2_MORE_P13N_CAROUSELS,
]

/** These flags start switched off: one covers the first screen, the other asks for the region first. */
const offAtStart: string[] = [DecisionKeys.UPDATE_ENCOURAGER, DecisionKeys.ENABLE_NL_APP]

/** Lists the variations that a flag can have, the initial one first. */
export const variationsOf = (flag: string) =>
  (twoVariants.includes(flag)
    ? [VARIATION_1_ENABLED, VARIATION_2_ENABLED, VARIATION_DISABLED]
    : [VARIATION_ENABLED, VARIATION_DISABLED]
  ).map((suffix) => flag + suffix)

/** Flag key → variation key, null when the flag is off. */
type Flags = Record<string, string | null>

/**
 * Must build a new object at each call. The table is changed in place by switchFlags, so a shared
 * constant would still hold the switched values after a reset.
 */
export const defaultFlags = (): Flags =>
  Object.fromEntries(
    Object.values(DecisionKeys).map((flag) => [
      flag,
      offAtStart.includes(flag) ? null : (variationsOf(flag)[0] ?? null),
    ]),
  )
/**
 * Gets the function and not its result, so that each reset makes a new table. Read flags.current
 * at the time of use, because a reference kept from before a reset points to the old table.
 */
export const flags = seeded(defaultFlags)

/**
 * Changes the flags that the body names and leaves the others as they are. The whole body is
 * checked before anything is written, so one wrong entry among several good ones changes nothing.
 * The answer to a successful request is the full table, not just the changed part.
 */
export function switchFlags({ body }: SandboxRequest) {
  const wanted = JSON.parse(body) as Record<string, string | null>
  for (const [flag, variation] of Object.entries(wanted)) {
    // Looks at own properties only, so an inherited name such as "constructor" counts as an
    // unknown flag.
    if (!Object.hasOwn(flags.current, flag)) return json({ error: `There is no flag "${flag}".` }, 400)
    // Null switches a flag off and needs no further check. It differs from the disabled variation,
    // which leaves the flag with a rule in the data file.
    if (variation !== null && !variationsOf(flag).includes(variation)) {
      return json({ error: `"${flag}" can be null or one of: ${variationsOf(flag).join(', ')}` }, 400)
    }
  }
  Object.assign(flags.current, wanted)
  return json(flags.current)
}

/**
 * A name can occur in more than one of these lists. The data file must not repeat an event key, so
 * dataFileOf puts the list through a Set.
 */
const conversions = [
  ...Object.values(AnalyticEvents),
  ...Object.values(ThirdPartyAnalytics),
  ...[...screenFamilies, ...screenNames, ...[...pages.values()].map(({ name }) => name)].map(
    (name) => `View Screen - ${updateScreenNameForOptimizely(name)}`,
  ),
]

/** Builds a data file with one rule per flag, which gives everybody the same variation. */
export function dataFileOf(flags: Flags) {
  // Flags that are null get no rollout, but they stay in featureFlags below, so the client still
  // knows their keys.
  const on = Object.entries(flags).filter((entry): entry is [string, string] => entry[1] !== null)
  // The flag's key serves as the id of the feature flag, its rollout and its rule, which is how
  // rolloutId finds its rollout. An endOfRange of 10,000 covers the whole traffic range. The
  // revision depends on the content alone: switching a flag and then switching it back gives the
  // earlier revision again, as Object.assign keeps the order of the keys.
  return {
    version: '4',
    // The client accepts a new data file only when its revision differs from the current one.
    revision: createHash('sha256').update(JSON.stringify(flags)).digest('hex'),
    accountId: 'sandbox',
    projectId: 'sandbox',
    sdkKey: 'sandbox',
    environmentKey: 'sandbox',
    anonymizeIP: true,
    botFiltering: false,
    sendFlagDecisions: true,
    attributes: [],
    audiences: [],
    typedAudiences: [],
    groups: [],
    experiments: [],
    variables: [],
    integrations: [],
    events: [...new Set(conversions)].map((key) => ({ id: key, key, experimentIds: [] })),
    featureFlags: Object.entries(flags).map(([key, variation]) => ({
      id: key,
      key,
      rolloutId: variation ? key : '',
      experimentIds: [],
      variables: [],
    })),
    rollouts: on.map(([flag, variation]) => ({
      id: flag,
      experiments: [
        {
          id: flag,
          key: flag,
          layerId: flag,
          status: 'Running',
          audienceIds: [],
          forcedVariations: {},
          variations: [
            {
              id: variation,
              key: variation,
              featureEnabled: !variation.endsWith(VARIATION_DISABLED),
              variables: [],
            },
          ],
          trafficAllocation: [{ entityId: variation, endOfRange: 10_000 }],
        },
      ],
    })),
  }
}

export const dataFile = () => json(dataFileOf(flags.current))
