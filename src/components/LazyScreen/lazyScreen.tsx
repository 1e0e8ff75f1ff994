import { useEffect, useState, type ComponentType } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ErrorMessage } from '../ErrorMessage/ErrorMessage'
import { OverlayStatus } from '../Overlay/OverlayStatus'
import { logError } from '@/utils/log'
import { useOnFocus } from '@/navigation/service/useOnFocus'

const styles = StyleSheet.create({ page: { flex: 1 } })

/**
 * A screen whose script loads when it is opened: `lazyScreen(async () => (await import('…/Basket')).Basket)`. Call it
 * beside the navigator, never while drawing. What has loaded once is drawn at once.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  /** Of the place that shows the wait: a sheet must not cover the page meanwhile. */
  style: ViewStyle = styles.page,
  /** Of a page that goes on below it. There a failure takes the room it needs, or it would lie over what follows. */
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
