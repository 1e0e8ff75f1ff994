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

/** Opens a small stand-in for the service's form. What the shopper writes is recorded and goes nowhere else. */
export function openForm(formKey: string): void {
  // The real service uses the device's language rather than the app's.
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
