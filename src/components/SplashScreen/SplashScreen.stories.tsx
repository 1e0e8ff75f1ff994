/*
 * Plays the cover's exit over a sample text, since isShowing starts out false.
 */
import { group } from '@catalogue'
import { Text } from '../Text/Text'
import { SplashScreen } from './SplashScreen'

group('Components|SplashScreen').add('default', () => (
  <SplashScreen isShowing={false}>
    <Text>Children here</Text>
  </SplashScreen>
))
