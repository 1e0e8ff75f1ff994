/** The message that the page posts once an appointment is booked. */
export const SCHEDULED = 'scheduled'

/**
 * This script runs in the booking page and depends on its class names. The page reveals its last step by removing a
 * class, which means that the appointment is booked. The "add to calendar" buttons are unwanted, because they would
 * leave the app.
 */
export const watchBooking = `{
  const steps = document.querySelectorAll('.js-widget-step')
  const last = steps[steps.length - 1]
  if (last) {
    new MutationObserver((changes) => {
      for (const { attributeName } of changes)
        if (attributeName === 'class' && last.classList.length === 1)
          window.ReactNativeWebView.postMessage('${SCHEDULED}')
    }).observe(last, { attributes: true })
    const buttons = document.querySelector('.success-box__buttons')
    for (const part of [buttons, buttons && buttons.previousElementSibling])
      if (part) part.classList.add('ng-hide')
  }
}`
