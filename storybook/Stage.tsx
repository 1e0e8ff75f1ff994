import { useEffect, useState, useSyncExternalStore } from 'react'
import { View } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { ErrorBoundary } from '@/components/ErrorBoundary/ErrorBoundary'
import { Text } from '@/components/Text/Text'
import { useWindowSize } from '@/platform/size'
import { useStyles } from '@/theme/darkMode'
import { FontWeight } from '@/theme/typeScale'
import { draw, groups, knobEdited, storyOpened, storyRestarted, type OpenStory } from './catalogue'
import { look } from './look'

function Drawn({ kind, name }: OpenStory) {
  useSyncExternalStore(knobEdited.listen, knobEdited.read)
  const group = groups.get(kind)
  const story = group?.stories.find((one) => one.name === name)
  return group && story && draw(group, story)
}

function Failed() {
  const styles = useStyles(look)
  useEffect(() => knobEdited.listen(storyRestarted.emit), [])
  return (
    <View testID="catalogue-story-failed" style={{ padding: 16, gap: 8 }}>
      <Text accessibilityRole="alert" style={[styles.text, { fontWeight: FontWeight.BOLD }]}>
        This story failed while it was drawn.
      </Text>
      <Text style={styles.text}>The console tells why. Edit a knob to try again, or open another story.</Text>
    </View>
  )
}

/**
 * Shows the open story in the remaining space. Many components size themselves by the window, so beside the list the
 * story is rendered at the window's width and then scaled down.
 */
export function Stage({ story }: { story: OpenStory }) {
  const restarts = useSyncExternalStore(storyRestarted.listen, storyRestarted.read)
  const window = useWindowSize()
  const [room, setRoom] = useState({ width: window.width, height: 0 })
  const scale = room.width / window.width
  return (
    <View
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}
      style={{ flex: 1, minHeight: 120, overflow: 'hidden' }}
    >
      <View
        style={
          scale < 1
            ? {
                width: window.width,
                height: room.height / scale,
                transform: [{ scale }],
                transformOrigin: 'top left',
              }
            : { flex: 1 }
        }
      >
        {/* The stage has its own provider, because the system bars overlap it less than they overlap the window. */}
        <SafeAreaProvider>
          <ErrorBoundary key={`${storyOpened.read()} ${restarts}`} fallback={<Failed />}>
            <Drawn {...story} />
          </ErrorBoundary>
        </SafeAreaProvider>
      </View>
    </View>
  )
}
