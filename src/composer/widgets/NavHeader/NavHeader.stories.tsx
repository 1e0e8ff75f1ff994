/*
 * Registers the page header with a text alone, and with knobs for its text, background and the
 * icons on both sides.
 */
import { group, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { backgroundKnob, iconKnobs } from '../Header/iconKnobs'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { NavHeader } from './NavHeader'

/**
 * The padding is vertical only, so that it does not push the header in from the sides of the
 * screen.
 */
const WrappedNavHeader = (props: ComponentProps<typeof NavHeader>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ paddingVertical: SPACING_OUTSIDE }}
  >
    <NavHeader {...props} />
  </ScreenWidget>
)

// The background knob feeds `backgroundColor2`, which the widget hands to the general header as
// `backgroundColor`.
group('Composer|NavHeader')
  .add('default', () => <WrappedNavHeader properties={{ text: 'A header' }} />)
  .add('playground', () => (
    <WrappedNavHeader
      properties={{
        text: text('Title', 'A title'),
        backgroundColor2: backgroundKnob('green', 'white', 'black'),
        left: iconKnobs('Left', 'ChevronLeft'),
        right: iconKnobs('Right', 'Cog'),
      }}
    />
  ))
