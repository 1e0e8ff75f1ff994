import {
  DefaultTheme,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import { useEffect, useEffectEvent, useState, type PropsWithChildren } from 'react'
import { useTopic } from '@/events/useTopic'
import { browserHistory } from '@/platform/browserHistory'
import type { RoutingInstrumentation } from '@/platform/crashReports/types'
import { Colours } from '@/theme/colours'
import { useColour } from '@/theme/darkMode'
import { getSitePrefix } from '@/utils/buildConfiguration'
import { getStateFromPath, isAction, isKnown } from './links/getStateFromPath'
import { followIncoming, getLaunchPath, pathOf } from './links/incomingPaths'
import { inApp } from './service/appLinks'
import { getRootState, goBack, navigationRef } from './service/navigationService'
import { openLink, setSiteRules } from './service/openLink'
import { stepsBack } from './stepsBack'

type Start = { state?: PartialState<NavigationState> }

type Props = PropsWithChildren<{
  /** Traces changes of the screen for crash reports. */
  routingInstrumentation?: RoutingInstrumentation
  /** Origin of the retailer's web shop, whose links open in the app. */
  sitePrefix: string
}>

const countSteps = () => stepsBack(getRootState())

const presentationOnTop = () =>
  (navigationRef.getCurrentOptions() as { presentation?: string } | undefined)?.presentation ?? 'card'

/** Lets layouts go back by emitting the "goBack" topic. */
export const useComposerNavigationService = (): void => useTopic('goBack', () => goBack())

/**
 * Returns the initial navigation state, which comes from the launch link if there is one. It is undefined until that is
 * known.
 */
function useStart(sitePrefix: string): Start | undefined {
  const [start, setStart] = useState<Start>()
  const getRegionSite = useEffectEvent(() => sitePrefix)
  const findOut = useEffectEvent(async () => {
    const path = await getLaunchPath(() => getRegionSite())
    if (path !== undefined && isAction(path)) {
      // The link is followed once the screens are mounted.
      void openLink(inApp(path))
      setStart({})
    } else setStart({ state: path === undefined ? undefined : getStateFromPath(path) })
  })
  useEffect(() => void findOut(), [])
  return start
}

/**
 * Holds the navigation state. The library's own linking stays off: in the browser it ignores our rules, and it parses a
 * link twice, which would repeat the link's action.
 */
export function NavigationProvider({ children, routingInstrumentation, sitePrefix }: Props) {
  const background = useColour(Colours.BACKGROUND)
  const start = useStart(sitePrefix)
  const getRegionSite = useEffectEvent(() => sitePrefix)
  useEffect(() => {
    setSiteRules((address) => {
      // In every region the magazine is hosted on the default site, and it links to pages there.
      const path = pathOf(address, getRegionSite()) ?? pathOf(address, getSitePrefix())
      return path !== undefined && isKnown(path) ? inApp(path) : undefined
    })
    return followIncoming(() => getRegionSite())
  }, [])
  useComposerNavigationService()

  const ready = () => {
    routingInstrumentation?.registerNavigationContainer(navigationRef)
    browserHistory.follow({
      count: countSteps,
      back() {
        const before = countSteps()
        goBack()
        return countSteps() < before
      },
      isWindow: () => /modal/i.test(presentationOnTop()),
      listen: (listener) => navigationRef.addListener('state', listener),
    })
  }

  if (!start) return null
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={start.state}
      // Lets a screen above the tabs navigate to a tab by its name.
      navigationInChildEnabled
      documentTitle={{ enabled: false }}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }}
      onReady={ready}
    >
      {children}
    </NavigationContainer>
  )
}
