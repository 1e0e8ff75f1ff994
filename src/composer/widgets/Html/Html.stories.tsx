import { group, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { HtmlWidget } from './HtmlWidget'

const WrappedHtmlWidget = (props: ComponentProps<typeof HtmlWidget>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <HtmlWidget {...props} />
  </ScreenWidget>
)

group('Composer|Html')
  .add('default', () => <WrappedHtmlWidget properties={{ content: '<p>Hello html widget!</p>' }} />)
  .add('playground', () => (
    <WrappedHtmlWidget properties={{ content: text('HTML', '<p>I can be changed!</p>') }} />
  ))
