import { createInstance } from '@optimizely/react-sdk'
import { renderHook } from '@testing-library/react-native'
import * as asyncStore from '@/platform/asyncStore'
import { firebaseAnalytics } from '@/platform/firebaseAnalytics'
import { fakeBackend } from '@/testing/fakeBackend'
import { dataFileOf, defaultFlags } from '../../sandbox/flags/flags'
import { DecisionKeys } from './decisionKeys'
import {
  getDecisionEventKeys,
  holdDecisions,
  OPTIMIZELY_EVENTS,
  removeDecisionEventKeys,
  useOptimizelyGAIntegration,
} from './decisionTracking'

const { PRODUCT_BUNDLES, UPDATE_ENCOURAGER } = DecisionKeys

async function start(...decidedAtFirstRender: string[]) {
  await removeDecisionEventKeys()
  const client = createInstance({
    datafile: dataFileOf(defaultFlags()),
    eventDispatcher: {
      dispatchEvent: (_, done) => done({ statusCode: 200 }),
    },
    logLevel: 'error',
  })
  await client.setUser({ id: 'test' })
  const { told } = fakeBackend()
  holdDecisions(client)
  renderHook(() => {
    decidedAtFirstRender.forEach((flag) => client.decide(flag))
    useOptimizelyGAIntegration(client)
  })
  return {
    decide: (...flags: string[]) => flags.forEach((flag) => client.decide(flag)),
    /** Returns the flags that each of the two services has received so far, in order. */
    heard: async () => {
      await told() // until the reports have been made, and then sent
      const calls = await told()
      return ['firebase logEvent', 'contentsquare sendDynamicVar'].map((service) =>
        calls
          .filter(([call]) => call === service)
          .map(([, name, params]) => (params as { flagKey?: string }).flagKey ?? name),
      )
    },
    stop: () => client.close(),
  }
}

it('reports each flag once, and again after the app was in the background', async () => {
  const { decide, heard, stop } = await start()
  decide(PRODUCT_BUNDLES, PRODUCT_BUNDLES, UPDATE_ENCOURAGER, PRODUCT_BUNDLES, UPDATE_ENCOURAGER)
  // A flag that is off has no variation to split sessions by.
  expect(await heard()).toEqual([[PRODUCT_BUNDLES, UPDATE_ENCOURAGER], [PRODUCT_BUNDLES]])
  expect(await getDecisionEventKeys()).toEqual([PRODUCT_BUNDLES, UPDATE_ENCOURAGER])

  decide(PRODUCT_BUNDLES)
  expect((await heard())[0]).toHaveLength(2)
  await removeDecisionEventKeys()
  decide(PRODUCT_BUNDLES)
  expect((await heard())[0]).toEqual([PRODUCT_BUNDLES, UPDATE_ENCOURAGER, PRODUCT_BUNDLES])
  await stop()
})

it('reports the flags that the first screen reads while it renders', async () => {
  const { heard, stop } = await start(UPDATE_ENCOURAGER, PRODUCT_BUNDLES, UPDATE_ENCOURAGER)
  expect((await heard())[0]).toEqual([UPDATE_ENCOURAGER, PRODUCT_BUNDLES])
  await stop()
})

it('reports a flag again when its report failed, even if the stored list is damaged', async () => {
  const { decide, heard, stop } = await start()
  await asyncStore.save(OPTIMIZELY_EVENTS, '{"not":"a list"}')
  jest.spyOn(firebaseAnalytics, 'logEvent').mockRejectedValueOnce(new Error('Refused'))
  decide(PRODUCT_BUNDLES)
  expect(await heard()).toEqual([[], []])
  expect(await getDecisionEventKeys()).toEqual([])
  decide(PRODUCT_BUNDLES)
  expect((await heard())[0]).toEqual([PRODUCT_BUNDLES])
  await stop()
})
