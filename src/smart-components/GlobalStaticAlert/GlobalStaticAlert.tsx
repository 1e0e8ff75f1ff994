import type { StyleProp, ViewStyle } from 'react-native'
import { StaticAlert } from '@/components/StaticAlert/StaticAlert'
import { useGlobalData } from '@/utils/globalData'

type GlobalStaticAlertProps = {
  /** The names by which the content service knows the screen. */
  rules: readonly string[]
  containerStyle?: StyleProp<ViewStyle>
}

/** Shows the content service's alert for this screen, if there is one. */
export function GlobalStaticAlert({ rules, containerStyle }: GlobalStaticAlertProps) {
  const { getActiveGlobalStaticAlert, globalDataLoading } = useGlobalData()
  const alert = getActiveGlobalStaticAlert(rules)
  if (!alert) return null
  return (
    <StaticAlert
      text={alert.text ?? ''}
      type={alert.type ?? undefined}
      loading={globalDataLoading}
      containerStyle={containerStyle}
    />
  )
}
