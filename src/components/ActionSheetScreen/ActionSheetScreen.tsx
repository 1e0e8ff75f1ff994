import type { PropsWithChildren, ReactNode } from 'react'
import { SaveLock } from '../Form/SaveLock'
import { Screen, type ScreenProps } from '../Screen/Screen'
import { SheetContainer } from '../SheetContainer/SheetContainer'

type ActionSheetScreenProps = PropsWithChildren<{
  actions?: ReactNode
  hideSheet?: boolean
  /** While one of the buttons saves the form, its fields take no input. */
  isSaving: boolean
  actionSheetScreenTestId: string
  analyticsName: ScreenProps['analyticsName']
}>

const fill = { flex: 1 }

/** A page with a form, whose buttons are pinned to the bottom. */
export function ActionSheetScreen(props: ActionSheetScreenProps) {
  return (
    <Screen
      screenTestId={props.actionSheetScreenTestId}
      analyticsName={props.analyticsName}
      edgeToEdge={props.hideSheet}
    >
      <SaveLock isSaving={props.isSaving} style={fill}>
        {props.children}
      </SaveLock>
      {!props.hideSheet && <SheetContainer boxShadow>{props.actions}</SheetContainer>}
    </Screen>
  )
}
