/*
 * Runs the barcode scanner with a simulated camera, permission and backend. The camera mock keeps
 * the props it was last rendered with, so a test can report a code by calling `onFrame` itself.
 * Results are read from the current route and from the logged analytics events. Each test sets up
 * its conditions before `openScanner`, and may change the permission or the answer while the
 * scanner is open.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { getCurrentRouteName, goBack, navigate, navigationRef } from '@/navigation/service/navigationService'
import type { CameraViewProps } from '@/platform/barcodeCamera/types'
import { permissions } from '@/platform/permissions'
import type { PermissionStatus } from '@/platform/permissions/types'
import type { Answers } from '@/testing/fakeBackend'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import * as configuration from '@/utils/buildConfiguration'
import { logSink } from '@/utils/logSink'
import { BarcodeScannerInfo } from '../BarcodeScannerInfo/BarcodeScannerInfo'
import { BarcodeScanner } from './BarcodeScanner'

/**
 * Jest moves `jest.mock` above the imports and lets its factory refer to outside variables only if
 * their names begin with "mock".
 */
const mockCamera: { isThere: boolean; view?: CameraViewProps } = { isThere: true }
jest.mock('@/platform/barcodeCamera', () => ({
  hasCamera: async () => mockCamera.isThere,
  CameraView: (props: CameraViewProps) => {
    // Recorded at each render, so `isActive` and `onFrame` are the current ones rather than those
    // of the first render.
    mockCamera.view = props
    return null
  },
}))

/**
 * The mocked check reads this at every call, so a test can change the permission while the scanner
 * is open.
 */
let status: PermissionStatus
beforeEach(() => {
  mockCamera.isThere = true
  mockCamera.view = undefined
  status = 'GRANTED'
  jest.spyOn(configuration, 'isTesting').mockReturnValue(false)
  jest.spyOn(configuration, 'getAnalyticsEnabled').mockReturnValue(true)
  jest.spyOn(permissions, 'check').mockImplementation(async () => status)
})

/** Opens the scanner on top of the tabs, as the app does. */
async function openScanner(answers: Answers = {}) {
  const { backend } = renderApp(stackOf({ MainTabs: null, BarcodeScanner, BarcodeScannerInfo }), { answers })
  // The screen given here decides the tab in which a found product opens later.
  await act(async () => navigate('BarcodeScanner', { screen: 'Account:Favourites' }))
  return backend
}

/** Holds a code into the middle of the scan window as soon as the camera runs. */
async function scan(value: string) {
  await waitFor(() => expect(mockCamera.view?.isActive).toBe(true))
  // No layout is calculated in tests, so the window's position is reported by hand. It spans 0 to
  // 750 across and 300 to 700 down; the code's corners, at 100 to 300 and 400 to 500, lie inside
  // it.
  const layout = { x: 0, y: 300, width: 750, height: 400 }
  fireEvent(screen.getByTestId('scan-window'), 'layout', { nativeEvent: { layout } })
  const corners = [
    { x: 100, y: 400 },
    { x: 300, y: 400 },
    { x: 300, y: 500 },
    { x: 100, y: 500 },
  ]
  await act(async () => mockCamera.view?.onFrame([{ value, corners }], { width: 750, height: 1334 }))
}

/**
 * Each record starts with the call and the event's name; only the event's data in third place is
 * kept.
 */
const lookUps = async ({ told }: Awaited<ReturnType<typeof openScanner>>) =>
  (await told())
    .filter(([call, name]) => call === 'firebase logEvent' && name === 'barcode_scanner_event')
    .map(([, , event]) => event)

it('says each time that a code is unknown, and scans on', async () => {
  let isCut = false
  jest.spyOn(logSink, 'error').mockReturnValue(undefined)
  const backend = await openScanner({
    productBarcode: () => (isCut ? { status: 400 } : { body: { data: { productBarcode: null } } }),
  })
  // The repeated "123" shows that the same code is looked up and reported again after "Try again".
  // For "456" the backend answers with status 400, which must be logged as "error" and not as "not
  // found".
  for (const code of ['123', '123', '456']) {
    isCut = code === '456'
    await scan(code)
    await userEvent.press(await screen.findByRole('button', { name: 'Try again' }))
    expect(screen.queryByText('Sorry! Can’t find a match.')).toBeNull()
  }
  expect(await lookUps(backend)).toEqual([
    { barcode: '123', result: 'not found', product_id: '', sku_id: '' },
    { barcode: '123', result: 'not found', product_id: '', sku_id: '' },
    { barcode: '456', result: 'error', product_id: '', sku_id: '' },
  ])
})

const found = { body: { data: { productBarcode: { barcode: '123', productId: '7', skuId: '8' } } } }

it('opens a scanned product in the tab from which the scanner was opened', async () => {
  const backend = await openScanner({ productBarcode: found })
  await scan('123')
  await waitFor(() => expect(getCurrentRouteName()).toBe('MainTabs'))
  // The scanner was opened from "Account:Favourites", so the product goes to the Account tab. The
  // SKU id "8" identifies the product data, and the product id "7" sits one level deeper.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    screen: 'Account',
    params: {
      screen: 'Account:Browse',
      params: { screen: 'Browse:Detail', params: { productData: { id: '8', product: { id: '7' } } } },
    },
  })
  expect(await lookUps(backend)).toEqual([
    { barcode: '123', result: 'success', product_id: '7', sku_id: '8' },
  ])
})

it.each([
  ['closed', goBack, 'MainTabs'],
  ['left for the information page', () => navigate('BarcodeScannerInfo'), 'BarcodeScannerInfo'],
])('opens no product if the scanner was %s before the answer', async (_, leave, place) => {
  // Replaced by the real resolver when the request arrives, which is why the test waits for the
  // request before it leaves the scanner.
  let answer: () => void = () => undefined
  const backend = await openScanner({
    productBarcode: () => new Promise((resolve) => (answer = () => resolve(found))),
  })
  await scan('123')
  await waitFor(() => expect(backend.sent.map(({ name }) => name)).toContain('productBarcode'))
  await act(async () => leave())
  await act(async () => answer())
  expect(await lookUps(backend)).toEqual([])
  expect(getCurrentRouteName()).toBe(place)
  // Checks the tabs themselves as well, because a product opened beneath the information page
  // would not show in the current route's name.
  expect(navigationRef.getRootState()?.routes[0]?.params).toBeUndefined()
})

it('asks for camera access once, and starts when it is allowed in the settings', async () => {
  status = 'DENIED'
  // Asking returns the unchanged status, so the shopper's refusal stands until the test grants
  // access.
  const ask = jest.spyOn(permissions, 'request').mockImplementation(async () => status)
  // The spy has to be in place before the scanner opens, or `go` would have no listeners to call.
  const listen = jest.spyOn(AppState, 'addEventListener')
  await openScanner()
  const go = (state: 'active' | 'background') =>
    act(async () => listen.mock.calls.forEach(([, change]) => change(state)))
  expect(await screen.findByText('Camera access required')).toBeOnTheScreen()
  expect(screen.getByRole('button', { name: 'Torch' })).toBeDisabled()
  await go('background')
  await go('active')
  // Coming back to the app checks the permission again but must not repeat the question.
  expect(ask).toHaveBeenCalledTimes(1)

  await go('background')
  // Access changes while the app is in the background, as it does when the shopper allows it in
  // the system settings. The camera then has to start without another request.
  status = 'GRANTED'
  await go('active')
  await waitFor(() => expect(mockCamera.view?.isActive).toBe(true))
})

it('offers the search where there is no camera', async () => {
  mockCamera.isThere = false
  await openScanner()
  await userEvent.press(await screen.findByRole('button', { name: 'Type to search' }))
  // The search opens in the Browse tab, even though the scanner was opened from Account.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    screen: 'Browse',
    params: { screen: 'Browse:Search' },
  })
})

it('opens a page that explains what happens to the pictures', async () => {
  await openScanner()
  await userEvent.press(await screen.findByLabelText('Information'))
  expect(await screen.findByRole('header', { name: 'Do you upload any photos or videos?' })).toBeOnTheScreen()
  expect(screen.getByText(/only the number of the barcode/)).toBeOnTheScreen()
})
