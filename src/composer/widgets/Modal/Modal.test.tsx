import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/Text/Text'
import { layoutEvents } from '@/events/eventBus'
import { Modal } from './Modal'

const toggle = (payload?: object) => act(() => layoutEvents.emit('toggleModal', payload))
const open = () => ['first', 'second', 'nameless'].filter((text) => screen.queryByText(text))

it('opens the one that is named and closes all others', () => {
  render(
    <>
      <Modal properties={{ id: '1' }}>
        <Text>first</Text>
      </Modal>
      <Modal properties={{ id: '2' }}>
        <Text>second</Text>
      </Modal>
      <Modal>
        <Text>nameless</Text>
      </Modal>
    </>,
  )
  expect(open()).toEqual([])
  toggle({ id: '1' })
  expect(open()).toEqual(['first'])
  toggle({ id: '2' })
  toggle()
  expect(open()).toEqual(['second'])
  toggle({ id: '2' })
  toggle({})
  expect(open()).toEqual([])

  toggle({ id: '1' })
  fireEvent.press(screen.getByTestId('modal-backdrop-backdrop'))
  expect(open()).toEqual([])
})
