import { isValidElement, useState, type ReactNode } from 'react'
import { useTopic } from '@/events/useTopic'
import { useOnOtherPage } from '@/navigation/service/useOnOtherPage'
import { Colours } from '@/theme/colours'
import { createStyles, useStyles } from '@/theme/darkMode'
import { lazyOverlay } from '../LazyScreen/lazyOverlay'

const Drawer = lazyOverlay(async () => (await import('../Drawer/Drawer')).Drawer)

const sheet = createStyles({
  // The sheet grows beyond this only if its content needs the room.
  panel: { minHeight: '33%' },
  surface: {
    backgroundColor: { light: Colours.BACKGROUND_LIGHT, dark: Colours.BACKGROUND_DARK_ALTERNATIVE },
  },
})

/** The app's single bottom sheet. The "toggleBottomSheet" topic opens it with any content, and also closes it. */
export function BottomSheetComponent() {
  const styles = useStyles(sheet)
  const [isOpen, setOpen] = useState(false)
  const [content, setContent] = useState<ReactNode>()

  useTopic('toggleBottomSheet', ({ children }) => {
    // Server-driven layouts can send the topic too, and rendering something that is not an element would crash the app.
    setContent(isValidElement(children) ? children : null)
    setOpen((wasOpen) => !wasOpen)
  })
  useOnOtherPage(isOpen, () => setOpen(false))

  // The sheet is mounted on first use and then stays mounted, so that it can slide away with its content.
  if (content === undefined) return null
  return (
    <Drawer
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
