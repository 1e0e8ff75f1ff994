import { useEffect, useEffectEvent, useState, type ComponentType } from 'react'
import { logError } from '@/utils/log'
import { PressShield } from '../Backdrop/PressShield'
import { useNotifyFailure } from '../InAppNotification/InAppNotificationContext'

/**
 * Like `lazyScreen`, but for an overlay: its script loads when it is first opened. Nothing is shown meanwhile, and if
 * loading fails the overlay is closed again.
 */
export function lazyOverlay<Props extends { isOpen?: boolean; onClose?: () => boolean | void }>(
  load: () => Promise<ComponentType<Props>>,
) {
  let loaded: ComponentType<Props> | undefined
  return function LazyOverlay(props: Props) {
    const [Overlay, setOverlay] = useState(() => loaded)
    const notifyFailure = useNotifyFailure()
    const fail = useEffectEvent((failure: unknown) => {
      logError({ scope: 'Navigation', message: 'The script of a drawer did not load', error: failure })
      props.onClose?.()
      notifyFailure()
    })
    const isWanted = props.isOpen && !Overlay
    useEffect(() => {
      if (!isWanted) return undefined
      // A failure is not shown if the shopper has closed the overlay or left the page meanwhile.
      let isStillWanted = true
      load().then(
        (overlay) => {
          loaded = overlay
          setOverlay(() => overlay)
        },
        (failure: unknown) => isStillWanted && fail(failure),
      )
      return () => void (isStillWanted = false)
    }, [isWanted])
    // The control that opens the overlay often closes it too, so the second of two quick taps must not reach it.
    return Overlay ? <Overlay {...props} /> : <PressShield isOpen={Boolean(props.isOpen)} />
  }
}
