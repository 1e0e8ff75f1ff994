/*
 * Places the actions of a drawer according to the height at hand. Normally they go into the
 * drawer's footer; when `useIsLow` says so, they follow the content in the drawer's body instead.
 * The two conditions are opposites, so the children are never rendered twice.
 */
import type { PropsWithChildren, ReactNode } from 'react'
import { View } from 'react-native'
import { useIsLow } from '@/platform/size'
import { formColumn } from '@/theme/pageColumn'
import { Drawer, type DrawerProps } from '../Drawer/Drawer'

type ContentActionDrawerProps = PropsWithChildren<{
  isDrawerOpen?: boolean
  onCloseDrawer?: DrawerProps['onClose']
  content?: ReactNode
  drawerTestId?: string
}>

/** A drawer with some content and, as its children, the actions for that content. */
export function ContentActionDrawer(props: ContentActionDrawerProps) {
  const isLow = useIsLow()
  return (
    <Drawer
      isOpen={props.isDrawerOpen}
      onClose={props.onCloseDrawer}
      footer={!isLow && props.children}
      drawerTestId={props.drawerTestId}
    >
      <View style={formColumn}>{props.content}</View>
      {isLow && props.children}
    </Drawer>
  )
}
