import { record } from '../recorder'
import { systemAlert } from '../systemAlert'
import { openDialog } from '../systemAlert/dialog'

const dutch = {
  title: 'Wat vind je van de app?',
  field: 'Vertel ons meer',
  send: 'Versturen',
  cancel: 'Annuleren',
  thanks: 'Bedankt voor je feedback!',
}
const english = {
  title: 'What do you think of the app?',
  field: 'Tell us more',
  send: 'Send',
  cancel: 'Cancel',
  thanks: 'Thank you for your feedback!',
}

const fieldLook = `
  box-sizing: border-box; width: 100%; height: 120px; margin-top: 16px; padding: 12px; border: 1px solid #8a8a8a;
  border-radius: 10px; background: none; color: inherit; font: inherit; resize: none;
`

/** The service's form in small. What is written there is recorded, and goes nowhere else. */
export function openForm(formKey: string): void {
  // The service asks in its own language, that of the device.
  const texts = navigator.language.startsWith('nl') ? dutch : english
  const field = document.createElement('textarea')
  field.ariaLabel = field.placeholder = texts.field
  field.style.cssText = fieldLook
  openDialog(
    texts.title,
    [{ text: texts.cancel, style: 'cancel' }, { text: texts.send }],
    (dialog) => dialog.append(field),
    (pressed) => {
      if (pressed !== 1 || !field.value.trim()) return
      record('usabilla', 'submit', formKey, field.value)
      systemAlert(texts.thanks)
    },
  )
}
