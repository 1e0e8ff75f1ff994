import { useState, type PropsWithChildren } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

// The ring around what has the keyboard reaches a little beyond it.
const RING = 4

const styles = StyleSheet.create({
  scroller: { flexGrow: 0, flexShrink: 1, marginTop: -RING },
  content: { paddingTop: RING },
})

/** Scrolls only while the window is too low for it: otherwise each drag is the drawer's. */
export function DrawerBody({ children }: PropsWithChildren) {
  const [room, setRoom] = useState(0)
  const [height, setHeight] = useState(0)
  return (
    <ScrollView
      scrollEnabled={height > room + 1}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_, contentHeight) => setHeight(contentHeight)}
      style={styles.scroller}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  )
}
