/*
 * Puts the review form on a page and takes it from a press on Submit to a result. `submit` starts
 * the form through its ref, and the form passes its values to `send`, which waits for `sendReview`
 * and then shows either the alert or the error above the button. Once the form has finished,
 * `submit` reads the errors from the same ref to scroll and to announce them. Closing the alert
 * also leaves the page.
 */
import { useRef, useState } from 'react'
import { Keyboard, ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native'
import { Alert } from '@/components/Alert/Alert'
import { Button } from '@/components/Button/Button'
import { Fade } from '@/components/Fade/Fade'
import { FormError } from '@/components/Form/FormError'
import { SaveLock } from '@/components/Form/SaveLock'
import { LiveRegion } from '@/components/LiveRegion/LiveRegion'
import { OverApp } from '@/components/OverApp/OverApp'
import { Screen } from '@/components/Screen/Screen'
import { Text } from '@/components/Text/Text'
import type { FormHandle } from '@/forms/formHandle'
import { useTellIfLeft } from '@/hooks/useTellIfLeft'
import { goBack } from '@/navigation/service/navigationService'
import { useIsLow } from '@/platform/size'
import { say } from '@/platform/screenReader'
import { translateTemplate } from '@/regional/translation'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { ReviewForm, type ReviewValues } from './ReviewForm'
import { sendReview } from './sendReview'

const styles = StyleSheet.create({
  page: { flex: 1 },
  form: { ...formColumn, paddingTop: Spacing.M },
  error: { alignItems: 'center', marginBottom: Spacing.M, paddingHorizontal: SPACING_OUTSIDE },
  errorText: { textAlign: 'center' },
  footer: {
    ...formColumn,
    marginTop: 'auto',
    paddingBottom: Spacing.M,
    paddingHorizontal: SPACING_OUTSIDE,
  },
  disclaimer: { marginVertical: Spacing.M },
  button: { flexGrow: 0 },
  close: { flexGrow: 0, marginHorizontal: 16 },
})

/** Lets a shopper, signed in or not, write a review of a product. */
export function SubmitReview({ productId }: { productId: string }) {
  // Filled by `ReviewForm` through `innerRef` and null until that has mounted, hence the optional
  // access in `submit`.
  const form = useRef<FormHandle<ReviewValues>>(null)
  const scroller = useRef<ScrollViewInstance>(null)
  // True while a review is being sent. It drives both the loader of the button and the `SaveLock`
  // around the fields.
  const [isLoading, setLoading] = useState(false)
  const [hasFailed, setFailed] = useState(false)
  const isLow = useIsLow()
  const tellIfLeft = useTellIfLeft()
  const [alert, setAlert] = useState({ show: false, title: '' })

  const send = async (values: ReviewValues) => {
    setLoading(true)
    // Takes away the message of an earlier try while the new one runs.
    setFailed(false)
    // `sendReview` throws on failure. Turning that into undefined makes sure the loader is
    // switched off below and leaves one value that means failure. A duplicate does not throw, so
    // it ends in the alert.
    const outcome = await tellIfLeft(sendReview(productId, values)).catch(() => undefined)
    setLoading(false)
    if (!outcome) return setFailed(true)
    setAlert({
      show: true,
      title:
        outcome === 'accepted'
          ? translateTemplate`Your review was submitted!`
          : translateTemplate`You have already submitted a review.`,
    })
  }
  const submit = async () => {
    Keyboard.dismiss()
    // The errors are read after this promise has settled, as validation has to finish first. They
    // are taken from `form.current` afresh, not from a copy made before the wait.
    await form.current?.submitForm()
    // The rating and the terms are taken out by name, and `texts` keeps the title, the text, the
    // nickname and the email.
    const { rating, termsAndConditions: terms, ...texts } = form.current?.errors ?? {}
    // The first two fields count as the top, which wins if there are errors further down too. A
    // wrong title and email scroll up; a wrong email alone scrolls to the end.
    const isTopWrong = Boolean(rating || texts.title)
    // The invalid field may be scrolled out of view.
    if (isTopWrong) scroller.current?.scrollTo({ y: 0, animated: true })
    else if (terms || Object.values(texts).some(Boolean)) scroller.current?.scrollToEnd({ animated: true })
    // The rating and the terms only turn red, so their errors are announced to screen readers.
    const unheard = [rating && translateTemplate`Overall Rating`, rating, terms].filter(Boolean)
    // A missing rating and unticked terms are read out as "Overall Rating. This field can't be
    // empty. You must agree with the terms & conditions". For the terms alone only the last
    // sentence is said, and wrong text fields add nothing.
    if (unheard.length) say(unheard.join('. '))
  }
  const close = () => {
    // While the alert fades out, a second press would also close the page beneath it.
    if (!alert.show) return
    // Only `show` changes. Resetting the title as well would blank the text while the alert is
    // still fading out.
    setAlert({ ...alert, show: false })
    goBack()
  }

  // Held in a variable because it has two possible places: at the end of the scrolled content if
  // `isLow` is true, otherwise fixed below the scroll view. In a low window a fixed footer would
  // take room from the fields.
  const footer = (
    <>
      <Fade visible={hasFailed}>
        <LiveRegion style={styles.error}>
          <FormError
            formErrorTestId="submit-review-form-error"
            error={translateTemplate`There was a problem trying to load the data for this page, please try again later`}
            style={styles.errorText}
          />
        </LiveRegion>
      </Fade>
      <View style={styles.footer}>
        <Text fontStyle={FontStyle.EXTRA_SMALL} style={styles.disclaimer}>
          {translateTemplate`You may receive emails regarding this submission. Any emails will include the ability to opt-out of future communications.`}
        </Text>
        <Button
          type="primary"
          touchableTestId="submit-review-button"
          textTestId="submit-review-button-label"
          text={translateTemplate`Submit`}
          accessibilityLabel={translateTemplate`Submit`}
          accessibilityHint={translateTemplate`Submit your review`}
          showLoader={isLoading}
          onPress={() => void submit()}
          style={styles.button}
        />
      </View>
    </>
  )

  // With `keyboardShouldPersistTaps="handled"`, a press on a star or a button inside the scroll
  // view works at the first tap while the keyboard is open, instead of only closing it. `SaveLock`
  // wraps the form but not the footer, which shows the progress on its own button.
  return (
    <Screen analyticsName="SubmitReview" screenTestId="submit-review-screen">
      <View style={styles.page}>
        <ScrollView
          ref={scroller}
          testID="submit-review-scrollview"
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="interactive"
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={styles.form}
        >
          <SaveLock isSaving={isLoading}>
            <ReviewForm innerRef={form} onSubmit={send} />
          </SaveLock>
          {isLow && footer}
        </ScrollView>
        {!isLow && footer}
      </View>
      <OverApp>
        <Alert
          show={alert.show}
          alertTestId="submit-review-alert"
          title={alert.title}
          message={translateTemplate`Thank you!`}
          onEscape={close}
        >
          <Button
            type="primary"
            touchableTestId="submit-review-alert-close"
            accessibilityLabel={translateTemplate`Close`}
            accessibilityHint={translateTemplate`Tap to close`}
            onPress={close}
            style={styles.close}
          >
            <Text
              display="light"
              fontStyle={FontStyle.BUTTON}
              textTestId="submit-review-alert-close-label"
              accessibilityHint={translateTemplate`Tap to close`}
            >
              {translateTemplate`Close`}
            </Text>
          </Button>
        </Alert>
      </OverApp>
    </Screen>
  )
}
