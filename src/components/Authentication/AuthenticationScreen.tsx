/*
 * Builds the frame of an authentication page: a scrolling part with the title and the children,
 * then an error message and a footer. The last two lie outside the scroll view, so they do not
 * scroll away with the content. The test ids of the inner parts are derived from
 * `authScreenTestId`.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { device } from '@/platform/device'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Fade } from '../Fade/Fade'
import { FormError } from '../Form/FormError'
import { LiveRegion } from '../LiveRegion/LiveRegion'
import { Screen, type ScreenProps } from '../Screen/Screen'
import { ScrollView } from '../ScrollView/ScrollView'
import { Text } from '../Text/Text'

export type AuthenticationScreenProps = {
  analyticsName: ScreenProps['analyticsName']
  authScreenTestId: string
  /**
   * An empty title renders nothing. The check turns it into a boolean, because React Native does
   * not accept a bare string outside a text component.
   */
  title?: string
  titleAccessibilityLabel?: string
  titleAccessibilityHint?: string
  children?: ReactNode
  /** At the bottom of the screen. */
  footer?: ReactNode
  /**
   * Undefined and an empty string both mean that there is no error.
   */
  error?: string
}

/**
 * The footer's automatic top margin takes up the free height above it, which pushes it to the
 * bottom of a column.
 */
const styles = StyleSheet.create({
  content: { marginTop: device.os === 'android' ? Spacing.L : Spacing.XL },
  title: { marginHorizontal: SPACING_OUTSIDE },
  error: { alignItems: 'center', marginBottom: Spacing.M, marginHorizontal: SPACING_OUTSIDE },
  errorText: { textAlign: 'center' },
  footer: { ...formColumn, marginTop: 'auto', paddingBottom: Spacing.M },
})

/** Where a shopper signs in or registers. */
export function AuthenticationScreen(props: AuthenticationScreenProps) {
  const { authScreenTestId: id, error = '' } = props
  // The live region stays mounted while errors come and go. Screen readers announce changes within
  // a region they already know, so one that appeared together with its message might not be read
  // out.
  return (
    <Screen analyticsName={props.analyticsName} screenTestId={id}>
      <ScrollView
        avoidsKeyboard
        bounces={false}
        scrollViewTestId={`${id}-scroll-view`}
        style={styles.content}
      >
        {!!props.title && (
          <Text
            fontStyle={FontStyle.HEADING_ONE}
            textTestId={`${id}-title`}
            accessibilityLabel={props.titleAccessibilityLabel}
            accessibilityHint={props.titleAccessibilityHint}
            style={styles.title}
          >
            {props.title}
          </Text>
        )}
        {props.children}
      </ScrollView>
      <LiveRegion>
        <Fade visible={Boolean(error)}>
          <View style={styles.error}>
            <FormError error={error} formErrorTestId={`${id}-error`} style={styles.errorText} />
          </View>
        </Fade>
      </LiveRegion>
      {props.footer && <View style={styles.footer}>{props.footer}</View>}
    </Screen>
  )
}
