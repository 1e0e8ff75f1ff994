/*
 * Registers one catalogue story that shows Container with a margin on one side at a time. Four
 * sizes are drawn from a list, and each goes both to a Container and to the Sample inside it, so
 * the printed number matches the margin on screen.
 */
import { group } from '@catalogue'
import { randomWords } from '@/composer/randomWords'
import { StoryFrame } from '@/composer/StoryFrame'
import { random } from '@/utils/arrays'
import { SpacingWidget } from '../Spacing/SpacingWidget'
import { TextWidget } from '../Text/TextWidget'
import { Container } from './Container'

const margins = [0, 2, 4, 8, 10, 16, 24, 32, 40, 64, 101, 128]
/**
 * Drawn once, when the module loads, so a new render keeps the same sizes. Two sides may draw the
 * same one.
 */
const [top, right, bottom, left] = Array.from({ length: 4 }, () => random(margins))

/** The sample has a background, so that the margin around it is visible. */
const Sample = ({ margin, side }: { margin: number | undefined; side: string }) => (
  <TextWidget
    properties={{ text: `"${margin}" size ${side} margin example: ${randomWords()}` }}
    style={{ backgroundColor: 'lightblue' }}
  />
)

/**
 * Container gives the left and right a default margin, so the horizontal sides that are not on
 * show are set to 0. Top and bottom fall back to 0 by themselves.
 */
const WrappedContainer = () => (
  <StoryFrame>
    <Container properties={{ margin: { top, left: 0, right: 0 } }}>
      <Sample margin={top} side="top" />
    </Container>
    <SpacingWidget />
    <Container properties={{ margin: { right, left: 0 } }}>
      <Sample margin={right} side="right" />
    </Container>
    <SpacingWidget />
    <Container properties={{ margin: { bottom, left: 0, right: 0 } }}>
      <Sample margin={bottom} side="bottom" />
    </Container>
    <Container properties={{ margin: { left, right: 0 } }}>
      <Sample margin={left} side="left" />
    </Container>
  </StoryFrame>
)

group('Composer|Container').add('default', () => <WrappedContainer />)
