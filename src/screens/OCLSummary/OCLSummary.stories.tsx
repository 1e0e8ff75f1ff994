/*
 * Shows the summary in the catalogue with a loyalty context that is not loading and a slider for 0
 * to 300 points.
 */
import { group, number } from '@catalogue'
import { defaultContext, OCLContext } from '@/loyalty/loyaltyState'
import { OCLSummary } from './OCLSummary'

group('Components|Account/OCLSummary')
  .addDecorator((story) => (
    <OCLContext
      value={{
        ...defaultContext,
        loadingOcl: false,
        oclPoints: number('points', 0, { min: 0, max: 300, slider: true }),
      }}
    >
      {story()}
    </OCLContext>
  ))
  .add('default', () => <OCLSummary />)
