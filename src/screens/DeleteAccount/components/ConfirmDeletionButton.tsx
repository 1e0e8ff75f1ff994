import { useState } from 'react'
import { Button } from '@/components/Button/Button'

type ConfirmDeletionButtonProps = { label: string; onConfirm(): Promise<void> }

/** Follows the deletion by itself: an alert does not draw its actions anew. */
export function ConfirmDeletionButton({ label, onConfirm }: ConfirmDeletionButtonProps) {
  const [isDeleting, setDeleting] = useState(false)
  const confirm = () => {
    setDeleting(true)
    // An alert that opens again before it has faded out still holds this button.
    void onConfirm().finally(() => setDeleting(false))
  }
  return (
    <Button
      type="danger"
      touchableTestId="delete-account-prompt-action"
      textTestId="delete-account-prompt-action-label"
      text={label}
      showLoader={isDeleting}
      accessibilityLabel={label}
      onPress={confirm}
    />
  )
}
