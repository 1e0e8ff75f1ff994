/*
 * Shows the bullet row for several lengths and start positions. A shared value has to come from a
 * hook, so a small container component creates it and passes it to its child function, which
 * renders the indicator. The stories themselves do not move the value afterwards.
 */
import { group, number } from '@catalogue'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useSharedValue, type SharedValue } from 'react-native-reanimated'
import { Screen } from '../Screen/Screen'
import { BulletIndicator } from './BulletIndicator'

const styles = StyleSheet.create({ screen: { alignItems: 'center', justifyContent: 'center' } })

/**
 * `children` is a function here, called during render with the shared value.
 */
type AnimationContainerProps = { start: number; children(position: SharedValue<number>): ReactNode }

/**
 * `start` only sets the initial value; a later change of the prop does not move the highlight.
 */
const AnimationContainer = ({ start, children }: AnimationContainerProps) => children(useSharedValue(start))

const WrappedBulletIndicator = ({ start = 0, length = 4 }: { start?: number; length?: number }) => (
  <Screen
    analyticsName={null}
    screenTestId="storybook-animated-bullet-indicator-container"
    style={styles.screen}
  >
    <AnimationContainer start={start}>
      {(position) => <BulletIndicator length={length} relativePosition={position} />}
    </AnimationContainer>
  </Screen>
)

group('Components|BulletIndicator')
  .add('default', () => <WrappedBulletIndicator />)
  .add('one', () => <WrappedBulletIndicator length={1} />)
  .add('second selected', () => <WrappedBulletIndicator start={1} />)
  .add('playground', () => <WrappedBulletIndicator length={number('Number of Bullets', 4)} />)
