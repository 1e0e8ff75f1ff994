import { Alert, AppState } from 'react-native'
import { systemAlert } from '.'

it('keeps an alert that comes while another app is in front until the shopper is back', () => {
  const show = jest.spyOn(Alert, 'alert').mockReturnValue(undefined)
  const listen = jest.spyOn(AppState, 'addEventListener')
  AppState.currentState = 'background'
  systemAlert('Your account was not deleted')
  expect(show).not.toHaveBeenCalled()

  AppState.currentState = 'active'
  listen.mock.calls.forEach(([, change]) => change('active'))
  expect(show.mock.calls.map(([title]) => title)).toEqual(['Your account was not deleted'])
})
