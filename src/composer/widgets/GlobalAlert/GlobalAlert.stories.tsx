/*
 * Registers one story for each of the four alert types, and a playground in which the type and the
 * text can be changed. All of them pass through one wrapper that puts the alert in a story frame.
 */
import { group, select, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { GlobalAlert } from './GlobalAlert'

/**
 * `as const` keeps the four literal types. As a plain string[], the list would no longer match the
 * union that the `type` property accepts.
 */
const types = ['info', 'warning', 'success', 'error'] as const

const WrappedGlobalAlert = (props: ComponentProps<typeof GlobalAlert>) => (
  <StoryFrame>
    <GlobalAlert {...props} />
  </StoryFrame>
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
