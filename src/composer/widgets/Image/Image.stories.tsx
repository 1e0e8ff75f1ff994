/*
 * Shows the image widget once for each way of fitting a picture: to the width of its container, to
 * a given height, and to a fixed width and height. None of the stories gives an aspect ratio, so
 * the first two take theirs from the loaded picture.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { origin } from '@/platform/origin'
import { ImageWidget } from './ImageWidget'

/**
 * For example, 'food-drink-900x500' becomes /media/banner/food-drink-900x500.svg on the app's
 * origin.
 */
const picture = (name: string) => `${origin()}/media/banner/${name}.svg`

const WrappedImageWidget = (props: ComponentProps<typeof ImageWidget>) => (
  <StoryFrame>
    <ImageWidget {...props} />
  </StoryFrame>
)

group('Composer|Image')
  .add('landscapeFillWidth', () => (
    <WrappedImageWidget
      properties={{
        image: { url: picture('food-drink-900x500') },
        fit: { fitType: { name: 'Fills width of outer container', value: 'fillWidth' } },
      }}
    />
  ))
  .add('portraitFillHeight', () => (
    <WrappedImageWidget
      properties={{
        image: { url: picture('natural-beauty-500x750') },
        fit: { fitType: { name: 'Fills specified height', value: 'fillHeight' }, height: 500 },
      }}
    />
  ))
  .add('fixedWidthAndHeight', () => (
    <WrappedImageWidget
      properties={{
        image: { url: picture('vitamins-supplements-600x400') },
        fit: { fitType: { name: 'Fixed width & height', value: 'fixed' }, height: 200, width: 200 },
      }}
    />
  ))
