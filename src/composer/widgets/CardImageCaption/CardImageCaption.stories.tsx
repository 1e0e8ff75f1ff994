/*
 * Shows the captioned card with growing content, from a lone picture to a picture with title, text
 * and button, and then with pictures and texts of awkward sizes. Most entries share one frame; the
 * last builds its own screen to put two cards next to each other in a horizontal scroller.
 */
import { group } from '@catalogue'
import { View } from 'react-native'
import { StoryFrame } from '@/composer/StoryFrame'
import { ScrollViewHorizontal } from '@/composer/components/Scrollable/ScrollViewHorizontal/ScrollViewHorizontal'
import { origin } from '@/platform/origin'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { CardImageCaption, type CardImageCaptionProperties } from './CardImageCaption'

/**
 * The file names carry the picture's size, but the card gets just the URL and sets the height
 * itself.
 */
const picture = (name: string) => ({ url: `${origin()}/media/banner/${name}.svg` })

/**
 * Takes the card's properties directly as its own props, so an entry can write `title={title}`
 * instead of a nested object.
 */
const WrappedCardImageCaption = (properties: CardImageCaptionProperties) => (
  <StoryFrame>
    {/* This wrapper keeps the card as high as its content. */}
    <View>
      <CardImageCaption properties={properties} />
    </View>
  </StoryFrame>
)

const image = picture('baby-child-400x300')
/**
 * Three times as wide as it is high, so it tests how the card crops a picture that does not fit
 * its area.
 */
const wide = picture('summer-1200x400')
const title = 'Look at this pupper'
const text = "Isn't it cute!"
/**
 * Spread into the entries with the small and the very tall picture, so that the picture is all
 * that differs between them.
 */
const cat = { title: 'Also, look at this cat', text: 'Its adorable' }

group('Composer|CardImageCaption')
  .add('default', () => <WrappedCardImageCaption image={image} />)
  .add('image only', () => <WrappedCardImageCaption image={image} />)
  .add('image and title', () => <WrappedCardImageCaption image={image} title={title} />)
  .add('title only', () => <WrappedCardImageCaption title={title} />)
  .add('image, title and text', () => <WrappedCardImageCaption image={image} title={title} text={text} />)
  .add('image, title, text and button', () => (
    <WrappedCardImageCaption image={image} title={title} text={text} button={{ text: 'Click for more' }} />
  ))
  .add('a smaller image', () => <WrappedCardImageCaption image={picture('gifts-120x90')} {...cat} />)
  .add('a very tall image', () => <WrappedCardImageCaption image={picture('garden-300x500')} {...cat} />)
  .add('a very wide image', () => (
    <WrappedCardImageCaption image={wide} title="The desert..." text="...bloody hot!" />
  ))
  .add('lots of text', () => (
    <WrappedCardImageCaption
      image={wide}
      title="This is a title that wraps onto two lines and is very long"
      text="lots and lots and lots and lots and lots and lots and lots"
    />
  ))
  .add('side by side', () => (
    <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
      <ScrollViewHorizontal>
        <CardImageCaption properties={{ image, title, text }} />
        <CardImageCaption properties={{ image, title, text }} />
      </ScrollViewHorizontal>
    </ScreenWidget>
  ))
