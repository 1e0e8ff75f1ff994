/*
 * Registers the same three product banners twice, first with still images and then with a Lottie
 * animation. The animated list is derived from the still one, so texts, colours and links stay
 * equal and only the image data differs.
 */
import { group } from '@catalogue'
import { Fragment, type ComponentProps } from 'react'
import { ScrollView } from 'react-native'
import { StoryFrame } from '@/composer/StoryFrame'
import { origin } from '@/platform/origin'
import { Colours } from '@/theme/colours'
import { ProductBanner } from './ProductBanner'
import { sampleAnimation } from './sampleAnimation'

/**
 * Taken from the component's own props, so the samples are checked against them. `NonNullable`
 * removes the undefined of an optional prop.
 */
type Properties = NonNullable<ComponentProps<typeof ProductBanner>['properties']>

const cta = { text: 'View product', link: 'shop/food-drink' }
const banners: Properties[] = [
  {
    backgroundColor: Colours.RED_DAMASK,
    title: 'popcorn that does you good',
    subtitle: 'Dusted with tumeric to help boost immunity',
    cta,
    image: { url: `${origin()}/media/category/snacks.svg` },
  },
  {
    color: 'pink',
    backgroundColor: Colours.TAUPE,
    title: 'chocolate that does you good',
    subtitle: 'Contains Ashwagandha, a natural sleep aid',
    cta,
    image: { url: `${origin()}/media/category/chocolate.svg`, position: 'right' },
  },
  {
    backgroundColor: Colours.OLD_GOLD,
    title: 'mustard that does you good',
    subtitle: 'Cuts the mustard without the mustard',
    cta,
    image: { url: `${origin()}/media/category/breakfast.svg` },
  },
]
/**
 * Carries the whole animation inside the URL, so it needs no file on a server. The encoding is
 * necessary because JSON contains quotes and braces, and may contain "#", which would cut the URL
 * short.
 */
const url = `data:application/json,${encodeURIComponent(JSON.stringify(sampleAnimation))}`
/**
 * The order matters: `url` comes after the image's spread and replaces the address of the still
 * image, while the second banner keeps its position "right".
 */
const animated = banners.map((banner) => ({ ...banner, image: { ...banner.image, url, isLottie: true } }))

/**
 * With `isSpread`, an empty block with a padding of 300 precedes each banner except the first, so
 * three banners get two such gaps.
 */
const WrappedProductBanner = ({ list, isSpread }: { list: Properties[]; isSpread?: boolean }) => (
  <StoryFrame>
    <ScrollView>
      {list.map((properties, i) => (
        <Fragment key={i}>
          {isSpread && i > 0 && <ScrollView contentContainerStyle={{ paddingTop: 300 }} />}
          <ProductBanner properties={properties} />
        </Fragment>
      ))}
    </ScrollView>
  </StoryFrame>
)

group('Composer|ProductBanner')
  .add('default', () => <WrappedProductBanner list={banners} />)
  .add('lottie', () => <WrappedProductBanner list={animated} isSpread />)
