/*
 * Draws a row of day buttons and reports the pressed day to the parent, which passes the choice
 * back as `chosenId`. Days without a start are dropped first. Both the buttons and the opening
 * position use the filtered list, so the index fits what is on screen.
 */
import { StyleSheet, View } from 'react-native'
import { HorizontalScrollList } from '@/components/HorizontalScrollList/HorizontalScrollList'
import { OptionButton } from '@/components/OptionButton/OptionButton'
import { Text } from '@/components/Text/Text'
import { dateUtils } from '@/regional/dates'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import type { DeliveryDay } from './choice'

type DeliveryDaysProps = {
  /** The earliest first. */
  days: DeliveryDay[]
  /** The `optionId` of the chosen day. */
  chosenId: string
  /**
   * Marks all the buttons, since the error concerns the missing choice and not one particular day.
   */
  hasError: boolean
  /**
   * Gets the whole day, because `DeliveryOptionsForm` needs its start as well as its `optionId`.
   */
  onSelect: (day: DeliveryDay) => void
}

const layout = StyleSheet.create({
  block: { marginTop: Spacing.S },
  title: { marginBottom: Spacing.S },
  list: { paddingLeft: 0 },
})
const sheet = createStyles({
  text: { textAlign: 'center', color: Colours.INTERACTIVE },
  error: { borderColor: Colours.ERROR },
})

/** Lists the days on which an option can deliver. */
export function DeliveryDays({ chosenId, hasError, onSelect, ...props }: DeliveryDaysProps) {
  const styles = useStyles(sheet)
  // Without its start nobody could tell which day it is.
  const days = props.days.filter(({ timeWindow }) => timeWindow?.from)
  // While nothing is chosen `chosenId` is '', so a day with an empty `optionId` would look chosen
  // without the first check.
  const isChosen = ({ optionId }: DeliveryDay) => Boolean(optionId) && optionId === chosenId
  // `opensAt` is -1 if no listed day is chosen. If the first of three days has no start and the
  // third is chosen, the index is 1 and not 2, as only two buttons remain.
  return (
    <View testID="delivery-suboptions-container" style={layout.block}>
      <Text fontStyle={FontStyle.MEDIUM} textTestId="delivery-suboptions-title" style={layout.title}>
        {translateTemplate`Select an option`}
      </Text>
      <HorizontalScrollList spacing={Spacing.S} opensAt={days.findIndex(isChosen)} style={layout.list}>
        {days.map((day) => {
          // The filter has already removed the days without a start. The fallback only serves the
          // type checker.
          const date = dateUtils.getDateFrom(day.timeWindow?.from ?? '')
          return (
            <OptionButton
              key={day.optionId}
              optionButtonTestId="delivery-suboption"
              active={isChosen(day)}
              onPress={() => onSelect(day)}
              style={hasError && styles.error}
            >
              <Text fontStyle={FontStyle.MEDIUM} textTestId="delivery-suboption-day-text" style={styles.text}>
                {dateUtils.getShortDayNameForDate(date)}
              </Text>
              <Text
                fontStyle={FontStyle.MEDIUM}
                textTestId="delivery-suboption-date-text"
                style={styles.text}
              >
                {dateUtils.getShortDateStampForDate(date)}
              </Text>
            </OptionButton>
          )
        })}
      </HorizontalScrollList>
    </View>
  )
}
