/*
 * Shows the campaign banner in its two layouts, each inside a story frame. The entries differ in
 * the picture's shape and in how much they leave to the banner's defaults.
 */
import { group } from '@catalogue'
import type { ComponentProps } from 'react'
import { randomWords } from '@/composer/randomWords'
import { StoryFrame } from '@/composer/StoryFrame'
import { origin } from '@/platform/origin'
import { CampaignBanner } from './CampaignBanner'

/**
 * Without a height or dimensions the banner falls back to 160 and treats the picture as landscape.
 */
const landscape = {
  title: { text: 'food that does you good', numberOfLines: 2, color: 'red' },
  subtitle: { text: 'New and only at Fernhall', color: 'green' },
  image: { url: `${origin()}/media/banner/breakfast-e8c54f-1200x720.svg` },
  button: { text: 'Discover the new range', link: 'shop/food-drink' },
}
/**
 * The aspect of about 0.74 is below 1, which selects the portrait layout; at a height of 400 the
 * whole picture is about 296 wide.
 */
const portrait = {
  backgroundColor: 'lightgreen',
  title: { text: 'portrait image', size: 'h1' as const },
  subtitle: { text: 'image fills height' },
  image: {
    url: `${origin()}/media/banner/herbal-tea-90ee90-740x1000.svg`,
    height: 400,
    dimensions: { aspect: 0.739946380697051 },
  },
  button: { text: randomWords(), link: 'shop/food-drink' },
}

const WrappedCampaignBanner = (props: ComponentProps<typeof CampaignBanner>) => (
  <StoryFrame>
    <CampaignBanner {...props} />
  </StoryFrame>
)

group('Composer|CampaignBanner')
  .add('default', () => <WrappedCampaignBanner properties={landscape} />)
  .add('playground', () => <WrappedCampaignBanner properties={portrait} />)
