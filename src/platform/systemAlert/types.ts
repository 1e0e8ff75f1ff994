type SystemAlertButton = {
  text: string
  /** Marks the button that Escape and a phone's back button trigger. */
  style?: 'cancel'
  onPress?(): void
}

/** The system's own dialog, above everything else. Without buttons it has an "OK". */
export type SystemAlert = (title: string, message?: string, buttons?: SystemAlertButton[]) => void
