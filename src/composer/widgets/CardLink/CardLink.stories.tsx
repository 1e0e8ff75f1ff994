import { group } from '@catalogue'
import type { PropsWithChildren } from 'react'
import { cardPaddingsPresets } from '@/composer/style/presets'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { IconText } from '../IconText/IconText'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { TextWidget } from '../Text/TextWidget'
import { CardLink } from './CardLink'

const WrappedCardLink = ({ children }: PropsWithChildren) => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <CardLink properties={{ shadowLevel: 1, paddings: cardPaddingsPresets }}>{children}</CardLink>
  </ScreenWidget>
)

const withText = () => (
  <WrappedCardLink>
    <TextWidget properties={{ text: 'CardLink' }} />
  </WrappedCardLink>
)
const withIcon = () => (
  <WrappedCardLink>
    <IconText properties={{ text: 'CardLink', icon: { type: 'Cog' } }} />
  </WrappedCardLink>
)

group('Composer|CardLink')
  .add('default', withText)
  .add('text', withText)
  .add('image', withText)
  .add('icon & text', withIcon)
  .add('playground', withIcon)
