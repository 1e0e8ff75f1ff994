/*
 * Registers the long and the short logo, the long one in a fixed light or dark display, and a
 * playground with knobs for both choices. The first two name no display, so the widget leaves that
 * choice to the logo component.
 */
import { group, select } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { Logo } from './Logo'

/**
 * `as const` keeps the literals, so that a selected value can fit the widget's union type.
 */
const types = ['full', 'short'] as const
const displays = ['dynamic', 'light', 'dark'] as const

const WrappedLogo = (props: ComponentProps<typeof Logo>) => (
  <StoryFrame>
    <Logo {...props} />
  </StoryFrame>
)

group('Composer|Logo')
  .add('default', () => <WrappedLogo properties={{ type: 'full' }} />)
  .add('short', () => <WrappedLogo properties={{ type: 'short' }} />)
  .add('light', () => <WrappedLogo properties={{ type: 'full', display: 'light' }} />)
  .add('dark', () => <WrappedLogo properties={{ type: 'full', display: 'dark' }} />)
  .add('playground', () => (
    <WrappedLogo
      properties={{ type: select('Type', 'full', types), display: select('Display', 'dynamic', displays) }}
    />
  ))
