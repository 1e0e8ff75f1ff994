import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { CameraView } from '.'

jest.mock('expo-camera', () => ({ CameraView: 'Camera' }))

it('reports a barcode even if the phone does not say where in the picture it is', () => {
  const onFrame = jest.fn()
  render(<CameraView testID="camera" isActive isTorchOn={false} onFrame={onFrame} onFailed={jest.fn()} />)
  fireEvent(screen.getByTestId('camera'), 'barcodeScanned', { type: 'code39', data: 'A-1' })
  expect(onFrame).toHaveBeenCalledWith([{ value: 'A-1', corners: [] }], expect.anything())
})

it('switches the torch on again after the camera has started again, not together with it', () => {
  jest.useFakeTimers()
  const camera = (isActive: boolean) => (
    <CameraView testID="camera" isActive={isActive} isTorchOn onFrame={jest.fn()} onFailed={jest.fn()} />
  )
  const { rerender } = render(camera(true))
  act(() => jest.runAllTimers())
  rerender(camera(false))
  rerender(camera(true))
  expect(screen.getByTestId('camera').props).toMatchObject({ active: true, enableTorch: false })
  act(() => jest.runAllTimers())
  expect(screen.getByTestId('camera').props).toMatchObject({ active: true, enableTorch: true })
  jest.useRealTimers()
})
