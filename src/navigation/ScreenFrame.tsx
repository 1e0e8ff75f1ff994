import { useIsFocused } from '@react-navigation/native'
import { Suspense, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { ScreenFallback } from '@/components/Screen/Screen'
import { inert } from '@/platform/inert'

const styles = StyleSheet.create({ screen: { flex: 1 }, sheet: { flex: 1, justifyContent: 'center' } })

type Props = {
  children: ReactNode
  /** Only as high as its content, in the middle of the page. */
  isSheet?: boolean
}

/** Around each screen: what is covered stays as it is, but no key or screen reader gets there. */
export const ScreenFrame = ({ children, isSheet }: Props) => (
  <View {...inert(!useIsFocused())} style={isSheet ? styles.sheet : styles.screen}>
    <ErrorBoundary fallback={<ScreenFallback />}>
      <Suspense>{children}</Suspense>
    </ErrorBoundary>
  </View>
)

/** The `screenLayout` of every navigator. */
export const framed = ({ children }: Pick<Props, 'children'>) => <ScreenFrame>{children}</ScreenFrame>
