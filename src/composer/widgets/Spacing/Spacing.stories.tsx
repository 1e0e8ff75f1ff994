import { group } from '@catalogue'
import { Fragment } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { cardPaddingsPresets } from '@/composer/style/presets'
import { Card } from '../Card/Card'
import { EmptyWidget } from '../EmptyWidget/EmptyWidget'
import { Title } from '../Title/Title'
import { SpacingWidget } from './SpacingWidget'

const sizes = ['XS', 'S', 'M', 'L'] as const

group('Composer|Spacing').add('default', () => (
  <StoryFrame>
    {sizes.map((size) => (
      <Fragment key={size}>
        <Card properties={{ paddings: cardPaddingsPresets }}>
          <Title properties={{ text: size, size: 'h4' }} />
        </Card>
        <SpacingWidget properties={{ size, type: 'Vertical' }} />
      </Fragment>
    ))}
    <Card properties={{ paddings: cardPaddingsPresets }}>
      <EmptyWidget />
    </Card>
  </StoryFrame>
))
