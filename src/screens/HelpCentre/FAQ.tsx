import { ScrollView } from 'react-native'
import { HeaderArrow } from '@/components/Header/HeaderArrow'
import { Html } from '@/components/Html/Html'
import { Screen } from '@/components/Screen/Screen'
import type { RouteParams } from '@/navigation/service/routeParams'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'

type FAQProps = { route: { params?: Partial<RouteParams['HelpCentre:FAQ']> } }

const page = { marginHorizontal: SPACING_OUTSIDE, marginBottom: Spacing.M }

/** One question with its answer. */
export const FAQ = ({ route: { params: { title = '', content } = {} } }: FAQProps) => (
  <>
    <HeaderArrow title={title} />
    <Screen analyticsName={`FAQ - ${title}`} screenTestId="faq" edgeToEdge>
      <ScrollView contentContainerStyle={page}>
        <Html htmlTestId="faq-content" html={content} />
      </ScrollView>
    </Screen>
  </>
)
