import { harmless } from '../harmless'
import { record } from '../recorder'
import { systemAlert } from '../systemAlert'
import type { Feedback } from './types'

let report: (error: string) => void = () => undefined

/** This module loads at start-up, so the form's code is loaded only when the form is opened. */
export const feedback: Feedback = harmless({
  initialise(appKey: string, onFailure: (error: string) => void) {
    record('usabilla', 'initialise', appKey)
    report = onFailure
  },
  loadForm(formKey: string) {
    record('usabilla', 'loadForm', formKey)
    import('./form').then(
      ({ openForm }) => openForm(formKey),
      (failure: unknown) => {
        report(String(failure))
        const isDutch = navigator.language.startsWith('nl')
        systemAlert(
          isDutch ? 'Het formulier kan nu niet worden geopend' : 'The form cannot be opened right now',
        )
      },
    )
  },
})
