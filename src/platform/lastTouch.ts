/** Whether the latest touch is a press, as far as is known. */
let isPress = false

/** Spread this on the view around the app. The system takes a touch over once it becomes a scroll or a swipe. */
export const watchTouches = {
  onTouchStart: (): void => void (isPress = true),
  onTouchCancel: (): void => void (isPress = false),
}

export const wasPress = (): boolean => isPress

/** Call this for a press after which the finger is not above the page that opens. */
export const forgetPress = (): void => void (isPress = false)
