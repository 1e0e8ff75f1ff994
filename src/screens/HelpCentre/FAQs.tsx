/*
 * Lists the questions that the route params bring along, and pushes the detail screen with the
 * pressed question as its title and the answer as its content. Missing params give an empty title
 * and an empty list.
 */
import { FAQsList } from '@/components/FAQ/FAQsList'
import { HeaderArrow } from '@/components/Header/HeaderArrow'
import { Screen } from '@/components/Screen/Screen'
import { push } from '@/navigation/service/navigationService'
import type { RouteParams } from '@/navigation/service/routeParams'
import { HelpCentreScreens } from '@/navigation/service/routes'

type FAQsProps = { route: { params?: Partial<RouteParams['HelpCentre:FAQs']> } }

/** Lists the frequently asked questions of one category. */
export const FAQs = ({ route: { params: { title = '', faqs = [] } = {} } }: FAQsProps) => (
  <>
    <HeaderArrow title={title} />
    <Screen analyticsName={`FAQs - ${title}`} screenTestId="faqs" edgeToEdge>
      <FAQsList
        faqs={faqs}
        onPressFAQ={(question, content) => push(HelpCentreScreens.FAQ_DETAIL, { title: question, content })}
      />
    </Screen>
  </>
)
