import { group, select, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { TextLink } from './TextLink'

const sizes = ['xs', 'sm', 'md'] as const

const WrappedTextLink = (props: ComponentProps<typeof TextLink>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <TextLink {...props} />
  </ScreenWidget>
)

group('Composer|TextLink')
  .add('default', () => <WrappedTextLink properties={{ text: 'example link' }} />)
  .add('playground', () => (
    <WrappedTextLink
      properties={{ text: text('Text', ''), link: text('Link', ''), size: select('Size', 'md', sizes) }}
    />
  ))
