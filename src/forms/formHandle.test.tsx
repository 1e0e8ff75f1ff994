import { act, render, screen, userEvent } from '@testing-library/react-native'
import { createRef, type Ref } from 'react'
import { Controller } from 'react-hook-form'
import { TextInput, View } from 'react-native'
import { check, forward, nonEmpty, object, pipe, string } from 'valibot'
import { Text } from '@/components/Text/Text'
import { useFormHandle, type FormHandle } from './formHandle'

type Lamp = { name: string; room: string }

const schema = pipe(
  object({
    name: pipe(
      string(),
      check((name) => name.startsWith('L'), 'Begins with L'),
      nonEmpty('Cannot be empty'),
    ),
    room: string(),
  }),
  forward(
    check(({ name, room }) => !room || name !== room, 'Is the name'),
    ['room'],
  ),
)
const empty = { name: '', room: '' }

type Props = { handle: Ref<FormHandle<Lamp>>; onSubmit?(lamp: Lamp): unknown; initial?: Lamp }

function LampForm({ handle, initial, onSubmit = () => undefined }: Props) {
  const { control, errors } = useFormHandle({ empty, initial, schema, onSubmit, handle })
  return (
    <View>
      <Controller
        control={control}
        name="name"
        render={({ field }) => <TextInput testID="name" value={field.value} onChangeText={field.onChange} />}
      />
      <Text>{errors.name ?? 'no message'}</Text>
    </View>
  )
}

it('validates on submission only, says the first rule that fails, and submits what was typed', async () => {
  const handle = createRef<FormHandle<Lamp>>()
  const onSubmit = jest.fn()
  render(<LampForm handle={handle} onSubmit={onSubmit} />)
  await userEvent.type(screen.getByTestId('name'), 'Torch')
  expect(screen.getByText('no message')).toBeOnTheScreen()

  await act(() => handle.current?.submitForm())
  expect(screen.getByText('Begins with L')).toBeOnTheScreen()
  expect(handle.current?.errors).toEqual({ name: 'Begins with L' })
  await userEvent.clear(screen.getByTestId('name'))
  await userEvent.type(screen.getByTestId('name'), ' Lamp ')
  expect(screen.getByText('Begins with L')).toBeOnTheScreen()
  expect(onSubmit).not.toHaveBeenCalled()

  await act(async () => handle.current?.setErrors({}))
  expect(screen.getByText('no message')).toBeOnTheScreen()
  await act(async () => handle.current?.setFieldValue('name', 'Lamp'))
  await act(() => handle.current?.submitForm())
  expect(onSubmit).toHaveBeenCalledWith({ name: 'Lamp', room: '' })
  expect(await act(async () => handle.current?.validate())).toEqual({})
})

it('starts afresh when the content of the initial values changes, and only then', async () => {
  const handle = createRef<FormHandle<Lamp>>()
  const { rerender } = render(<LampForm handle={handle} initial={{ name: 'Lamp', room: 'hall' }} />)
  await userEvent.type(screen.getByTestId('name'), ' 2')
  rerender(<LampForm handle={handle} initial={{ name: 'Lamp', room: 'hall' }} />)
  expect(handle.current?.values.name).toBe('Lamp 2')
  rerender(<LampForm handle={handle} initial={{ name: 'Lantern', room: 'hall' }} />)
  expect(handle.current?.values.name).toBe('Lantern')
})

it('submits the form once when it is submitted twice at the same time', async () => {
  const handle = createRef<FormHandle<Lamp>>()
  const onSubmit = jest.fn()
  render(<LampForm handle={handle} onSubmit={onSubmit} initial={{ name: 'Lamp', room: 'hall' }} />)
  await act(
    async () => void (await Promise.all([handle.current?.submitForm(), handle.current?.submitForm()])),
  )
  expect(onSubmit).toHaveBeenCalledTimes(1)
  await act(() => handle.current?.submitForm())
  expect(onSubmit).toHaveBeenCalledTimes(2)
})

it('shows an error between two fields together with an error in a single field', async () => {
  const handle = createRef<FormHandle<Lamp>>()
  render(<LampForm handle={handle} initial={{ name: 'Torch', room: 'Torch' }} />)
  await act(() => handle.current?.submitForm())
  expect(handle.current?.errors).toEqual({ name: 'Begins with L', room: 'Is the name' })
})
