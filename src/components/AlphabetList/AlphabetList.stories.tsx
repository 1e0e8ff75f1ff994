/*
 * Shows the alphabet list filled with sample brands, which are reshaped from a record by letter
 * into the sections that the list takes.
 */
import { group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { AlphabetList } from './AlphabetList'

const brands = {
  A: ['Amberlow'],
  B: ['Brightwick'],
  C: ['Crumbwell'],
  D: ['Dandelion Row', 'Dew & Dahlia', 'Dovestone'],
  H: ['Fernhall'],
  M: ['Mintminster', 'Mossgate'],
  P: ['Pebblecub', 'Pipwood'],
  T: ['Torvane', 'Tresswood'],
  W: ['Wrenbourne'],
}
/**
 * Built once, outside the component, because the list scrolls back to the top whenever it gets a
 * new `sections` array.
 */
const sections = Object.entries(brands).map(([title, labels]) => ({
  title,
  data: labels.map((label) => ({ slug: '', label })),
}))

const WrappedAlphabetList = () => (
  <Screen analyticsName={null} screenTestId="storybook-alphabet-list-container">
    <AlphabetList sections={sections} />
  </Screen>
)

group('Components|AlphabetList')
  .add('default', () => <WrappedAlphabetList />)
  .add('playground', () => <WrappedAlphabetList />)
