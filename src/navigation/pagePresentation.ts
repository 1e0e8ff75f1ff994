import { MainStackScreens } from './service/routes'

/** These routes are pushed as pages. All other routes of the root stack are modals, such as sheets. */
const pages = new Set<string>([
  MainStackScreens.CHECKOUT,
  MainStackScreens.HELP_CENTER,
  MainStackScreens.MAIN_TABS,
  MainStackScreens.ONBOARDING,
  MainStackScreens.PROMOTIONAL_CODES,
  MainStackScreens.PROMOTION_LANDING,
  MainStackScreens.REGION,
  MainStackScreens.SECRET_DEV_MENU,
  MainStackScreens.SPIN_THE_WHEEL,
  MainStackScreens.STORYBOOK,
  MainStackScreens.UPDATE_ENCOURAGER,
  MainStackScreens.VERIFY_EMAIL_AFTER_REGISTRATION,
  MainStackScreens.WEBVIEW_FEEDBACK,
])

type Route = { key: string; name: string }
type Page = { route: Route; navigation: { getState(): { routes: readonly Route[] } } }

/** The keys of pages that were opened from a modal. A screen cannot change its presentation while it is open. */
const raised = new Set<string>()

/**
 * iOS shows modals above all pushed pages, whatever their order. So a page that is opened from a modal has to be a
 * modal too, or it would be hidden.
 */
export function pagePresentation({ route, navigation }: Page): 'card' | 'fullScreenModal' {
  const { routes } = navigation.getState()
  const beneath = routes.slice(
    0,
    routes.findIndex(({ key }) => key === route.key),
  )
  if (beneath.some(({ name }) => !pages.has(name))) raised.add(route.key)
  return raised.has(route.key) ? 'fullScreenModal' : 'card'
}
