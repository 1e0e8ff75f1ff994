/*
 * Runs `AddressEntry` against canned backend answers and drives it by typing, pressing suggestions
 * and confirming. Each test calls `open` once, then `settle` wherever an answer must arrive before
 * the next step. Confirmation goes through `confirmAddress` with the refs of both forms, as a
 * parent of the component can do it. Two tests hold answers back to check that a late one changes
 * nothing on the screen.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native'
import { createRef } from 'react'
import type { FormHandle } from '@/forms/formHandle'
import type { Answers, Sent } from '@/testing/fakeBackend'
import { renderApp } from '@/testing/renderApp'
import type { ContactFormValues } from '../ContactForm/contactFields'
import { AddressEntry } from './AddressEntry'
import type { AddressLookupValues } from './AddressLookupForm'
import { confirmAddress } from './confirmAddress'

jest.useFakeTimers()

const LOOKUP = '/api/rest/address/lookup'
/**
 * The id in `found` after `encodeURIComponent`: `7| a` becomes `7%7C%20a`. An unencoded id would
 * not match this key.
 */
const PICKED = '/api/rest/address/retrieve/7%7C%20a'
const found = { body: { results: [{ id: '7| a', text: '7 Mill Lane, Wrenford' }] } }
const millLane = {
  address_line_1: '7 Mill Lane',
  address_line_2: null,
  postal_code: 'ZW1 1AA',
  locality: 'Wrenford',
}

function open(answers: Answers) {
  const contactForm = createRef<FormHandle<ContactFormValues>>()
  const lookupForm = createRef<FormHandle<AddressLookupValues>>()
  const onSubmit = jest.fn()
  const { backend } = renderApp(
    <AddressEntry
      isGuest
      contactFormRef={contactForm}
      addressLookupFormRef={lookupForm}
      onSubmit={onSubmit}
    />,
    { answers },
  )
  // The refs are read at each call, because the lookup ref is null whenever the address fields
  // replace the search.
  const confirm = () => act(() => confirmAddress(contactForm.current, lookupForm.current))
  return { backend, onSubmit, confirm }
}

/**
 * The async form of the timer call also lets promise callbacks run, so answers reach the state
 * inside `act`.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(10))
const query = () => screen.getByTestId('address-lookup-form-query')
const write = (id: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`contact-form-${id}`), text)
async function search(text: string) {
  fireEvent.changeText(query(), text)
  await settle()
}

it('fills in the address that was found, and keeps the typed name', async () => {
  const { onSubmit, confirm, backend } = open({ [LOOKUP]: found, [PICKED]: { body: { address: millLane } } })
  write('first-name', 'Ann')
  write('last-name', 'Fields')
  write('phone-number', '07700900123')
  // Three characters are one too few for a search, so nothing is sent. The fourth, `&`, starts it,
  // and must arrive as `%26` or it would end the query parameter.
  await search('7 m')
  expect(backend.sent).toEqual([])
  await search('7 m&')
  expect(backend.sent[0]?.url).toMatch(/\?query=7%20m%26$/)

  // The text in the search is not an address yet, so confirming fails although the name and phone
  // number are filled in.
  expect(await confirm()).toBe(false)
  expect(screen.getByText('Please enter a valid address')).toBeOnTheScreen()
  expect(onSubmit).not.toHaveBeenCalled()

  await userEvent.press(screen.getByText('7 Mill Lane, Wrenford'))
  await settle()
  expect(screen.queryByTestId('address-lookup-form-query')).toBeNull()
  expect(await confirm()).toBe(true)
  expect(onSubmit).toHaveBeenCalledWith({
    firstName: 'Ann',
    lastName: 'Fields',
    phoneNumber: '07700900123',
    houseNumber: '7 Mill Lane',
    streetName: '',
    townCity: 'Wrenford',
    postCode: 'ZW1 1AA',
  })
})

it('does not submit the old address during a new search, which can find it again', async () => {
  const { onSubmit, confirm } = open({ [LOOKUP]: found, [PICKED]: { body: { address: millLane } } })
  write('first-name', 'Ann')
  write('last-name', 'Fields')
  write('phone-number', '07700900123')
  const pick = async () => {
    await search('mill')
    await userEvent.press(screen.getByText('7 Mill Lane, Wrenford'))
    await settle()
  }
  await pick()
  // This edit makes the field differ from the picked address, which the last check needs.
  write('house-number', '9 Mill Lane')
  await userEvent.press(screen.getByText('Search for another address'))
  await search('mill')
  // The hidden fields still hold a complete address here. The refusal comes from the text in the
  // search.
  expect(await confirm()).toBe(false)
  expect(onSubmit).not.toHaveBeenCalled()
  await pick()
  expect(screen.getByTestId('contact-form-house-number')).toHaveDisplayValue('7 Mill Lane')
})

it('shows what the latest text has found, also when an earlier answer comes later', async () => {
  // Holds the function that answers each request under its query text, so the test can answer in
  // any order.
  const answers = new Map<string | null, (answer: { body: unknown }) => void>()
  open({
    [LOOKUP]: ({ url }: Sent) =>
      new Promise((answer) => answers.set(new URL(url).searchParams.get('query'), answer)),
  })
  await search('mill')
  await search('mill l')
  answers.get('mill l')?.(found)
  await settle()
  // The second search aborted this one, so its result is dropped even though the promise still
  // resolves.
  answers.get('mill')?.({ body: { results: [{ id: '1', text: 'Millbrook' }] } })
  await settle()
  expect(screen.getByText('7 Mill Lane, Wrenford')).toBeOnTheScreen()
  expect(screen.queryByText('Millbrook')).toBeNull()
})

it('shows an error if a picked address fails to load', async () => {
  // The failed status rejects the pick. The suggestions stay on the screen, so the shopper can
  // press one again.
  open({ [LOOKUP]: found, [PICKED]: { status: 404 } })
  await search('mill')
  await userEvent.press(screen.getByText('7 Mill Lane, Wrenford'))
  await settle()
  expect(screen.getByText('Either search for an address or enter manually')).toBeOnTheScreen()
  expect(screen.getByText('7 Mill Lane, Wrenford')).toBeOnTheScreen()
})

it('does not overwrite an address that is typed while a picked one is loading', async () => {
  let answer: (answer: { body: unknown }) => void = () => undefined
  open({ [LOOKUP]: found, [PICKED]: () => new Promise((resolve) => (answer = resolve)) })
  await search('mill')
  await userEvent.press(screen.getByText('7 Mill Lane, Wrenford'))
  // Switching to manual entry unmounts the search, which forgets its pending pick. The answer
  // below then has no pick to match.
  await userEvent.press(screen.getByText('Enter address manually'))
  write('house-number', '1 High Street')
  answer({ body: { address: millLane } })
  await settle()
  expect(screen.getByTestId('contact-form-house-number')).toHaveDisplayValue('1 High Street')
})
