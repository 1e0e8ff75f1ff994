/*
 * Shows the carousel with two banner pictures, once with fixed settings and once with knobs for
 * them.
 */
import { boolean, group, number } from '@catalogue'
import { origin } from '@/platform/origin'
import { Image } from '../Image/Image'
import { Screen } from '../Screen/Screen'
import { Carousel, type CarouselProps } from './Carousel'

/**
 * The props come after the defaults, so each story can override them. With one of the two slides
 * shown at once there are two pages, enough for scrolling and dots.
 */
const WrappedCarousel = (props: CarouselProps) => (
  <Screen analyticsName={null} screenTestId="storybook-test-id">
    <Carousel numberOfSlidesShown={1} startingIndex={0} enablePinchZoom={false} {...props}>
      {['skin-care', 'vitamins-supplements'].map((theme) => (
        <Image
          key={theme}
          imageTestID="storybook-test-id"
          accessibilityIgnoresInvertColors
          source={{ uri: `${origin()}/media/banner/${theme}-256x256.svg` }}
        />
      ))}
    </Carousel>
  </Screen>
)

// Carousel reads startingIndex only on its first render, so a mounted one ignores a later change
// of that knob.
group('Components|Carousel')
  .add('default', () => <WrappedCarousel />)
  .add('playground', () => (
    <WrappedCarousel
      numberOfSlidesShown={number('numberOfSlidesShown', 1)}
      startingIndex={number('startingIndex', 0)}
      enablePinchZoom={boolean('enablePinchZoom', false)}
    />
  ))
