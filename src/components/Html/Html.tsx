import type { MixedStyleDeclaration } from '@native-html/render'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useIsDark } from '@/theme/darkMode'
import { ErrorBoundary } from '../ErrorBoundary/ErrorBoundary'
import { PlainText } from './PlainText'
import { HtmlContent, useIsContentLoaded } from './loadedContent'

export type HtmlProps = {
  /** A fragment, from anywhere. */
  html?: string | null
  htmlTestId?: string
  /** Tags that are left out. */
  ignoreTags?: string[]
  /** Laid over the body style. */
  fontStyles?: MixedStyleDeclaration
  wrapperStyle?: StyleProp<ViewStyle>
}

const leftOut = ['br']

/** Draws HTML with the app's own texts. Nothing in it runs, and its links go where all links go. */
export function Html({ html, htmlTestId, ignoreTags = leftOut, fontStyles, wrapperStyle }: HtmlProps) {
  const isDark = useIsDark()
  const isLoaded = useIsContentLoaded()
  const content = typeof html === 'string' && html && { html, ignoreTags, fontStyles }
  return (
    <View testID={htmlTestId} style={wrapperStyle}>
      {content &&
        (isLoaded ? (
          <ErrorBoundary fallback={<PlainText {...content} />}>
            {/* Its library keeps the colours that it began with. */}
            <HtmlContent key={isDark ? 'dark' : 'light'} {...content} />
          </ErrorBoundary>
        ) : (
          <PlainText {...content} />
        ))}
    </View>
  )
}
