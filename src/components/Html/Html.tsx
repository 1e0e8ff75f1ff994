import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { ErrorBoundary } from '../ErrorBoundary/ErrorBoundary'
import { PlainText } from './PlainText'
import { HtmlContent, useContentProgress } from './loadedContent'

export type HtmlProps = {
  /** An HTML fragment, which need not be trusted. */
  html?: string | null
  htmlTestId?: string
  /** Tags that are left out. */
  ignoreTags?: string[]
  /** Overrides the body style. */
  fontStyles?: TextStyle
  wrapperStyle?: StyleProp<ViewStyle>
}

const leftOut = ['br']
const invisible = { opacity: 0 }

/** Renders HTML in the app's text styles. Scripts never run, and links open like any other link in the app. */
export function Html({ html, htmlTestId, ignoreTags = leftOut, fontStyles, wrapperStyle }: HtmlProps) {
  const progress = useContentProgress()
  const content = typeof html === 'string' && html && { html, ignoreTags, fontStyles }
  return (
    // Until the renderer has loaded, the plain text only keeps the place. Shown, it would jump when it is formatted.
    <View testID={htmlTestId} style={[wrapperStyle, progress === 'waiting' && invisible]}>
      {content &&
        (progress === 'loaded' ? (
          // The key gives the next text a try of its own after one that cannot be read.
          <ErrorBoundary key={html} fallback={<PlainText {...content} />}>
            <HtmlContent {...content} />
          </ErrorBoundary>
        ) : (
          <PlainText {...content} />
        ))}
    </View>
  )
}
