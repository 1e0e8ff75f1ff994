/*
 * Passes a layout's HTML content and test id to the shared HTML component and adds a margin below
 * it.
 */
import { Html } from '@/components/Html/Html'
import type { Accessibility } from '@/composer/pressOf'
import { Spacing } from '@/theme/sizes'

type HtmlWidgetProps = { properties?: { content?: string; accessibility?: Accessibility } }

/**
 * Created once, so every render passes the same style object.
 */
const wrapper = { marginBottom: Spacing.M }

export const HtmlWidget = ({ properties }: HtmlWidgetProps) => (
  <Html html={properties?.content} htmlTestId={properties?.accessibility?.testID} wrapperStyle={wrapper} />
)
