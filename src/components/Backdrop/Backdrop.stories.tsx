/*
 * Shows `Backdrop` on a screen, once always visible and once with a switch for `show`, which lets
 * the fade be watched in both directions. Neither story passes `onPress`.
 */
import { boolean, group } from '@catalogue'
import { Screen } from '../Screen/Screen'
import { Backdrop } from './Backdrop'

group('Components|Backdrop')
  .add('default', () => (
    <Screen analyticsName={null} screenTestId="storybook-backdrop-container">
      <Backdrop show backdropTestId="storybook-backdrop" />
    </Screen>
  ))
  .add('playground', () => (
    <Screen analyticsName={null} screenTestId="storybook-backdrop-container">
      <Backdrop show={boolean('show', true)} backdropTestId="storybook-backdrop" />
    </Screen>
  ))
