/*
 * Registers a story with fixed hours and one with sliders for the end hour and the length.
 */
import { group, number, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { DailyCountdown } from './DailyCountdown'

const after = ' left for next day delivery'
/**
 * The minimum of 1 keeps the end hour off 0, for which the widget renders nothing.
 */
const hours = { min: 1, max: 24, step: 1, slider: true }

const WrappedDailyCountdown = (props: ComponentProps<typeof DailyCountdown>) => (
  <StoryFrame>
    <DailyCountdown {...props} />
  </StoryFrame>
)

// With a length of 11, the default story shows an empty frame while 12 hours are left, and the
// countdown once 11 or fewer are.
group('Composer|DailyCountdown')
  .add('default', () => (
    <WrappedDailyCountdown properties={{ endHour: 18, countdownLength: 11, label: { after } }} />
  ))
  .add('playground', () => (
    <WrappedDailyCountdown
      properties={{
        endHour: number('End Hour', 18, hours),
        countdownLength: number('Countdown Length', 18, hours),
        label: { after: text('Label', after) },
      }}
    />
  ))
