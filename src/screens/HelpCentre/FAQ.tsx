/*
 * Shows an answer's HTML as a page, drawn from the route params without a query. The title is both
 * the heading and a part of the analytics name, so questions are told apart there. Without params,
 * the title is empty.
 */
import { HeaderArrow } from '@/components/Header/HeaderArrow'
import { Html } from '@/components/Html/Html'
import { Screen } from '@/components/Screen/Screen'
import { ScrollView } from '@/components/ScrollView/ScrollView'
import type { RouteParams } from '@/navigation/service/routeParams'
import { textPage } from '@/theme/pageColumn'

type FAQProps = { route: { params?: Partial<RouteParams['HelpCentre:FAQ']> } }

/** One question with its answer. */
export const FAQ = ({ route: { params: { title = '', content } = {} } }: FAQProps) => (
  <>
    <HeaderArrow title={title} />
    <Screen analyticsName={`FAQ - ${title}`} screenTestId="faq" edgeToEdge>
      <ScrollView style={textPage} showsScrollIndicator removeClippedSubviews={false}>
        <Html htmlTestId="faq-content" html={content} />
      </ScrollView>
    </Screen>
  </>
)
