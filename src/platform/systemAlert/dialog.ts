import { FontFamily } from '../fonts'
import { plainFont } from '../fonts/plainFont'

// These styles repeat the app's colours, because this folder may not import the theme.
const look = `
.system-alert {
  color-scheme: light dark;
  box-sizing: border-box;
  width: min(340px, calc(100vw - 48px));
  max-height: 90vh;
  padding: 24px;
  border: 0;
  border-radius: 10px;
  background: light-dark(#ffffff, #33333b);
  color: light-dark(#333333, #ffffff);
  font: 16px/1.4 ${plainFont};
  text-align: center;
}
.system-alert::backdrop { background: #00000099 }
.system-alert h2 { margin: 0; font: 22px/1.3 ${FontFamily.BOLD} }
.system-alert p { margin: 8px 0 0 }
.system-alert div { display: flex; gap: 16px; margin-top: 24px }
.system-alert button {
  flex: 1;
  padding: 12px;
  border: 1px solid light-dark(#00594c, #038678);
  border-radius: 10px;
  background: light-dark(#00594c, #038678);
  color: #ffffff;
  font: 18px/1.3 ${FontFamily.BOLD};
  cursor: pointer;
}
.system-alert button.cancel {
  border-color: light-dark(#00594c, #93c90e);
  background: none;
  color: light-dark(#00594c, #ffffff);
}
`

export function add<Name extends keyof HTMLElementTagNameMap>(parent: HTMLElement, name: Name, text = '') {
  const element = parent.appendChild(document.createElement(name))
  element.textContent = text
  return element
}

/** Stops Escape from also closing a sheet that is open beneath the dialog. */
export const keepEscape = (event: KeyboardEvent) => {
  if (event.key === 'Escape') event.stopPropagation()
}

type Button = { text: string; style?: 'cancel' }

/**
 * Opens the browser's own modal dialog, which needs no place in the component tree and keeps the focus inside. `fill`
 * adds the content between the title and the buttons. The result is the pressed button's index, or undefined after
 * Escape.
 */
export function openDialog(
  title: string,
  buttons: readonly Button[],
  fill: (dialog: HTMLDialogElement) => void,
  onClose: (pressed?: number) => void,
) {
  const dialog = add(document.body, 'dialog')
  dialog.className = 'system-alert'
  dialog.ariaLabel = title
  add(dialog, 'style', look)
  add(dialog, 'h2', title)
  fill(dialog)
  const row = add(dialog, 'div')
  buttons.forEach(({ text, style = '' }, index) => {
    const button = add(row, 'button', text)
    button.className = style
    button.onclick = () => dialog.close(String(index))
  })
  dialog.onclose = () => {
    removeEventListener('keydown', keepEscape, true)
    dialog.remove()
    onClose(dialog.returnValue ? Number(dialog.returnValue) : undefined)
  }
  addEventListener('keydown', keepEscape, true)
  dialog.showModal()
}
