/*
 * Starts the whole app with a stored session whose app token is no longer good, and checks that
 * the shopper's basket survives. The fake retailer answers by the token that a request carries,
 * while the stored session supplies the old token and the basket's id. Both cases must end with
 * the fresh token stored, the same basket id and no new basket requested.
 */
import { screen, waitFor } from '@testing-library/react-native'
import { emptyState, getSessionState, setSessionState } from '@/backend/session'
import { secureStore } from '@/platform/secureStore'
import type { Answers, Sent } from '@/testing/fakeBackend'
import { idToken } from '@/testing/idToken'
import { aBasket, aBasketLine, aShopper } from '@/testing/records'
import { startApp } from '@/testing/startApp'
import { publishAuth0 } from '@/utils/identity'
import { setUserData } from '@/utils/storedUser'

jest.mock('expo-secure-store', () => jest.requireActual('@/testing/fakeKeychain'))

const ann = aShopper()
const own = aBasket({ id: 'own', items: [aBasketLine()], totalItems: 1 })
const asGuest = { headers: { 'x-fhx-app-auth': '' } }
/**
 * A basket request without the fresh token gets this 404, unless it is refused with a 401 first.
 */
const gone = { ...asGuest, body: { errors: [{ message: 'Gone', extensions: { code: 404 } }] } }

/** Fakes a retailer that has forgotten the stored app token, and shows the shopper's basket to nobody else. */
function retailer(refusesOldToken: boolean): Answers {
  // An old token gets a 401 in one case and a guest's answer in the other. A request without a
  // token gets the guest's answer in both.
  const byToken = (forShopper: object, forGuest: object) => (sent: Sent) => {
    const token = sent.headers['x-fhx-app-auth']
    if (token === 'Bearer fresh') return forShopper
    return token && refusesOldToken ? { ...asGuest, status: 401 } : forGuest
  }
  const basket = byToken({ body: { data: { nativeBasket: own } } }, gone)
  return {
    '/api/rest/translations': byToken({}, asGuest),
    '/v1/apigw/mobile/config': { body: { body: { config: { auth0_domain: 'http://idp' } } } },
    // By then the basket has been asked for.
    '/api/rest/authorization': async () => {
      await new Promise((later) => setTimeout(later, 200))
      return { headers: { 'x-fhx-app-auth': 'fresh' } }
    },
    GetUserData: byToken({ body: { data: { userData: { __typename: 'UserData', ...ann } } } }, asGuest),
    GetBasket: basket,
    FetchNativeBasketCount: basket,
    CreateEmptyBasket: { body: { data: { createEmptyNativeBasket: aBasket({ id: 'new' }) } } },
  }
}

/** Starts the whole app as on the morning after Ann has filled her basket. */
async function startInTheMorning(answers: Answers) {
  publishAuth0(undefined as never)
  setUserData(ann)
  await secureStore.set('identity-credentials', JSON.stringify({ idToken: idToken(), refreshToken: 'r1' }))
  await setSessionState({ ...emptyState, authorization: 'old', sessionId: 's1', basketId: 'own' })
  // The app starts last, so that it finds Ann, her credentials and the old session already stored.
  return startApp(answers)
}

it.each([
  ['refuses it', true],
  ['takes the shopper for a guest', false],
])('keeps the basket when the app token has expired overnight and the backend %s', async (_, refuses) => {
  const { sentTo } = await startInTheMorning(retailer(refuses))
  expect(await screen.findByTestId('badge-text')).toHaveTextContent('1')
  await waitFor(() => expect(sentTo('GetUserData')).not.toHaveLength(0))
  // The session holds the bare token, while requests carry it as 'Bearer fresh'.
  expect(await getSessionState()).toMatchObject({ authorization: 'fresh', basketId: 'own' })
  expect(sentTo('CreateEmptyBasket')).toEqual([])
})
