import { useIsFocused } from '@react-navigation/native'
import { Suspense, use, useEffect, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { ScreenFallback } from '@/components/Screen/Screen'
import { device } from '@/platform/device'
import { inert } from '@/platform/inert'
import { closeKeyboard } from '@/platform/softKeyboard'
import { PageMoments } from './PageMoments'
import { ClearTopContext, SheetContext } from './service/useOpenEdges'
import { usePagePresses } from './service/usePagePresses'

const styles = StyleSheet.create({ screen: { flex: 1 }, sheet: { flex: 1, justifyContent: 'center' } })

type Props = {
  children: ReactNode
  /** A sheet is only as high as its content, and is centred on the page. */
  isSheet?: boolean
}

/** Wraps each screen. A covered screen keeps its state, but keyboards and screen readers cannot reach it. */
export function ScreenFrame({ children, isSheet }: Props) {
  const isFocused = useIsFocused()
  const pointerEvents = usePagePresses()
  useEffect(() => {
    if (!isFocused) closeKeyboard()
  }, [isFocused])
  return (
    <View {...inert(!isFocused)} style={[isSheet ? styles.sheet : styles.screen, { pointerEvents }]}>
      <ErrorBoundary fallback={<ScreenFallback />}>
        <Suspense>{children}</Suspense>
      </ErrorBoundary>
    </View>
  )
}

type Options = { headerShown?: boolean; presentation?: string }

function Surroundings({ options, children }: { options: Options; children: ReactNode }) {
  const isOnSheet = use(SheetContext) || (device.os === 'ios' && options.presentation === 'modal')
  // On an iPhone, a sheet starts below the status bar.
  const isTopClear = use(ClearTopContext) || options.headerShown !== false || isOnSheet
  return (
    <SheetContext value={isOnSheet}>
      <ClearTopContext value={isTopClear}>
        <PageMoments>{children}</PageMoments>
      </ClearTopContext>
    </SheetContext>
  )
}

/** The `screenLayout` of every navigator. */
export const framed = ({ children, options }: Pick<Props, 'children'> & { options: Options }) => (
  <Surroundings options={options}>
    <ScreenFrame>{children}</ScreenFrame>
  </Surroundings>
)
