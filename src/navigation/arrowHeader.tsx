import { HeaderArrow } from '@/components/Header/HeaderArrow'
import type { FontStyle } from '@/theme/typeScale'

/** Options of a route under a bar with a way back. The title is asked for with each drawing, in the language of then. */
export const arrowHeader = (id: string, title: (params: object) => string, fontStyle?: FontStyle) => ({
  headerShown: true,
  header: ({ route }: { route: { params?: object } }) => (
    <HeaderArrow headerArrowTestId={id} title={title(route.params ?? {})} fontStyle={fontStyle} />
  ),
})
