import { HeaderArrow } from '@/components/Header/HeaderArrow'
import type { FontStyle } from '@/theme/typeScale'

/**
 * Builds the options of a route whose header has a back arrow. `title` is called on every render, so that it follows
 * the language.
 */
export const arrowHeader = (id: string, title: (params: object) => string, fontStyle?: FontStyle) => ({
  headerShown: true,
  header: ({ route }: { route: { params?: object } }) => (
    <HeaderArrow headerArrowTestId={id} title={title(route.params ?? {})} fontStyle={fontStyle} />
  ),
})
