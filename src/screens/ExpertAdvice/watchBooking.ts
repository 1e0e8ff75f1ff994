/** What the page says once an appointment is made. */
export const SCHEDULED = 'scheduled'

/**
 * Runs in the booking page, whose names of classes it goes by. The page shows its last step by taking a class off it:
 * then the appointment is made. The buttons for a calendar would leave the app.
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
