/*
 * Tests the registration rules by overriding fields of a valid set of values and comparing the
 * first message of the field concerned.
 */
import { safeParse } from 'valibot'
import { emptyRegistration, registrationRules, type CustomerRegistrationValues } from './registrationFields'

const filled = {
  ...emptyRegistration,
  firstName: ' ',
  lastName: 'Fields',
  email: 'ann@example.com',
  password: 'Sunflower7',
  confirmPassword: 'Sunflower7',
  termsAndConditions: true,
}

/** Returns the first message of each field, which is the one that is shown. */
function messages(values: Partial<CustomerRegistrationValues>) {
  // A successful parse has no `issues`, so the default keeps the next line working.
  const { issues = [] } = safeParse(registrationRules(), { ...filled, ...values })
  // For a repeated key `Object.fromEntries` keeps the last entry, so reversing lets the first
  // issue win. An empty password breaks the length rule too, yet "This field can't be empty"
  // remains.
  return Object.fromEntries(issues.map(({ path, message }) => [path?.[0].key, message]).reverse())
}
const password = (text: string) => messages({ password: text, confirmPassword: text }).password

it('accepts a complete form, even with a blank as the first name', () => {
  expect(messages({})).toEqual({})
})

it.each([
  ['ann', 'Invalid email format'],
  ['emma.clarke@gmail', 'Invalid email format'],
  ["emma.o'sullivan@gmail.com", undefined],
])('says of the email address "%s": %s', (email, message) => {
  expect(messages({ email }).email).toBe(message)
})

// "sunflower" lacks a digit as well, but the letter rule comes first.
it.each([
  ['', "This field can't be empty"],
  ['aB3d', 'Password needs to have at least 8 characters'],
  ['sunflower', 'Password must include at least one upper case and one lower case letter'],
  ['ÉSUNFLOWÉR', 'Password must include at least one upper case and one lower case letter'],
  ['SunFlower', 'Password must include a number'],
  ['7unFlower', undefined],
])('says of the password "%s": %s', (text, message) => {
  expect(password(text)).toBe(message)
})

// The last case shows that the passwords are compared even when the first has failed its own
// rules.
it.each([
  ['Sunflower7', '', "This field can't be empty"],
  ['Sunflower7', 'Sunflower8', "Those passwords didn't match"],
  ['', 'Sunflower7', "Those passwords didn't match"],
])('says of the password "%s" repeated as "%s": %s', (first, second, message) => {
  expect(messages({ password: first, confirmPassword: second }).confirmPassword).toBe(message)
})
