import { useState } from 'react'
import { Button } from '@/components/Button/Button'

type ConfirmDeletionButtonProps = { label: string; onConfirm(): Promise<void> }

/** Tracks the deletion in its own state, because an alert does not re-render its actions. */
export function ConfirmDeletionButton({ label, onConfirm }: ConfirmDeletionButtonProps) {
  const [isDeleting, setDeleting] = useState(false)
  const confirm = () => {
    setDeleting(true)
    // The state is reset, because an alert that reopens before it has faded out reuses this button.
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
