import { useState, type PropsWithChildren } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

// The keyboard focus ring extends this far beyond the focused element.
const RING = 4

const styles = StyleSheet.create({
  scroller: { flexGrow: 0, flexShrink: 1, marginTop: -RING },
  content: { paddingTop: RING },
})

/** Scrolls only if the content does not fit the window. Otherwise every drag moves the drawer. */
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
