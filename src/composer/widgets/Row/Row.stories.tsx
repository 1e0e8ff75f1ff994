import { group } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ScreenWidget } from '../ScreenWidget/ScreenWidget'
import { Row } from './Row'

const WrappedRow = () => (
  <ScreenWidget
    name="Storybook Screen"
    properties={{ backgroundColor: 'ExtraLightGrey' }}
    style={{ padding: SPACING_OUTSIDE }}
  >
    <Row />
  </ScreenWidget>
)

group('Composer|Row')
  .add('default', () => <WrappedRow />)
  .add('playground', () => <WrappedRow />)
