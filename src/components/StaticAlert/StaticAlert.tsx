/*
 * Draws an alert as a coloured icon strip beside a bordered text box, with an optional pointer
 * above and an optional icon at the end. The type is looked up in a map that gives both the icon
 * and the strip's colour. A type without an entry is logged and draws nothing. While loading, a
 * ghost loader is given the whole content, but the outer container with its test id and style
 * stays in place.
 */
import { useEffect, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { logSink } from '@/utils/logSink'
import { GhostLoaderBasicRectangle } from '../GhostLoader/GhostLoaderBasicRectangle'
import { AlertErrorIcon } from '../icons/AlertErrorIcon'
import { AlertInfoIcon } from '../icons/AlertInfoIcon'
import { AlertSuccessIcon } from '../icons/AlertSuccessIcon'
import { WarningTriangleIcon } from '../icons/WarningTriangleIcon'
import { OverlayGhostLoader } from '../OverlayGhostLoader/OverlayGhostLoader'
import { Text } from '../Text/Text'

/**
 * These values are the keys of the map below. A new type needs an entry there too, or its alerts
 * are logged and not drawn.
 */
export const StaticAlertType = { INFO: 'info', ERROR: 'error', ALERT: 'alert', SUCCESS: 'success' } as const

export type StaticAlertProps = {
  text?: string
  /** A `StaticAlertType`. For any other value from the content service nothing is shown. */
  type?: string
  loading?: boolean
  /** Replaces the type's icon. */
  iconStart?: ReactNode
  /**
   * Gets a column of its own after the text box, without the type's colour. The column is left out
   * when there is no icon.
   */
  iconEnd?: ReactNode
  /** Shown above the alert, for example an arrow to what the alert is about. */
  pointer?: ReactNode
  accessibilityLabel?: string
  accessibilityHint?: string
  staticAlertTestId?: string
  containerStyle?: StyleProp<ViewStyle>
  wrapperStyle?: StyleProp<ViewStyle>
  /** The style of the box that holds the text. */
  boxStyle?: StyleProp<ViewStyle>
}

// This is a Map because a plain object would also match keys such as "constructor".
const configs = new Map<string, { icon: typeof AlertInfoIcon; color: string }>([
  [StaticAlertType.INFO, { icon: AlertInfoIcon, color: Colours.INFO_ALERT }],
  [StaticAlertType.ERROR, { icon: AlertErrorIcon, color: Colours.ERROR_ALERT }],
  [StaticAlertType.ALERT, { icon: WarningTriangleIcon, color: Colours.WARNING_ALERT }],
  [StaticAlertType.SUCCESS, { icon: AlertSuccessIcon, color: Colours.SUCCESS_ALERT }],
])

/**
 * Gives undefined for an unknown type, and the component relies on that to detect it.
 */
const getStaticAlertConfig = (type: string) => configs.get(type)

/**
 * The box has no left border because the coloured strip adjoins it there. The container clips its
 * content, which rounds the strip's outer corners as well.
 */
const sheet = createStyles({
  container: { borderRadius: BorderRadius.MEDIUM, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  icon: { justifyContent: 'center', paddingHorizontal: Spacing.S },
  box: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.M,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderColor: Colours.LIGHT_GREY,
    borderTopRightRadius: BorderRadius.MEDIUM,
    borderBottomRightRadius: BorderRadius.MEDIUM,
    backgroundColor: { light: Colours.WHITE, dark: Colours.BACKGROUND_DARK_ALTERNATIVE },
  },
})

/** A message in the flow of a screen. */
export function StaticAlert(props: StaticAlertProps) {
  // The default applies only when the type is left out. An unknown string is not turned into an
  // information alert.
  const { type = StaticAlertType.INFO, loading = false, staticAlertTestId: id } = props
  const styles = useStyles(sheet)
  const config = getStaticAlertConfig(type)
  const isUnmapped = !config

  // Logging in an effect reports an unknown type when it first appears or changes, not on each
  // render.
  useEffect(() => {
    if (isUnmapped) logSink.error(`Unmapped static alert ${type}`)
  }, [isUnmapped, type])

  // This return has to stay below the hooks, because React needs them to run in the same order on
  // every render.
  if (!config) return null
  const { icon: Icon, color } = config
  // A null or missing iconStart falls back to the type's icon, whereas false is kept and leaves
  // the coloured strip empty.
  return (
    <View testID={id} style={[styles.container, props.containerStyle]}>
      <OverlayGhostLoader loading={loading} GhostLoaderComponent={<GhostLoaderBasicRectangle height={75} />}>
        {props.pointer}
        <View style={[styles.row, props.wrapperStyle]}>
          <View testID={id && `${id}-icon-start`} style={[styles.icon, { backgroundColor: color }]}>
            {props.iconStart ?? <Icon color={Colours.WHITE} />}
          </View>
          <View style={[styles.box, props.boxStyle]}>
            <Text
              fontStyle={FontStyle.SMALL}
              textTestId={id && `${id}-text`}
              accessibilityLabel={props.accessibilityLabel}
              accessibilityHint={props.accessibilityHint}
            >
              {props.text}
            </Text>
          </View>
          {props.iconEnd && (
            <View testID={id && `${id}-icon-end`} style={styles.icon}>
              {props.iconEnd}
            </View>
          )}
        </View>
      </OverlayGhostLoader>
    </View>
  )
}
