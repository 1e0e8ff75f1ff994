import { useEffect, useState, type ComponentType } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ErrorMessage } from '../ErrorMessage/ErrorMessage'
import { OverlayStatus } from '../Overlay/OverlayStatus'
import { logError } from '@/utils/log'
import { useOnFocus } from '@/navigation/service/useOnFocus'

const styles = StyleSheet.create({ page: { flex: 1 } })

/**
 * Makes a screen whose script loads when it is opened: `lazyScreen(async () => (await import('…/Basket')).Basket)`.
 * Call it beside the navigator, never during a render. Once loaded, the screen renders immediately.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  /** The style of the loading placeholder. A sheet passes its own, so as not to cover the page while it loads. */
  style: ViewStyle = styles.page,
  /**
   * Set this if the page continues below. An error then takes the height it needs, and does not overlap what follows.
   */
  isPart = false,
) {
  let loaded: ComponentType<Props> | undefined
  return function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => loaded)
    const [attempt, setAttempt] = useState(0)
    const [hasFailed, setFailed] = useState(false)

    useEffect(() => {
      if (loaded) return setScreen(() => loaded)
      let isLatest = true
      setFailed(false)
      load().then(
        (screen) => {
          loaded = screen
          if (isLatest) setScreen(() => screen)
        },
        (failure: unknown) => {
          logError({
            scope: 'Navigation',
            message: 'The script of a screen did not load',
            error: failure,
          })
          if (isLatest) setFailed(true)
        },
      )
      return () => void (isLatest = false)
    }, [attempt])

    const retry = () => setAttempt(attempt + 1)
    useOnFocus(() => {
      if (hasFailed) retry()
    })

    if (Screen) return <Screen {...props} />
    if (isPart && hasFailed)
      return (
        <View style={style}>
          <ErrorMessage onAction={retry} />
        </View>
      )
    return (
      <View style={style}>
        <OverlayStatus
          loading={!hasFailed}
          hasFailed={hasFailed}
          onRetry={retry}
          errorTestId="lazy-screen-error"
          loaderTestId="lazy-screen-loader"
        />
      </View>
    )
  }
}
