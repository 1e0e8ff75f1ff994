import { useEffect, useState } from 'react'
import { useInAppNotification } from '@/components/InAppNotification/InAppNotificationContext'
import { Text } from '@/components/Text/Text'
import { hasRedirectedKey, resetRedirected } from '@/composer/redirected'
import { getOnboardingCompleted, resetOnboardingCompleted } from '@/regional/onboarding'
import { getFeedbackStatus, resetFeedbackStatus } from '@/smart-components/FeedbackPrompt/feedbackMemory'
import { FontStyle } from '@/theme/typeScale'
import { logError } from '@/utils/log'
import { MenuItem } from './MenuItem'
import { Section } from './Section'

type ItemProps = { text: string; itemTestId: string }

type SyncStorageResetItemProps = ItemProps & { getIsSet(): boolean; reset(): void }

function SyncStorageResetItem({ text, itemTestId, getIsSet, reset }: SyncStorageResetItemProps) {
  const [isSet, setIsSet] = useState(getIsSet)
  const press = () => {
    reset()
    setIsSet(false)
  }
  return <MenuItem text={text} itemTestId={itemTestId} disabled={!isSet} onPress={press} />
}

type StorageResetItemProps = ItemProps & {
  getIsSet(): Promise<boolean>
  /** Resolves to false when the reset failed. */
  reset(): Promise<boolean>
}

const failed = (message: string) => (error: unknown) => logError({ scope: 'DevMenu', message, error })

export function StorageResetItem({ text, itemTestId, getIsSet, reset }: StorageResetItemProps) {
  const { notify } = useInAppNotification()
  const [isSet, setIsSet] = useState(false)
  useEffect(() => {
    void getIsSet().then(setIsSet, (error: unknown) => {
      failed(`${text}: the marker could not be read`)(error)
      setIsSet(true) // resetting is harmless, whatever is stored
    })
  }, [getIsSet, text])

  const press = async () => {
    const isReset = await reset().catch(failed(`${text} failed`))
    if (isReset) setIsSet(false)
    else notify({ message: `${text} failed`, variant: 'error' })
  }
  return <MenuItem text={text} itemTestId={itemTestId} disabled={!isSet} onPress={press} />
}

/** Clears the stored markers of things that happen only once. */
export const ResetSection = () => (
  <Section title="Reset storage items" titleTestId="secret-dev-menu-reset-storage-section-title">
    <Text textTestId="secret-dev-menu-reset-storage-section-description" fontStyle={FontStyle.SMALL}>
      You will need to kill and reopen the app for these to take effect
    </Text>
    <SyncStorageResetItem
      text="Reset onboarding"
      itemTestId="reset-onboarding-item"
      getIsSet={getOnboardingCompleted}
      reset={resetOnboardingCompleted}
    />
    <StorageResetItem
      text="Reset feedback"
      itemTestId="reset-feedback-item"
      getIsSet={getFeedbackStatus}
      reset={resetFeedbackStatus}
    />
    <StorageResetItem
      text="Reset redirect"
      itemTestId="reset-redirect"
      getIsSet={hasRedirectedKey}
      reset={resetRedirected}
    />
  </Section>
)
