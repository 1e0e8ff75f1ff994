/*
 * Puts a question to the shopper in a modal with two answers, a button that goes ahead and a text
 * link that keeps things as they are. The wording comes in through `modal`, and the component
 * holds no state of its own. Presses go straight to the caller's callbacks, and the caller reports
 * progress back through `loading`.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { FollowsControl } from '@/components/Touchable/followsControl'
import type { Accessibility } from '@/composer/pressOf'
import { formColumn } from '@/theme/pageColumn'
import { Spacing } from '@/theme/sizes'
import type { ButtonProps } from '../Button/Button'
import { Modal } from '../Modal/Modal'
import { TextWidget } from '../Text/TextWidget'
import { TextLink } from '../TextLink/TextLink'
import { Title } from '../Title/Title'
import { ButtonRegionSelect } from './ButtonRegionSelect'

/**
 * A text that is left out reaches the child widgets as undefined, because no defaults are filled
 * in here.
 */
export type ModalProperties = {
  modalId?: string
  modalTitle?: string
  modalContent?: string
  modalCTAText?: string
  textLink?: string
}

type WarningModalProps = {
  modal: ModalProperties
  /** The button that opens the modal. */
  button?: { type?: ButtonProps['type']; accessibility?: Accessibility }
  onPressLink: () => void
  onPressCTA: () => void
  /**
   * While this is true the link is disabled, so the shopper cannot choose to stay while the change
   * is under way.
   */
  loading: boolean
}

/** Asks before the shopper leaves a country's shop. */
export function WarningModal({ modal, button, onPressLink, onPressCTA, loading }: WarningModalProps) {
  // The top inset becomes the modal's top margin, which keeps it clear of the status bar: an inset
  // of 47 gives a `marginTop` of 47.
  const { top } = useSafeAreaInsets()
  return (
    <Modal properties={{ id: modal.modalId }} style={{ ...formColumn, marginTop: top }}>
      <Title properties={{ text: modal.modalTitle, align: 'center', size: 'h3' }} />
      <TextWidget
        properties={{ text: modal.modalContent, align: 'center' }}
        style={{ marginTop: Spacing.S, marginBottom: Spacing.L }}
      />
      <ButtonRegionSelect
        testID="region-update-button"
        text={modal.modalCTAText}
        type={button?.type}
        accessibilityLabel={button?.accessibility?.label}
        accessibilityHint={button?.accessibility?.hint}
        link="/"
        loading={loading}
        onPress={onPressCTA}
      />
      <FollowsControl value>
        <TextLink
          properties={{ text: modal.textLink, accessibility: { testID: 'region-keep-current-text-link' } }}
          disabled={loading}
          onPress={onPressLink}
          style={{ paddingVertical: Spacing.M }}
        />
      </FollowsControl>
    </Modal>
  )
}
