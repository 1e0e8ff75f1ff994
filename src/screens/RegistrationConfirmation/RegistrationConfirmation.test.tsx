import { screen, userEvent } from '@testing-library/react-native'
import { defaultLocales, LocalesContext, defaultContext as localisation } from '@/regional/locales'
import { renderApp } from '@/testing/renderApp'
import { AuthenticationContext, defaultContext } from '@/utils/authentication'
import { RegistrationConfirmation } from './RegistrationConfirmation'

function open({ isEnrolled = true, isOcl = true, countryCode = 'GB' } = {}) {
  const steps: unknown[] = []
  const initLogin = async (hint?: string) => void steps.push(['sign in', hint])
  const navigation = { getParent: () => ({ goBack: () => void steps.push('close') }) }
  renderApp(
    <LocalesContext value={{ ...localisation, locales: { ...defaultLocales, countryCode } }}>
      <AuthenticationContext value={{ ...defaultContext, initLogin }}>
        <RegistrationConfirmation
          route={{ params: { email: 'Ann@example.com', isOcl } }}
          navigation={navigation}
        />
      </AuthenticationContext>
    </LocalesContext>,
    { flags: isEnrolled ? {} : { 'mob-2297__enable_ocl_auto_enrol': null } },
  )
  return steps
}

it.each([
  [{ isEnrolled: false, isOcl: true, countryCode: 'IE' }, /also registered for Orchard Club/],
  [{ isEnrolled: false, isOcl: false }, /don't forget to join/],
  [{ isOcl: false }, /^Here's 300 points/],
  [{ countryCode: 'NL' }, undefined],
])('shows the right text about the club for %j', (options, text) => {
  open(options)
  const texts = screen.getAllByTestId('registration-confirmation-text')
  expect(texts).toHaveLength(text ? 3 : 2)
  if (text) expect(texts[2]).toHaveTextContent(text)
})

it('closes, and signs in with the address as it was typed', async () => {
  const steps = open()
  await userEvent.press(screen.getByText('Log in'))
  expect(steps).toEqual(['close', ['sign in', 'Ann@example.com']])
})
