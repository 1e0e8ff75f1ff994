/*
 * Renders the checkbox for the membership terms, with a link to their text inside its label. It
 * keeps no state: the parent passes the value and the error in, and hears of a change through
 * onChange.
 */
import { LinkedCheckBox } from '@/components/Form/LinkedCheckBox'
import { push } from '@/navigation/service/navigationService'
import { ResourceType } from '@/navigation/service/resources'
import { MainStackScreens } from '@/navigation/service/routes'
import { translateTemplate } from '@/regional/translation'
import { Spacing } from '@/theme/sizes'

type ClubTermsProps = { accepted: boolean; hasError: boolean; onChange(accepted: boolean): void }

/**
 * The label is split into words and a link so that only the link opens the terms. The checkbox
 * therefore gets the whole sentence as its own accessibility label.
 */
export const ClubTerms = ({ accepted, hasError, onChange }: ClubTermsProps) => (
  <LinkedCheckBox
    formCheckBoxContainerTestId="ocl-benefits-terms"
    value={accepted}
    error={hasError}
    accessibilityLabel={translateTemplate`I accept the Orchard Club membership terms & conditions`}
    onChange={onChange}
    style={{ marginBottom: Spacing.M }}
  >
    <LinkedCheckBox.Words>{translateTemplate`I accept the Orchard Club membership `}</LinkedCheckBox.Words>
    <LinkedCheckBox.Link
      fauxLinkTestId="ocl-benefits-terms-link"
      text={translateTemplate`terms & conditions`}
      accessibilityLabel={translateTemplate`Tap to navigate to Orchard Club terms & conditions`}
      accessibilityHint={translateTemplate`Orchard Club terms & conditions link`}
      onPress={() => push(MainStackScreens.RESOURCE, { resourceType: ResourceType.OCL_TERMS_CONDITIONS })}
    />
  </LinkedCheckBox>
)
