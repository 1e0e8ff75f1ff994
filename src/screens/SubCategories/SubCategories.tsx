/*
 * Shows a heading with the chosen category's name above a menu of the categories passed in the
 * route.
 */
import { Screen } from '@/components/Screen/Screen'
import { CategoryMenu } from '@/composer/widgets/CategoryMenu/CategoryMenu'
import { Container } from '@/composer/widgets/Container/Container'
import { TextWidget } from '@/composer/widgets/Text/TextWidget'
import type { RouteParams } from '@/navigation/service/routeParams'

/**
 * Params may be missing altogether. The name is then empty, which leaves out the heading, and the
 * menu gets undefined categories.
 */
type SubCategoriesProps = { route: { params?: Partial<RouteParams['Browse:SubCategories']> } }

/** The categories within one that was chosen in a menu. */
export const SubCategories = ({ route: { params: { name = '', categories } = {} } }: SubCategoriesProps) => (
  <Screen analyticsName={`Sub category - ${name}`} screenTestId="sub-categories-screen" edgeToEdge>
    {!!name && (
      <Container>
        <TextWidget properties={{ size: 'h1', text: name }} accessibilityRole="header" />
      </Container>
    )}
    <CategoryMenu properties={{ categories }} />
  </Screen>
)
