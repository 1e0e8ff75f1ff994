import { lazy, Suspense, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { ScreenFallback } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'

// `lazy` caches a failed import, so a retry needs a new one.
const importSetup = () => lazy(() => import('../../../storybook'))

// Kept while the app runs, so that the catalogue is there at once when it is opened again.
let latestSetup = importSetup()

const importAgain = () => (latestSetup = importSetup())

/** The component catalogue. Nothing of it is loaded before it is opened. */
export function Storybook() {
  const [{ attempt, StorybookSetup }, setAttempt] = useState(() => ({
    attempt: 1,
    StorybookSetup: latestSetup,
  }))
  const retry = () => setAttempt({ attempt: attempt + 1, StorybookSetup: importAgain() })

  return (
    <ErrorBoundary
      key={attempt}
      fallback={
        <View>
          <ScreenFallback />
          <Button
            type="primary"
            text={translateTemplate`Try again`}
            touchableTestId="storybook-retry"
            onPress={retry}
            style={{ marginHorizontal: Spacing.M }}
          />
        </View>
      }
    >
      <Suspense fallback={<Text>{' loading storybook '}</Text>}>
        <StorybookSetup />
      </Suspense>
    </ErrorBoundary>
  )
}
