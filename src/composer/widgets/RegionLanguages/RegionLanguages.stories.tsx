/*
 * Shows the region choice in the catalogue, with two countries of one language each. The default
 * story changes the region straight from the button, while the playground asks for confirmation in
 * a modal first.
 */
import { group, text } from '@catalogue'
import type { ComponentProps } from 'react'
import { origin } from '@/platform/origin'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { RegionLanguages } from './RegionLanguages'

export const mockResolvedParams = {
  locations_2_0_0: {
    data: [
      {
        siteId: 10,
        countryCode: 'GB',
        countryName: 'United Kingdom',
        defaultLanguage: 'en',
        supportedLanguages: [{ languageCode: 'en', languageName: 'English' }],
      },
      {
        siteId: 40,
        countryCode: 'NL',
        countryName: 'Netherlands',
        defaultLanguage: 'nl',
        supportedLanguages: [{ languageCode: 'nl', languageName: 'Dutch' }],
      },
    ],
  },
}

/**
 * The type holds the country code, which is how a flag is matched to its region: GB gets
 * /media/flag/GB.svg.
 */
const icons = ['GB', 'NL'].map((type) => ({ image: { type, url: `${origin()}/media/flag/${type}.svg` } }))
/**
 * The modalId has to equal the id in the playground button's action, because the button opens the
 * modal through that id.
 */
const modal = {
  modalId: 'warning-model',
  modalTitle: 'Title',
  modalCTAText: 'Update Region',
  modalContent: 'Modal Content',
  textLink: 'Keep current region',
}

/**
 * The story's properties are spread after the icons, so a story can replace them.
 */
const WrappedRegionLanguages = ({
  properties,
}: Pick<ComponentProps<typeof RegionLanguages>, 'properties'>) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
    <RegionLanguages properties={{ icons, ...properties }} resolveParamValues={mockResolvedParams} />
  </ScreenWidget>
)

// The playground's button starts disabled and shows its disabledText, because its action opens a
// modal and the current region is still selected. The default button has a link and no such
// action, so it can be pressed at once.
group('Composer|RegionLanguages')
  .add('default', () => (
    <WrappedRegionLanguages
      properties={{
        button: { text: 'Continue', type: 'secondary', link: 'onboarding' },
        title: { text: 'Select your region', size: 'h2' },
      }}
    />
  ))
  .add('playground', () => (
    <WrappedRegionLanguages
      properties={{
        button: {
          text: text('Button Text', 'Update region'),
          action: { type: 'toggleModal', params: { id: 'warning-model' } },
          disabledText: text('Disabled Button Text', 'Select another region'),
        },
        title: { text: text('Title Text', 'Suggested your region'), size: 'h2' },
        modal,
      }}
    />
  ))
