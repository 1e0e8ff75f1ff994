import { check, forward, object, pipe, string, transform } from 'valibot'
import { dateUtils } from '@/regional/dates'
import { translateTemplate } from '@/regional/translation'
import { present } from '@/utils/present'
import type { GetDeliveryOptionsQuery } from '@/checkout/deliveryOptions.generated'

export type DeliveryOption = NonNullable<NonNullable<GetDeliveryOptionsQuery['deliveryOptions']>[number]>
export type DeliveryDay = NonNullable<NonNullable<DeliveryOption['subOptions']>[number]>

export const DeliveryOptionsFormFields = {
  OPTION: 'option',
  SUBOPTION: 'subOption',
  INSTRUCTIONS: 'instructions',
} as const
/**
 * The backend needs `subOption` as well as the option. It is the `optionId` of the chosen day, or of the option itself.
 */
export type DeliveryOptionsFormValues = Record<
  (typeof DeliveryOptionsFormFields)[keyof typeof DeliveryOptionsFormFields],
  string
>

const withId = (options: readonly DeliveryOption[], id: string) => options.find((option) => option.id === id)

const startOf = ({ timeWindow }: DeliveryDay) => dateUtils.getDateFrom(timeWindow?.from ?? '').getTime()

/** The days of an option, the earliest first. They come in any order, and perhaps from several time zones. */
export const daysOf = (option: DeliveryOption | undefined): DeliveryDay[] =>
  present(option?.subOptions).sort((a, b) => startOf(a) - startOf(b))

/**
 * Returns the `optionId` of an option's day that begins at `from`, which may have been chosen under another option. An
 * option without days gives its own.
 */
export function getSubOption(options: readonly DeliveryOption[], id: string, from: string): string {
  const option = withId(options, id)
  const days = daysOf(option)
  const chosen = days.find(({ timeWindow }) => timeWindow?.from === from)
  return (days.length ? chosen?.optionId : option?.optionId) ?? ''
}

/** Returns the sub-option for an option that has just been chosen. Some options have days but do not require one. */
export const getFirstSubOption = (options: readonly DeliveryOption[], id: string, from: string): string =>
  getSubOption(options, id, from) || withId(options, id)?.optionId || ''

/** Returns the form's initial values: the checkout's option if it is still offered, or else the backend's default. */
export function firstChoice(
  options: readonly DeliveryOption[],
  currentId: string,
  from: string,
): Pick<DeliveryOptionsFormValues, 'option' | 'subOption'> {
  if (withId(options, currentId))
    return { option: currentId, subOption: getSubOption(options, currentId, from) }
  const option = options.find(({ isSelected }) => isSelected)?.id ?? ''
  return { option, subOption: getFirstSubOption(options, option, from) }
}

/** Returns the chosen day. Most options have none. */
export const chosenDay = (
  options: readonly DeliveryOption[],
  { option, subOption }: DeliveryOptionsFormValues,
): DeliveryDay | undefined => daysOf(withId(options, option)).find(({ optionId }) => optionId === subOption)

/**
 * Returns what is left of a choice after the options were fetched again: an option or a day that is no longer offered
 * does not count. A day is known by its start, `from`, because its `optionId` may stand for the next day by tomorrow.
 */
export function stillOffered<Choice extends Pick<DeliveryOptionsFormValues, 'option' | 'subOption'>>(
  options: readonly DeliveryOption[],
  choice: Choice,
  from: string,
): Choice {
  const option = withId(options, choice.option)
  if (!option) return { ...choice, option: '', subOption: '' }
  const day = daysOf(option).find(({ optionId }) => optionId === choice.subOption)
  const isSame = day ? day.timeWindow?.from === from : option.optionId === choice.subOption
  return isSame ? choice : { ...choice, subOption: getSubOption(options, choice.option, from) }
}

export function choiceRules(options: readonly DeliveryOption[], from: string) {
  const message = translateTemplate`Please choose an option`
  return pipe(
    object({ option: string(), subOption: string(), instructions: string() }),
    transform((choice) => stillOffered(options, choice, from)),
    forward(
      check(({ option }) => Boolean(option), message),
      ['option'],
    ),
    forward(
      check(
        ({ option, subOption }) => Boolean(subOption) || !daysOf(withId(options, option)).length,
        message,
      ),
      ['subOption'],
    ),
  )
}
