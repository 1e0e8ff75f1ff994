import { useState } from 'react'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { FontStyle } from '@/theme/typeScale'

type ConfirmDeletionButtonProps = { label: string; onConfirm(): Promise<void> }

/** Follows the deletion by itself: an alert does not draw its actions anew. */
export function ConfirmDeletionButton({ label, onConfirm }: ConfirmDeletionButtonProps) {
  const [isDeleting, setDeleting] = useState(false)
  const confirm = () => {
    setDeleting(true)
    void onConfirm()
  }
  return (
    <Button
      type="danger"
      touchableTestId="delete-account-prompt-action"
      showLoader={isDeleting}
      accessibilityLabel={label}
      onPress={confirm}
    >
      <Text
        textTestId="delete-account-prompt-action-label"
        fontStyle={FontStyle.BUTTON}
        display="light"
        style={{ textAlign: 'center' }}
      >
        {label}
      </Text>
    </Button>
  )
}
