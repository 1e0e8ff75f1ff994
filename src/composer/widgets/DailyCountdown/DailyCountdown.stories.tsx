import { group, number, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { DailyCountdown } from './DailyCountdown'

const after = ' left for next day delivery'
const hours = { min: 1, max: 24, step: 1, slider: true }

const WrappedDailyCountdown = (props: ComponentProps<typeof DailyCountdown>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <DailyCountdown {...props} />
  </ScreenWidget>
)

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
