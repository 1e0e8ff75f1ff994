import { MainStackScreens } from './service/routes'

/** All other routes of the root stack are windows, such as sheets. */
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

/** Keys of pages that were opened from a window. None can change into the other kind while it is open. */
const raised = new Set<string>()

/**
 * iPhones show windows above all pages, whatever their order. So what is opened from a window has to be one itself, or
 * nobody would see it.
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
