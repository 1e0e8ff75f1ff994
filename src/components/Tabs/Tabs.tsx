import { Children, isValidElement, useRef, useState, type ReactElement, type ReactNode } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { inert } from '@/platform/inert'
import { PagingScroller } from '@/platform/pagingScroller'
import type { PagingScrollerHandle } from '@/platform/pagingScroller/types'
import { useStayOnPage } from '@/platform/pagingScroller/useStayOnPage'
import { usePageWidth } from '@/platform/size'
import { tab as tabKeys, tabRow } from '@/platform/tabKeys'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { BorderRadius, Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Text } from '../Text/Text'
import { Touchable } from '../Touchable/Touchable'

type TabProps = {
  /** The tab's label. */
  value: string
  tabItemTestId: string
  /** The tab's page. */
  children?: ReactNode
}

type TabsProps = {
  tabsTestId?: string
  onChangeTab?(index: number): void
  /** Limits the width of the tabs, for use in a column. By default they are as wide as the page. */
  maxWidth?: number
  /** `Tabs.Item` elements. */
  children?: ReactNode
}

const FRAME = 3

const sheet = createStyles({
  tabs: { flex: 1 },
  bar: {
    flexDirection: 'row',
    marginHorizontal: SPACING_OUTSIDE,
    borderWidth: FRAME,
    borderColor: Colours.BACKGROUND_ALTERNATIVE,
    borderRadius: BorderRadius.MEDIUM,
    backgroundColor: Colours.BACKGROUND_ALTERNATIVE,
    overflow: 'hidden',
  },
  // The indicator's width is a share of the bar including its frame.
  indicator: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -FRAME,
    borderRadius: 9,
    backgroundColor: Colours.BACKGROUND,
  },
  tab: { flex: 1, justifyContent: 'center', paddingVertical: Spacing.M },
  label: { textAlign: 'center' },
})

function Tab({ value, tabItemTestId }: TabProps) {
  const styles = useStyles(sheet)
  return (
    <Text fontStyle={FontStyle.SMALL} textTestId={`${tabItemTestId}-value`} style={styles.label}>
      {value}
    </Text>
  )
}

const isTab = (child: ReactNode): child is ReactElement<TabProps> => isValidElement(child)

/** A page for each tab, changed by a press on its label or by a swipe. */
export function Tabs({ tabsTestId, onChangeTab, maxWidth = Infinity, children }: TabsProps) {
  const styles = useStyles(sheet)
  const tabs = Children.toArray(children).filter(isTab)
  const [active, setActive] = useState(0)
  const pager = useRef<PagingScrollerHandle>(null)
  /** The page that the pager is scrolling to after a press. */
  const goal = useRef<number>(undefined)

  const offset = useSharedValue(0)
  const pageWidth = Math.min(usePageWidth(), maxWidth)
  const width = pageWidth / tabs.length - SPACING_OUTSIDE
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: (offset.get() / pageWidth) * width }] }))
  useStayOnPage(pager, pageWidth, () => active * pageWidth)

  const change = (index: number) => {
    if (index === active) return
    setActive(index)
    onChangeTab?.(index)
  }
  const press = (index: number) => {
    goal.current = index
    change(index)
    pager.current?.scrollTo(index * pageWidth)
  }
  const settle = (index: number) => {
    // Ignore the end of a scroll that a later press has overtaken.
    if (goal.current !== undefined && goal.current !== index) return
    goal.current = undefined
    change(index)
  }

  return (
    <View testID={tabsTestId} accessibilityRole="tablist" {...tabRow} style={styles.tabs}>
      <View style={styles.bar}>
        <Animated.View style={[styles.indicator, { width }, slide]} />
        {tabs.map((tab, index) => (
          <Touchable
            key={tab.key}
            touchableTestId={`${tab.props.tabItemTestId}-touchable`}
            accessibilityRole="tab"
            aria-selected={index === active}
            activeOpacity={1}
            disabled={index === active}
            onPress={() => press(index)}
            {...tabKeys(index === active)}
            style={styles.tab}
          >
            {tab}
          </Touchable>
        ))}
      </View>
      <PagingScroller
        ref={pager}
        offset={offset}
        keyboardShouldPersistTaps="always"
        onDrag={() => (goal.current = undefined)}
        onRest={(x) => settle(Math.round(x / pageWidth))}
      >
        {tabs.map((tab, index) => (
          <View
            key={tab.key}
            testID={`${tab.props.tabItemTestId}-content`}
            {...inert(index !== active)}
            style={{ width: pageWidth }}
          >
            {tab.props.children}
          </View>
        ))}
      </PagingScroller>
    </View>
  )
}
Tabs.Item = Tab
