import { DecisionKeys } from './decisionKeys'
import { isOn, variantOf } from './experiments'

const key = DecisionKeys.PRODUCT_BUNDLES

it.each([
  [`${key}__variation`, true, 'control'],
  [`${key}__variation1`, false, 'variation1'],
  [`${key}__variation2`, false, 'variation2'],
  [`${key}__control`, false, 'control'],
  ['__variation', false, 'control'],
  [null, false, 'control'],
])('reads the variation %j as on: %s, and as %s', (variationKey, on, variant) => {
  const decision = { variationKey, enabled: true }
  expect([isOn(key, decision), variantOf(key, decision)]).toEqual([on, variant])
})
