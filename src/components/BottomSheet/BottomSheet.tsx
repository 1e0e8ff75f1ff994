import { isValidElement, useState, type ReactNode } from 'react'
import { useTopic } from '@/events/useTopic'
import { useOnOtherPage } from '@/navigation/service/useOnOtherPage'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { lazyOverlay } from '../LazyScreen/lazyOverlay'

const Drawer = lazyOverlay(async () => (await import('../Drawer/Drawer')).Drawer)

const sheet = createStyles({
  // More only where the content needs it.
  panel: { minHeight: '33%' },
  surface: {
    backgroundColor: { light: Colours.BACKGROUND_LIGHT, dark: Colours.BACKGROUND_DARK_ALTERNATIVE },
  },
})

/** The one sheet of the app, for anything that "toggleBottomSheet" brings. The same topic closes it. */
export function BottomSheetComponent() {
  const styles = useStyles(sheet)
  const [isOpen, setOpen] = useState(false)
  const [content, setContent] = useState<ReactNode>()

  useTopic('toggleBottomSheet', ({ children }) => {
    // Layouts can send the topic too, and what is no element would take the whole app down with it.
    setContent(isValidElement(children) ? children : null)
    setOpen((wasOpen) => !wasOpen)
  })
  useOnOtherPage(isOpen, () => setOpen(false))

  // Drawn when it is first wanted, and from then on, as it slides away with what it held.
  if (content === undefined) return null
  return (
    <Drawer
      isOverApp
      isOpen={isOpen}
      onClose={() => setOpen(false)}
      drawerTestId="bottom-sheet"
      style={styles.panel}
      surfaceStyle={styles.surface}
    >
      {content}
    </Drawer>
  )
}
