import { Fragment } from 'react'
import { View } from 'react-native'
import { decoration } from '@/components/icons/createSvg'
import { Countdown } from '@/composer/components/Countdown/Countdown'
import { Touchable } from '@/composer/components/Touchable/Touchable'
import { pressOf, type PressProperties } from '@/composer/pressOf'
import { getCountdownLabels } from '@/regional/countdown'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { Spacing } from '@/theme/sizes'
import { TextWidget } from '../Text/TextWidget'

type PromotionTitlesProps = Pick<PressProperties, 'link' | 'analytics'> & {
  titles: string[]
  /** The end of the promotion, as an ISO string. */
  end?: string
  subtitle?: string
}

const sheet = createStyles({
  block: { alignItems: 'center', paddingVertical: Spacing.M },
  text: { color: Colours.POMEGRANATE },
  countdown: { color: { light: Colours.POMEGRANATE, dark: Colours.WHITE } },
})

const beforeTime = () => `${translateTemplate`Ends in`} `

/** Shows the promotion's titles and countdown. A press opens the link, if there is one. */
export function PromotionTitles({ titles, end, subtitle, link, analytics }: PromotionTitlesProps) {
  // The React Compiler would cache the remaining time in the accessibility label.
  'use no memo'
  const styles = useStyles(sheet)
  const line = (text: string, size: 'h5' | 'sm') => (
    <TextWidget numberOfLines={1} properties={{ text, size, align: 'center' }} style={styles.text} />
  )
  const timeLeft = end && getCountdownLabels(end).accessibleLabel
  const label = [...titles, timeLeft, subtitle].filter(Boolean).join(' ')
  const content = (
    <>
      {titles.map((title, i) => (
        <Fragment key={i}>{line(title, 'h5')}</Fragment>
      ))}
      {!!end && (
        // Screen readers skip the timer and read the label instead, which does not change while it is being read.
        <View {...decoration} testID="global-promo-countdown-timer">
          <Countdown endDateTime={end} beforeText={beforeTime()} textStyle={styles.countdown} />
        </View>
      )}
      {!!subtitle && line(subtitle, 'sm')}
    </>
  )
  const press = pressOf({
    link,
    analytics,
    accessibility: { label, hint: translateTemplate`Press to use in store`, testID: 'global-promo-banner' },
  })
  if (!press.link)
    return (
      <View accessible role="group" aria-label={label} testID={press.testID} style={styles.block}>
        {content}
      </View>
    )
  return (
    <Touchable {...press} style={styles.block}>
      {content}
    </Touchable>
  )
}
