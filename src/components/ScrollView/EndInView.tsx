import { use, useEffect, useEffectEvent, useRef } from 'react'
import { View, type ViewInstance } from 'react-native'
import { getKeyboardTop, onKeyboardShown } from '@/platform/softKeyboard'
import { Spacing } from '@/theme/sizes'
import { ScrollViewContext } from './waypoints'

/**
 * Marks the end of something that must be in view. Phones and browsers only scroll to a field that gets the focus, and
 * leave what is below it behind the keyboard or a bar.
 */
export function EndInView() {
  const { scrollViewRef } = use(ScrollViewContext)
  const end = useRef<ViewInstance>(null)

  const show = useEffectEvent(() => {
    const scrollView = scrollViewRef?.current
    const content = scrollView?.getInnerViewRef()
    end.current?.measureInWindow((_x, y) =>
      scrollView?.measureInWindow((_left, top, _width, height) =>
        content?.measureInWindow((_contentX, contentTop) => {
          const hidden = y + Spacing.S - Math.min(top + height, getKeyboardTop())
          if (hidden > 0) scrollView.scrollTo({ y: top - contentTop + hidden, animated: true })
        }),
      ),
    )
  })
  useEffect(() => {
    // On the next tick the page has made room for the keyboard.
    const showSoon = () => void setTimeout(() => show())
    showSoon()
    return onKeyboardShown(showSoon)
  }, [])

  return <View ref={end} collapsable={false} />
}
