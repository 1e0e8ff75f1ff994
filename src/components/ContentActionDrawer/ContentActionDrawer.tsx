import type { PropsWithChildren, ReactNode } from 'react'
import { useWindowSize } from '@/platform/size'
import { Drawer, type DrawerProps } from '../Drawer/Drawer'

type ContentActionDrawerProps = PropsWithChildren<{
  isDrawerOpen?: boolean
  onCloseDrawer?: DrawerProps['onClose']
  content?: ReactNode
  drawerTestId?: string
}>

/** On a phone on its side nothing would be left for the content beside a footer that stays. */
const LOW_WINDOW = 500

/** A drawer that shows something and, as children, what can be done with it. */
export function ContentActionDrawer(props: ContentActionDrawerProps) {
  const isLow = useWindowSize().height < LOW_WINDOW
  return (
    <Drawer
      isOpen={props.isDrawerOpen}
      onClose={props.onCloseDrawer}
      footer={!isLow && props.children}
      drawerTestId={props.drawerTestId}
    >
      {props.content}
      {isLow && props.children}
    </Drawer>
  )
}
