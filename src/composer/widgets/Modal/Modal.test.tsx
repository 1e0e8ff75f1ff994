/*
 * Drives modals through the event bus and checks which of their texts are on screen. The windows
 * take turns and free their place only after a timed wait, so the tests step a fake clock between
 * opening one modal and expecting another.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/Text/Text'
import { layoutEvents } from '@/events/eventBus'
import { goBack, navigate } from '@/navigation/service/navigationService'
import { stackOf } from '@/testing/stackOf'
import { Modal } from './Modal'

jest.useFakeTimers()

const toggle = (payload?: object) => act(() => layoutEvents.emit('toggleModal', payload))
/** The test's windows do not say that they have gone. */
const waitUntilGone = () => act(() => jest.advanceTimersByTime(1000))
// The queue of windows belongs to the module and outlives a test, so a window that is still
// leaving would hold up the next test.
afterEach(waitUntilGone)
const open = () => ['first', 'second', 'nameless'].filter((text) => screen.queryByText(text))

it('opens the modal with the given id and closes all others', () => {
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
  // The second modal is now wanted, but its window waits until the first one has gone.
  toggle({ id: '2' })
  // An event without a payload changes nothing, so the second modal keeps its place and opens
  // after the wait.
  toggle()
  expect(open()).toEqual([])
  waitUntilGone()
  expect(open()).toEqual(['second'])
  // Naming the open modal again closes it.
  toggle({ id: '2' })
  // An empty payload matches no id. The nameless modal stays shut as well, although its own id is
  // undefined too.
  toggle({})
  expect(open()).toEqual([])

  waitUntilGone()
  toggle({ id: '1' })
  fireEvent.press(screen.getByTestId('modal-backdrop-backdrop'))
  expect(open()).toEqual([])
})

const Page = () => (
  <Modal properties={{ id: '1' }}>
    <Text>first</Text>
  </Modal>
)

it('does not stay open over the page that a link in it opens', () => {
  render(stackOf({ 'Home:Home': Page, Region: null }))
  toggle({ id: '1' })
  expect(open()).toEqual(['first'])
  act(() => navigate('Region'))
  // The page has lost focus, so its modal ignores the event and is still shut after going back.
  toggle({ id: '1' })
  expect(open()).toEqual([])
  act(() => goBack())
  expect(open()).toEqual([])
})
