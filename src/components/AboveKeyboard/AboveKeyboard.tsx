import { useRef, useState, type PropsWithChildren } from 'react'
import { KeyboardAvoidingView, View, type ViewInstance } from 'react-native'
import { device } from '@/platform/device'

const fill = { flex: 1 }

/** Keeps its children above the iOS keyboard. On Android the whole app is resized to end above the keyboard. */
export function AboveKeyboard({ children }: PropsWithChildren) {
  const frame = useRef<ViewInstance>(null)
  const [top, setTop] = useState(0)
  return (
    <View ref={frame} onLayout={() => frame.current?.measureInWindow((_, y) => setTop(y))} style={fill}>
      <KeyboardAvoidingView
        enabled={device.os === 'ios'}
        behavior="padding"
        keyboardVerticalOffset={top}
        style={fill}
      >
        {children}
      </KeyboardAvoidingView>
    </View>
  )
}
