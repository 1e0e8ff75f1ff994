/*
 * Shows the banner in the catalogue with sample texts and two pictures loaded from the app's own
 * origin.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { origin } from '@/platform/origin'
import { AnimatedBanner } from './AnimatedBanner'

/**
 * The banner needs both pictures. A light background is enough, because in dark mode the banner
 * uses a fixed colour of its own.
 */
const properties = {
  title: 'Good food, full of goodness',
  subtitle: 'Everything your body asks for, with all the flavour and all the fun.',
  imageTop: { url: `${origin()}/media/banner/breakfast-clear-600x400.svg` },
  imageBottom: { url: `${origin()}/media/banner/delivery-f4a6b7-700x480.svg` },
  background: { light: '#F4A6B7' },
}

const WrappedAnimatedBanner = (props: ComponentProps<typeof AnimatedBanner>) => (
  <StoryFrame>
    <AnimatedBanner {...props} />
  </StoryFrame>
)

group('Composer|AnimatedBanner').add('default', () => <WrappedAnimatedBanner properties={properties} />)
