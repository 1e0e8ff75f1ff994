import { group, select, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { GlobalAlert } from './GlobalAlert'

const types = ['info', 'warning', 'success', 'error'] as const

const WrappedGlobalAlert = (props: ComponentProps<typeof GlobalAlert>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <GlobalAlert {...props} />
  </ScreenWidget>
)

group('Composer|GlobalAlert')
  .add('info', () => <WrappedGlobalAlert properties={{ type: 'info', text: 'Info Message' }} />)
  .add('warning', () => <WrappedGlobalAlert properties={{ type: 'warning', text: 'Warning Message' }} />)
  .add('error', () => <WrappedGlobalAlert properties={{ type: 'error', text: 'Error Message' }} />)
  .add('success', () => <WrappedGlobalAlert properties={{ type: 'success', text: 'Success Message' }} />)
  .add('playground', () => (
    <WrappedGlobalAlert
      properties={{ type: select('Type', 'info', types), text: text('Text', 'Default message') }}
    />
  ))
