/*
 * Shows a `Row` without children in both stories, so the catalogue draws an empty container.
 */
import { group } from '@catalogue'
import { StoryFrame } from '@/composer/StoryFrame'
import { Row } from './Row'

const WrappedRow = () => (
  <StoryFrame>
    <Row />
  </StoryFrame>
)

group('Composer|Row')
  .add('default', () => <WrappedRow />)
  .add('playground', () => <WrappedRow />)
