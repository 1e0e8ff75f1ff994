/*
 * Renders the club question as a heading and one radio button per preference. It keeps no state:
 * the parent supplies the selected value, and its `onChange` serves directly as the press handler
 * of each button.
 */
import { FormGroup } from '@/components/Form/FormGroup'
import { RadioButton } from '@/components/Radio/RadioButton'
import { Text } from '@/components/Text/Text'
import { translateTemplate } from '@/regional/translation'
import { FontStyle } from '@/theme/typeScale'
import { RegisterCustomerPayloadLoyaltyPreference as Preference } from '../registrationFields'

/**
 * A function rather than a constant, so that the texts are translated at each render. The order
 * here is the order on screen. Values must be unique, since each is both the React key and the
 * test for the active button: with `OPT_OUT` selected, only "Not today" is active. A new
 * preference needs an entry here before a shopper can choose it.
 */
const options = () => [
  {
    value: Preference.OPT_IN,
    id: 'opt-in',
    title: translateTemplate`Join Orchard Club today`,
    hint: translateTemplate`Tap to join Orchard club with your new account`,
  },
  {
    value: Preference.ALREADY_JOINED,
    id: 'already-joined',
    title: translateTemplate`I joined in store`,
    hint: translateTemplate`Tap to not join Orchard club with your registration because you already joined`,
  },
  {
    value: Preference.OPT_OUT,
    id: 'opt-out',
    title: translateTemplate`Not today`,
    hint: translateTemplate`Tap if you would prefer not to join Orchard club with your registration`,
  },
]

/** Asks whether to join the club, where new accounts are not enrolled automatically. */
export const LoyaltyChoice = (props: { value: Preference; onChange(value: Preference): void }) => (
  <>
    <FormGroup.Item fullWidth>
      <Text fontStyle={FontStyle.LARGE}>{translateTemplate`Orchard club`}</Text>
    </FormGroup.Item>
    {options().map(({ value, id, title, hint }) => (
      <FormGroup.Item key={value} fullWidth>
        <RadioButton
          radioButtonTestId={`registration-form-ocl-option-${id}`}
          accessible
          title={title}
          accessibilityLabel={title}
          accessibilityHint={hint}
          value={value}
          active={value === props.value}
          onPress={props.onChange}
        />
      </FormGroup.Item>
    ))}
  </>
)
