import { fireEvent, render, screen } from '@testing-library/react-native'
import { CameraView } from '.'

jest.mock('expo-camera', () => ({ CameraView: 'Camera' }))

it('reports a barcode even if the phone does not say where in the picture it is', () => {
  const onFrame = jest.fn()
  render(<CameraView testID="camera" isActive isTorchOn={false} onFrame={onFrame} onFailed={jest.fn()} />)
  fireEvent(screen.getByTestId('camera'), 'barcodeScanned', { type: 'code39', data: 'A-1' })
  expect(onFrame).toHaveBeenCalledWith([{ value: 'A-1', corners: [] }], expect.anything())
})
