import type { StyleProp, ViewStyle } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { NoResults } from '../NoResults/NoResults'
import { WrenchIcon } from './WrenchIcon'

export type ErrorNoticeProps = {
  errorNoticeTestId?: string
  title?: string
  message?: string
  messageAccessibilityLabel?: string
  messageAccessibilityHint?: string
  ctaText?: string
  ctaAccessibilityLabel?: string
  ctaAccessibilityHint?: string
  /** Without it there is no button. */
  onPressCta?: () => void
  containerStyles?: StyleProp<ViewStyle>
}

/** Says that something failed, by default in the app's usual words, and offers another try. */
export function ErrorNotice(props: ErrorNoticeProps) {
  // One instance wraps the whole app and outlives a language change. React Compiler would memoise its first texts.
  'use no memo'
  return (
    <NoResults
      noResultsTestId={props.errorNoticeTestId}
      Icon={WrenchIcon}
      title={props.title ?? translateTemplate`Oops, something went wrong`}
      text={
        props.message ??
        translateTemplate`Brace yourself till we get the error fixed. You can also try again or come back later`
      }
      accessibilityLabel={props.messageAccessibilityLabel ?? translateTemplate`Something went wrong`}
      accessibilityHint={
        props.messageAccessibilityHint ??
        translateTemplate`There was a problem trying to load the data for this page, please press retry or try again later`
      }
      onPressCta={props.onPressCta}
      ctaText={props.ctaText ?? translateTemplate`Try again`}
      ctaAccessibilityLabel={props.ctaAccessibilityLabel ?? translateTemplate`Tap to try again`}
      ctaAccessibilityHint={
        props.ctaAccessibilityHint ??
        translateTemplate`Tap to try and load the data again, or try again later`
      }
      containerStyles={props.containerStyles}
    />
  )
}
