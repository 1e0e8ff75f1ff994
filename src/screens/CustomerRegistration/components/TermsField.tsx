/*
 * Renders the consent sentence beside a checkbox, with its links as separate pieces that can be
 * pressed. The same translated texts are used twice: joined into one string for `words`, and laid
 * out as children. A change to the sentence has to be made in both places.
 */
import { StyleSheet, View } from 'react-native'
import { LinkedCheckBox } from '@/components/Form/LinkedCheckBox'
import { useAnnouncement } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'

export type TermsLinks = {
  onPressTermsLink(): void
  onPressOclTermsLink(): void
  onPressPrivacyLink(): void
}

type TermsFieldProps = TermsLinks & {
  accepted: boolean
  /** The error is only announced to screen readers; on screen, the checkbox turns red. */
  error?: string
  /** A shopper who joins the club accepts its terms as well. */
  withClub: boolean
  onChange(accepted: boolean): void
}

// Keeps a link and its punctuation together, so that no line begins with a comma.
const styles = StyleSheet.create({ together: { flexDirection: 'row', maxWidth: '100%' } })

/**
 * A plain function that returns an element; `id` only completes the test id, so `terms-text-end`
 * becomes `registration-form-terms-text-end`.
 */
const words = (id: string, text: string) => (
  <LinkedCheckBox.Words textTestId={`registration-form-${id}`}>{text}</LinkedCheckBox.Words>
)

export function TermsField({ accepted, error, withClub, onChange, ...links }: TermsFieldProps) {
  useAnnouncement(error)
  // The spaces around the links are part of this text and of `and`, because the pieces are joined
  // without a separator. Translations must keep them.
  const start = translateTemplate`I agree to the `
  const terms = translateTemplate`terms & conditions`
  const clubTerms = translateTemplate`OCL terms & conditions`
  const and = translateTemplate` and `
  const privacy = translateTemplate`privacy policy`

  return (
    <LinkedCheckBox
      formCheckBoxContainerTestId="registration-form-terms-container"
      value={accepted}
      error={!!error}
      accessibilityLabel={translateTemplate`Tap to accept or not the terms and conditions`}
      accessibilityHint={[error, translateTemplate`Terms and conditions acceptance checkbox`]
        .filter(Boolean)
        .join('. ')}
      words={[start, terms, withClub && `, ${clubTerms}`, and, privacy].filter(Boolean).join('')}
      onChange={onChange}
    >
      {words('terms-text-start', start)}
      <View style={styles.together}>
        <LinkedCheckBox.Link
          fauxLinkTestId="registration-form-terms-link"
          text={terms}
          onPress={links.onPressTermsLink}
        />
        {withClub && words('ocl-terms-text-end', ', ')}
      </View>
      {withClub && (
        <LinkedCheckBox.Link
          fauxLinkTestId="registration-form-ocl-terms-link"
          text={clubTerms}
          onPress={links.onPressOclTermsLink}
        />
      )}
      {words('terms-text-end', and)}
      <LinkedCheckBox.Link
        fauxLinkTestId="registration-form-privacy-link"
        text={privacy}
        onPress={links.onPressPrivacyLink}
      />
    </LinkedCheckBox>
  )
}
