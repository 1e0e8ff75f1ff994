/*
 * Registers three stories of Header on a padded grey screen: two with the same title, and one with
 * a search form beside a map pin.
 */
import { group } from '@catalogue'
import { SearchForm } from '@/components/SearchForm/SearchForm'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { TextWidget } from '../Text/TextWidget'
import { Header, type HeaderProps } from './Header'

const WrappedHeader = (props: HeaderProps) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ paddingVertical: SPACING_OUTSIDE }}
  >
    <Header {...props} />
  </ScreenWidget>
)

/**
 * Empty properties give no icon on either side, so the title has the row to itself.
 */
const titled = () => (
  <WrappedHeader properties={{}}>
    <TextWidget properties={{ size: 'h2', text: 'Me' }} />
  </WrappedHeader>
)

// The pin has no link, action or analytics, so Header gives its button nothing to do.
group('Composer|Header')
  .add('default', titled)
  .add('search', () => (
    <WrappedHeader properties={{ right: { type: 'MapPin' } }}>
      <SearchForm onSubmit={() => {}} a11yHint="" a11yLabel="" />
    </WrappedHeader>
  ))
  .add('navigation', titled)
