import { act, fireEvent, screen, userEvent } from '@testing-library/react-native'
import { registerCustomer } from '@/authentication/customerRequests'
import { getRootState, goBack, navigate } from '@/navigation/service/navigationService'
import type { Answers } from '@/testing/fakeBackend'
import { renderApp } from '@/testing/renderApp'
import { stackOf } from '@/testing/stackOf'
import { AuthenticationContext, defaultContext } from '@/utils/authentication'
import { CustomerRegistration } from './CustomerRegistration'

jest.useFakeTimers()

const REGISTER = '/api/rest/customer/register'
const authentication = { ...defaultContext, register: registerCustomer }

type Options = { answer?: Answers[string]; flags?: object }

function open({ answer = {}, flags }: Options = {}) {
  const { backend } = renderApp(
    <AuthenticationContext value={authentication}>
      {stackOf({
        Authentication: null,
        CustomerRegistration: CustomerRegistration,
        Resource: null,
        VerifyEmailRegistration: null,
      })}
    </AuthenticationContext>,
    { answers: { [REGISTER]: answer }, flags },
  )
  act(() => navigate('CustomerRegistration', { email: 'Ann@example.com' }))
  return () => backend.sentTo(REGISTER).map(({ body }) => body)
}

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByTestId(`registration-form-${field}`), text)
const signUp = async () => {
  await userEvent.press(screen.getByTestId('customer-signup-submit-button'))
  await act(() => jest.advanceTimersByTimeAsync(100))
}
const fillIn = async () => {
  type('first-name', 'Ann ')
  type('last-name', 'Fields')
  type('password', 'Sunflower7')
  type('confirm-password', 'Sunflower7')
  await userEvent.press(screen.getByTestId('registration-form-terms-container'))
}
const routes = () => getRootState()?.routes.map(({ name }) => name)

it('can be dragged down only while nothing has been typed', () => {
  open()
  const canDrag = () =>
    screen.UNSAFE_getAllByType('RNSScreen' as never).at(-1)?.props.gestureEnabled as unknown
  expect(canDrag()).toBe(true)
  type('first-name', 'A')
  expect(canDrag()).toBe(false)
})

it('sends nothing while a field is invalid, and clears its error once it is focused', async () => {
  const sent = open()
  await signUp()
  expect(screen.getAllByText("This field can't be empty")).toHaveLength(4)
  expect(screen.getByTestId('registration-form-email')).toHaveDisplayValue('Ann@example.com')
  fireEvent(screen.getByTestId('registration-form-first-name'), 'focus')
  expect(screen.queryByTestId('registration-form-first-name-error')).toBeNull()
  expect(sent()).toEqual([])
})

it('registers with the texts as typed, and replaces the form with the confirmation', async () => {
  const sent = open({ answer: { status: 201, body: { email: 'ann@example.com', wasGuest: false } } })
  await fillIn()
  await userEvent.press(screen.getByTestId('registration-form-sms-marketing-consent-checkbox'))
  await signUp()
  expect(sent()).toEqual([
    {
      signupDetails: {
        email: 'Ann@example.com',
        firstName: 'Ann ',
        lastName: 'Fields',
        password: 'Sunflower7',
      },
      loyalty: { preference: 'OPT_IN' },
      userPreferences: {
        marketingPreferences: { email: false, sms: true },
        consentPreferences: { privacyPolicy: true },
      },
    },
  ])
  expect(routes()).toEqual(['Authentication', 'Authentication'])
  expect(getRootState()?.routes[1]?.params).toEqual({
    screen: 'Authentication:RegistrationConfirmation',
    params: { email: 'Ann@example.com', isOcl: true },
  })
})

it.each([
  [true, 'VerifyEmailRegistration'],
  [false, 'Authentication'],
])('asks a former guest to verify the email address if that page is enabled: %s', async (isOn, route) => {
  open({
    answer: { status: 201, body: { wasGuest: true } },
    flags: isOn ? {} : { 'mob-2232__enable_email_verification_page': null },
  })
  await fillIn()
  await signUp()
  expect(routes()).toEqual(['Authentication', route])
})

it.each([
  ['a body', { body: '' }],
  ["the session's headers", { body: { wasGuest: false }, headers: { 'session-id': '' } }],
])('accepts a successful answer without %s', async (_, answer) => {
  open({ answer: { status: 201, ...answer } })
  await fillIn()
  await signUp()
  expect(routes()).toEqual(['Authentication', 'Authentication'])
})

it('shows why a sign-up was refused until the next try, and keeps the typed texts', async () => {
  const answers = [
    { status: 409, body: { errorMessage: 'Known already' } },
    { status: 503, body: 'Busy' },
  ]
  open({ answer: () => answers.shift() ?? {} })
  await fillIn()
  await signUp()
  expect(screen.getByText('Known already')).toBeOnTheScreen()
  expect(screen.getByText('Failed')).toBeOnTheScreen()
  expect(screen.getByTestId('registration-form-last-name')).toHaveDisplayValue('Fields')
  await act(() => jest.advanceTimersByTimeAsync(1000))
  await signUp()
  expect(screen.getByText('Failed')).toBeOnTheScreen()
  expect(screen.queryByTestId('registration-error-text')).toBeNull()
})

it("does not mistake a firewall's page for a successful sign-up", async () => {
  open({ answer: { body: '<h1>One moment please</h1>', headers: { 'session-id': '' } } })
  await fillIn()
  await signUp()
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen()
  expect(routes()).toEqual(['Authentication', 'CustomerRegistration'])
})

it('ends the wait for an answer that never comes, and says so', async () => {
  open({ answer: () => new Promise(() => undefined) })
  await fillIn()
  await signUp()
  await act(() => jest.advanceTimersByTimeAsync(62_000))
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen()
  expect(screen.getByText('Sign up')).toBeOnTheScreen()
})

it('does not navigate if the shopper went back while signing up', async () => {
  let answer: (value: object) => void = () => undefined
  open({ answer: () => new Promise((resolve) => (answer = resolve)) })
  await fillIn()
  await signUp()
  act(goBack)
  answer({ status: 201, body: { wasGuest: false } })
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(routes()).toEqual(['Authentication'])
})

it('asks about joining the club if enrolment is not automatic, with terms only for joiners', async () => {
  const sent = open({
    answer: { status: 201, body: {} },
    flags: { 'mob-2297__enable_ocl_auto_enrol': null },
  })
  expect(screen.queryByTestId('oclBenefits')).toBeNull()
  expect(screen.getByText('OCL terms & conditions')).toBeOnTheScreen()
  // Screen readers say what the box stands for, as its label does not.
  const agreement = 'I agree to the terms & conditions, OCL terms & conditions and privacy policy'
  expect(screen.getByTestId('registration-form-terms-container')).toHaveAccessibilityValue({
    text: agreement,
  })
  await userEvent.press(screen.getByTestId('registration-form-ocl-option-opt-out'))
  expect(screen.queryByText('OCL terms & conditions')).toBeNull()
  await fillIn()
  await signUp()
  expect(sent()).toMatchObject([{ loyalty: { preference: 'OPT_OUT' } }])
  expect(getRootState()?.routes[1]?.params).toMatchObject({ params: { isOcl: false } })
})

it('opens a legal text without ticking the box', async () => {
  open()
  await userEvent.press(screen.getByTestId('registration-form-privacy-link'))
  expect(getRootState()?.routes.at(-1)?.params).toEqual({ resourceType: 'Resource:DataPrivacy' })
  act(goBack)
  expect(screen.getByTestId('registration-form-terms-container')).not.toBeChecked()
})
