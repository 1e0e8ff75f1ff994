/*
 * Tests the region choice from the selection of a row to the screen that follows the change.
 * Region changes and opened links are collected in two arrays. Nothing here carries out a change,
 * so the tests call onRegionChangeComplete themselves to play the part of the app that has loaded
 * the new region.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { eventBus } from '@/events/eventBus'
import type { Topics } from '@/events/topics'
import { getRootState } from '@/navigation/service/navigationService'
import { setLinkRules } from '@/navigation/service/openLink'
import { resetOnboardingCompleted, setOnboardingCompleted } from '@/regional/onboarding'
import { stackOf } from '@/testing/stackOf'
import { RegionLanguages } from './RegionLanguages'

jest.useFakeTimers()

const languages = [
  { languageCode: 'nl', languageName: 'Dutch' },
  { languageCode: 'en', languageName: 'English' },
]
/**
 * Britain offers English alone, since slice(1) drops Dutch. The Netherlands offers both, so it has
 * two rows that differ only in language.
 */
const data = [
  { siteId: 10, countryCode: 'GB', countryName: 'Britain', supportedLanguages: languages.slice(1) },
  { siteId: 20, countryCode: 'IE', countryName: 'Ireland' },
  { siteId: 40, countryCode: 'NL', countryName: 'Netherlands', supportedLanguages: languages },
]

const changes: Topics['regionChanged'][] = []
eventBus.subscribe('regionChanged', (change) => changes.push(change))
const links: string[] = []
setLinkRules((link) => void links.push(link))

const modal = { modalId: 'sure', modalCTAText: 'Yes', textLink: 'Keep' }
/**
 * This button opens the modal, so its id must match the modalId above. The next one has a link and
 * no action, and changes the region directly.
 */
const asks = {
  text: 'Change',
  disabledText: 'Yours',
  action: { type: 'toggleModal', params: { id: 'sure' } },
}
const acts = { text: 'Continue', link: 'onboarding' }

type Properties = Parameters<typeof RegionLanguages>[0]['properties']
/**
 * With initial metrics the provider renders its children at once; without them it waits for a
 * native measurement that never comes in a test.
 */
const metrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: 390, height: 844 },
}
const show = (properties: Properties) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <RegionLanguages properties={properties} resolveParamValues={{ locations_2_0_0: { data } }} />
    </SafeAreaProvider>,
  )
const press = (text: string) => {
  fireEvent.press(screen.getByText(text))
  // A window opens when the one before it has gone.
  act(() => jest.advanceTimersByTime(1000))
}
/**
 * Returns every checked row, so that a comparison with a single name also proves that no other row
 * is checked.
 */
const chosen = () =>
  screen.getAllByRole('radio', { checked: true }).map((row) => row.props.accessibilityLabel)

// The arrays are emptied in place because the subscriber and the link rule keep pushing to these
// same objects. The onboarding flag is reset so that the last test cannot affect others.
beforeEach(() => {
  changes.length = 0
  links.length = 0
  resetOnboardingCompleted()
})

// Each case gives a name, the properties, the texts to press in turn, the row that must end up
// checked and the text on the button. None of them may announce a change, not even the one that
// opens the modal and declines.
it.each<[string, Properties, string[], string, string]>([
  ['starts with the current region', { button: asks, modal }, [], 'Britain (English)', 'Yours'],
  [
    'offers to change to another region',
    { button: asks, modal },
    ['Netherlands (English)'],
    'Netherlands (English)',
    'Change',
  ],
  [
    'does not offer to change to the current region',
    { button: asks, modal },
    ['Netherlands (Dutch)', 'Britain (English)'],
    'Britain (English)',
    'Yours',
  ],
  [
    'goes back to the current region if the shopper declines the change',
    { button: asks, modal },
    ['Netherlands (Dutch)', 'Change', 'Keep'],
    'Britain (English)',
    'Yours',
  ],
  [
    'offers the current region too if no confirmation is needed',
    { button: acts },
    ['Britain (English)'],
    'Britain (English)',
    'Continue',
  ],
])('%s', (_, properties, presses, row, button) => {
  show(properties)
  presses.forEach(press)
  expect(chosen()).toEqual([row])
  expect(screen.getByText(button)).toBeOnTheScreen()
  expect(changes).toEqual([])
})

// One confirmation must announce exactly one change. The two spinners belong to the widget's
// button and the modal's, which share one loading state.
it('changes the region after the shopper has confirmed it', () => {
  show({ button: asks, modal })
  ;['Netherlands (Dutch)', 'Change', 'Yes'].forEach(press)
  expect(changes).toHaveLength(1)
  expect(changes[0]?.selectedLocales).toEqual({
    languageCode: 'nl',
    languageName: 'Dutch',
    countryCode: 'NL',
    countryName: 'Netherlands',
    siteId: 40,
  })
  // The spinners stay until the new region has loaded.
  expect(screen.getAllByTestId('button-submit-spinner')).toHaveLength(2)
})

it('leads to the tabs after a confirmed change, although the new screens begin with the question again', () => {
  show({ button: asks, modal })
  ;['Netherlands (Dutch)', 'Change', 'Yes'].forEach(press)
  // This stack stands for the new region's screens: it starts at Region, and the tabs are not open
  // yet. The callback must therefore replace the stack with the tabs alone.
  render(stackOf({ Region: null, MainTabs: null }))
  act(() => changes[0]?.onRegionChangeComplete?.())
  expect(getRootState()?.routes.map(({ name }) => name)).toEqual(['MainTabs'])
})

// The callback holds the link itself, so it works without the mounted widget. Before it is called,
// no link may open.
it('opens its link once the region has changed, even if it was removed meanwhile', () => {
  const { unmount } = show({ button: acts })
  press('Continue')
  unmount()
  expect(links).toEqual([])
  changes[0]?.onRegionChangeComplete?.()
  expect(links).toEqual(['fernhall://onboarding'])
})

// The same button and link as above, but with the onboarding completed the link is swapped for
// home.
it('does not lead to the onboarding again', () => {
  setOnboardingCompleted()
  show({ button: acts })
  press('Continue')
  changes[0]?.onRegionChangeComplete?.()
  expect(links).toEqual(['fernhall://home'])
})
