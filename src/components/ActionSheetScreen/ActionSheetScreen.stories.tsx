/*
 * Shows the form page with pinned buttons in the catalogue. Both stories share one wrapper, and
 * the playground adds switches for hiding the sheet and for the saving state.
 */
import { boolean, group } from '@catalogue'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Button } from '../Button/Button'
import { Text } from '../Text/Text'
import { ActionSheetScreen } from './ActionSheetScreen'

/**
 * The action id is required because the wrapper builds the button's test id and its label's test
 * id from it.
 */
type Wrapped = { actionId: string; hideSheet?: boolean; isSaving?: boolean }

/**
 * An omitted `hideSheet` stays undefined, which shows the sheet.
 */
const WrappedActionSheetScreen = ({ actionId, hideSheet, isSaving = false }: Wrapped) => (
  <ActionSheetScreen
    analyticsName={null}
    actionSheetScreenTestId="storybook-action-sheet-screen"
    hideSheet={hideSheet}
    isSaving={isSaving}
    actions={<Button touchableTestId={actionId} textTestId={`${actionId}-text`} text="This is an action" />}
  >
    <Text textTestId="storybook-action-text" style={{ paddingHorizontal: SPACING_OUTSIDE }}>
      This is where the screen content goes
    </Text>
  </ActionSheetScreen>
)

// The playground passes true for `hideSheet`, and with that value the page leaves out its action
// button.
group('Components|ActionSheetScreen')
  .add('default', () => <WrappedActionSheetScreen actionId="storybook-action" />)
  .add('playground', () => (
    <WrappedActionSheetScreen
      actionId="storybook-action-sheet-action"
      hideSheet={boolean('hideSheet', true)}
      isSaving={boolean('isSaving', false)}
    />
  ))
