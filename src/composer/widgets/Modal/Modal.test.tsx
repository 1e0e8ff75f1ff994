import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/Text/Text'
import { layoutEvents } from '@/events/eventBus'
import { goBack, navigate, navigationRef } from '@/navigation/service/navigationService'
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

const Stack = createNativeStackNavigator()
const Page = () => (
  <Modal properties={{ id: '1' }}>
    <Text>first</Text>
  </Modal>
)

it('does not lie over the page that a link in it leads to', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Home:Home" component={Page} />
        <Stack.Screen name="Region">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  toggle({ id: '1' })
  expect(open()).toEqual(['first'])
  act(() => navigate('Region'))
  toggle({ id: '1' })
  expect(open()).toEqual([])
  act(() => goBack())
  expect(open()).toEqual([])
})
