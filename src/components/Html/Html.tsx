import { lazy, Suspense } from 'react'
import type { MixedStyleDeclaration } from '@native-html/render'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useIsDark } from '@/theme/darkMode'
import { ErrorBoundary } from '../ErrorBoundary/ErrorBoundary'
import { Text } from '../Text/Text'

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

const untilIdle = () =>
  new Promise<void>((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve())
    else setTimeout(resolve)
  })

// Half a megabyte of script in the browser: loaded with the first fragment, once the rest of the page stands.
const HtmlContent = lazy(() => untilIdle().then(() => import('./HtmlContent')))

/** Draws HTML with the app's own texts. Nothing in it runs, and its links go where all links go. */
export function Html({ html, htmlTestId, ignoreTags = leftOut, fontStyles, wrapperStyle }: HtmlProps) {
  const isDark = useIsDark()
  return (
    <View testID={htmlTestId} style={wrapperStyle}>
      {typeof html === 'string' && !!html && (
        <ErrorBoundary>
          <Suspense fallback={<Text style={{ opacity: 0 }}>{html.replace(/<[^>]*>/g, ' ')}</Text>}>
            <HtmlContent
              // Its library keeps the colours that it began with.
              key={isDark ? 'dark' : 'light'}
              html={html}
              ignoreTags={ignoreTags}
              fontStyles={fontStyles}
            />
          </Suspense>
        </ErrorBoundary>
      )}
    </View>
  )
}
