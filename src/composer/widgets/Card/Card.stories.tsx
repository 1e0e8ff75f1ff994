/*
 * Presents the card on a full screen page with a scroll view and a container around it. One entry
 * shows a plain card, one compares the shadow levels, and one takes its background, shadow and
 * paddings from the catalogue's controls. The page is white unless an entry asks for light grey.
 */
import { group, number, select, text } from '@catalogue'
import { Fragment, type PropsWithChildren } from 'react'
import { Container } from '../Container/Container'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { ScrollView } from '../ScrollView/ScrollView'
import { SpacingWidget } from '../Spacing/SpacingWidget'
import { TextWidget } from '../Text/TextWidget'
import { Title } from '../Title/Title'
import { Card } from './Card'

/**
 * The values, not the keys, are the step names that reach the card, so they have to match the keys
 * of `Spacing`. The assertion `as const` keeps them as literal types, from which the type of the
 * selection below is built.
 */
const steps = { '': '', xs: 'XS', s: 'S', m: 'M', ml: 'ML', L: 'L', XL: 'XL', XXL: 'XXL' } as const
/**
 * An empty choice becomes `undefined`, which the card's types accept and which leaves that side
 * without padding. The controls start at `M`.
 */
const paddingOf = (side: string) =>
  select<(typeof steps)[keyof typeof steps]>(`Padding ${side}`, 'M', steps) || undefined

type WrapperProps = PropsWithChildren<{ backgroundColor?: 'White' | 'ExtraLightGrey' }>

const Wrapper = ({ backgroundColor = 'White', children }: WrapperProps) => (
  <ScreenWidget name="Storybook Screen" properties={{ backgroundColor }}>
    <ScrollView>
      <Container>{children}</Container>
    </ScrollView>
  </ScreenWidget>
)

// The shadows entry draws levels 1 to 5 on white, where the shadow is what sets a card apart, and
// puts a spacer after levels 1 to 4 but not after the last.
group('Composer|Card')
  .add('default', () => (
    <Wrapper backgroundColor="ExtraLightGrey">
      <Card properties={{ shadowLevel: 1 }}>
        <TextWidget properties={{ text: 'some text' }} />
      </Card>
    </Wrapper>
  ))
  .add('shadows', () => (
    <Wrapper>
      {[1, 2, 3, 4, 5].map((shadowLevel) => (
        <Fragment key={shadowLevel}>
          <Title properties={{ text: `Level ${shadowLevel}`, size: 'h3' }} />
          <Card properties={{ shadowLevel, paddings: { top: 'XL', right: 'ML', bottom: 'XL', left: 'ML' } }}>
            <TextWidget properties={{ text: '' }} />
          </Card>
          {shadowLevel < 5 && <SpacingWidget properties={{ size: 'M' }} />}
        </Fragment>
      ))}
    </Wrapper>
  ))
  .add('playground', () => (
    <Wrapper>
      <Card
        properties={{
          background: {
            light: text('Background Colour (Light Mode)', ''),
            dark: text('Background Colour (Dark Mode)', ''),
          },
          shadowLevel: number('Shadow Level', 1),
          paddings: {
            top: paddingOf('Top'),
            right: paddingOf('Right'),
            bottom: paddingOf('Bottom'),
            left: paddingOf('Left'),
          },
        }}
      >
        <TextWidget properties={{ text: 'some text' }} />
      </Card>
    </Wrapper>
  ))
