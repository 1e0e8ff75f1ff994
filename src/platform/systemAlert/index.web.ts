import { add, openDialog } from './dialog'
import type { SystemAlert } from './types'

export const systemAlert: SystemAlert = (title, message, buttons = [{ text: 'OK' }]) =>
  openDialog(
    title,
    buttons,
    (dialog) => {
      dialog.role = 'alertdialog'
      if (message) add(dialog, 'p', message)
    },
    (index) => {
      const pressed = index === undefined ? buttons.find(({ style }) => style === 'cancel') : buttons[index]
      pressed?.onPress?.()
    },
  )
