import type { PropsWithChildren, ReactNode } from 'react'
import { Screen, type ScreenProps } from '../Screen/Screen'
import { SheetContainer } from '../SheetContainer/SheetContainer'

type ActionSheetScreenProps = PropsWithChildren<{
  actions?: ReactNode
  hideSheet?: boolean
  actionSheetScreenTestId: string
  analyticsName: ScreenProps['analyticsName']
}>

/** A page with a form, whose buttons are pinned to the bottom. */
export function ActionSheetScreen(props: ActionSheetScreenProps) {
  return (
    <Screen
      screenTestId={props.actionSheetScreenTestId}
      analyticsName={props.analyticsName}
      edgeToEdge={props.hideSheet}
    >
      {props.children}
      {!props.hideSheet && <SheetContainer boxShadow>{props.actions}</SheetContainer>}
    </Screen>
  )
}
