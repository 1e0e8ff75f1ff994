import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { AnimatedBanner } from './AnimatedBanner'

const properties = {
  title: 'Good food, full of goodness',
  subtitle: 'Everything your body asks for, with all the flavour and all the fun.',
  imageTop: { url: '/media/banner/breakfast-clear-600x400.svg' },
  imageBottom: { url: '/media/banner/delivery-f4a6b7-700x480.svg' },
  background: { light: '#F4A6B7' },
}

const WrappedAnimatedBanner = (props: ComponentProps<typeof AnimatedBanner>) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <AnimatedBanner {...props} />
  </ScreenWidget>
)

group('Composer|AnimatedBanner').add('default', () => <WrappedAnimatedBanner properties={properties} />)
