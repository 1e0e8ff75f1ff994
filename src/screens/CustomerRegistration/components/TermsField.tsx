import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { FauxLink } from '@/components/FauxLink/FauxLink'
import { FormCheckBox } from '@/components/Form/FormCheckBox'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { announce } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'

export type TermsLinks = {
  onPressTermsLink(): void
  onPressOclTermsLink(): void
  onPressPrivacyLink(): void
}

type TermsFieldProps = TermsLinks & {
  accepted: boolean
  /** Heard and not seen: the box turns red. */
  error?: string
  /** Who joins the club accepts its terms as well. */
  withClub: boolean
  onChange(accepted: boolean): void
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { marginRight: 0 },
  label: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  // No line begins with a comma.
  together: { flexDirection: 'row', maxWidth: '100%' },
})

/** The label stands beside the box and not in it: links in there are out of reach of keys and screen readers. */
export function TermsField({ accepted, error, withClub, onChange, ...links }: TermsFieldProps) {
  useEffect(() => {
    if (error) announce(error)
  }, [error])

  const words = (id: string, text: string) => (
    <Touchable aria-hidden focusable={false} activeOpacity={1} onPress={() => onChange(!accepted)}>
      <Text textTestId={`registration-form-${id}`}>{text}</Text>
    </Touchable>
  )
  const and = words('terms-text-end', translateTemplate` and `)

  return (
    <View style={styles.row}>
      <FormCheckBox
        formCheckBoxContainerTestId="registration-form-terms-container"
        value={accepted}
        error={!!error}
        accessibilityLabel={translateTemplate`Tap to accept or not the terms and conditions`}
        accessibilityHint={[error, translateTemplate`Terms and conditions acceptance checkbox`]
          .filter(Boolean)
          .join('. ')}
        onChange={onChange}
        style={styles.box}
      />
      <View style={styles.label}>
        {words('terms-text-start', translateTemplate`I agree to the `)}
        <View style={styles.together}>
          <FauxLink
            fauxLinkTestId="registration-form-terms-link"
            text={translateTemplate`terms & conditions`}
            onPress={links.onPressTermsLink}
          />
          {withClub ? words('ocl-terms-text-end', ', ') : and}
        </View>
        {withClub && (
          <View style={styles.together}>
            <FauxLink
              fauxLinkTestId="registration-form-ocl-terms-link"
              text={translateTemplate`OCL terms & conditions`}
              onPress={links.onPressOclTermsLink}
            />
            {and}
          </View>
        )}
        <FauxLink
          fauxLinkTestId="registration-form-privacy-link"
          text={translateTemplate`privacy policy`}
          onPress={links.onPressPrivacyLink}
        />
      </View>
    </View>
  )
}
