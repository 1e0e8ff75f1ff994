import type { PropsWithChildren, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { formColumn } from '@/theme/pageColumn'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { Screen, type ScreenProps } from '../Screen/Screen'
import { SheetContainer } from '../SheetContainer/SheetContainer'

type ActionSheetScreenProps = PropsWithChildren<{
  actions?: ReactNode
  hideSheet?: boolean
  actionSheetScreenTestId: string
  analyticsName: ScreenProps['analyticsName']
}>

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 0 },
  actions: { ...formColumn, paddingHorizontal: SPACING_OUTSIDE },
})

/** A page with a form, whose buttons are pinned to the bottom. */
export function ActionSheetScreen(props: ActionSheetScreenProps) {
  return (
    <Screen
      screenTestId={props.actionSheetScreenTestId}
      analyticsName={props.analyticsName}
      edgeToEdge={props.hideSheet}
    >
      {props.children}
      {!props.hideSheet && (
        <SheetContainer boxShadow style={styles.sheet}>
          <View style={styles.actions}>{props.actions}</View>
        </SheetContainer>
      )}
    </Screen>
  )
}
