import {
  calcPointsToNextVoucher,
  getCurrentVoucherAmount,
  getNextVoucherAmount,
  getProgressBarMax,
  voucherStep,
} from './points'

it.each([
  // per unit, points, to next, next amount, current amount, end of the bar
  [4, 0, 25, 0.25, 0, 50],
  [4, 25, 25, 0.5, 0.25, 50],
  [4, 49, 1, 0.5, 0.49, 50],
  [4, 50, 25, 0.75, 0.5, 75],
  [4, 123, 2, 1.25, 1.23, 125],
  [3, 50, 18, 0.68, 0.5, 68],
  [1, 1184, 16, 12, 11.84, 1200],
])('at %d per pound, %d points are %d short of a voucher', (perUnit, points, toGo, next, current, end) => {
  const step = voucherStep(perUnit) ?? 0
  expect([
    calcPointsToNextVoucher(points, step),
    getNextVoucherAmount(points, step),
    getCurrentVoucherAmount(points),
    getProgressBarMax(points, 50, step),
  ]).toEqual([toGo, next, current, end])
})

it.each([undefined, 0, -4, NaN])('has no next voucher at %s points per pound', (perUnit) => {
  expect(voucherStep(perUnit)).toBeUndefined()
})
