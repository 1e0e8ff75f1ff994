/*
 * Shows the search header on a grey screen in the variants a layout can ask for: bare, with an
 * icon on either side, and without the scanner. The playground feeds the knobs' values straight
 * into the properties.
 */
import { group, text } from '@catalogue'
import { backgroundKnob, iconKnobs } from '../Header/iconKnobs'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { HeaderSearch, type HeaderSearchProps } from './HeaderSearch'

const translations = { App: { search_fh: 'Search Fernhall...' } }

/**
 * The props are spread after the default translations, so a story that brings its own translations
 * replaces the default placeholder entirely.
 */
const WrappedHeaderSearch = (props: HeaderSearchProps) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor: 'ExtraLightGrey' }}>
    <HeaderSearch translations={translations} {...props} />
  </ScreenWidget>
)

/**
 * The right icon that two of the stories share.
 */
const stores = { type: 'MapPin', link: 'stores' }

group('Composer|HeaderSearch')
  .add('default', () => <WrappedHeaderSearch properties={{}} translations={{ App: { search_fh: '' } }} />)
  .add('with store locator', () => <WrappedHeaderSearch properties={{ right: stores }} />)
  .add('with back button', () => (
    <WrappedHeaderSearch properties={{ left: { type: 'ChevronLeft', action: 'goBack' } }} />
  ))
  .add('without barcode scanner', () => (
    <WrappedHeaderSearch properties={{ withScanner: false, right: stores }} />
  ))
  .add('playground', () => (
    <WrappedHeaderSearch
      translations={{ App: { search_fh: text('Placholder Text', '') } }}
      properties={{
        backgroundColor: backgroundKnob('green', 'white'),
        right: iconKnobs('Right', 'MapPin'),
      }}
    />
  ))
