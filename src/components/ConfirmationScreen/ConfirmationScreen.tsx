import { useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useNoWayBack } from '@/navigation/service/useNoWayBack'
import { Colours } from '@/theme/colours'
import { normalizeSize } from '@/theme/normalizeSize'
import { formColumn } from '@/theme/pageColumn'
import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Image } from '../Image/Image'
import type { ImageSource } from '../Image/imageSource'
import type { ScreenProps } from '../Screen/Screen'
import { SplitBackgroundScreen } from '../SplitBackgroundScreen/SplitBackgroundScreen'
import { SuccessAnimation } from '../SuccessAnimation/SuccessAnimation'
import { Text } from '../Text/Text'

type ConfirmationScreenProps = {
  analyticsName: ScreenProps['analyticsName']
  screenTestId: string
  /** The prefix for the test ids of the title and the picture, if it differs from the screen's. */
  partsTestId?: string
  title: string
  titleAccessibilityLabel?: string
  titleAccessibilityHint?: string
  /** Shown under the title, on a background that is light in both colour schemes. */
  children?: ReactNode
  picture?: ImageSource
  /** The actions at the bottom that lead on from this screen. */
  footer: ReactNode
}

const styles = StyleSheet.create({
  // The content scrolls if it does not fit: on a small phone, in landscape or with large text.
  content: {
    ...formColumn,
    flexGrow: 1,
    alignItems: 'center',
    paddingTop: Spacing.M,
    paddingHorizontal: SPACING_OUTSIDE,
  },
  icon: { marginBottom: Spacing.S },
  title: { marginBottom: Spacing.M, textAlign: 'center' },
  rest: { flexGrow: 1, flexBasis: 0, width: '100%', marginTop: Spacing.M },
  picture: { flex: 1, maxHeight: normalizeSize(290) },
  footer: { ...formColumn, paddingVertical: Spacing.M },
})

/** Below this height the picture could hardly be made out. */
const LEAST_HEIGHT = normalizeSize(110)

/** Fills the space that the texts leave. On a small phone there may be none. */
function Picture({ source, id }: { source: ImageSource; id: string }) {
  const [height, setHeight] = useState(LEAST_HEIGHT)
  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.rest}>
      {height >= LEAST_HEIGHT && (
        <Image
          source={source}
          resizeMode="contain"
          imageTestID={id}
          accessible={false}
          accessibilityIgnoresInvertColors
          style={styles.picture}
        />
      )}
    </View>
  )
}

/** The screen that confirms a success. Only its footer leads on. */
export function ConfirmationScreen(props: ConfirmationScreenProps) {
  const { screenTestId, partsTestId = screenTestId } = props
  useNoWayBack()
  return (
    <SplitBackgroundScreen
      analyticsName={props.analyticsName}
      splitBackgroundScreenTestId={screenTestId}
      topBackgroundColor={Colours.MINT_75_TINT}
      bottomBackgroundColor={Colours.MINT}
    >
      <ScrollView
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <SuccessAnimation testID={`${screenTestId}-icon`} style={styles.icon} />
        <Text
          fontStyle={FontStyle.HEADING_ONE}
          display="dark"
          textTestId={`${partsTestId}-title`}
          accessibilityRole="header"
          accessibilityLabel={props.titleAccessibilityLabel}
          accessibilityHint={props.titleAccessibilityHint}
          style={styles.title}
        >
          {props.title}
        </Text>
        {props.children}
        {props.picture !== undefined && <Picture source={props.picture} id={`${partsTestId}-image`} />}
      </ScrollView>
      <View style={styles.footer}>{props.footer}</View>
    </SplitBackgroundScreen>
  )
}
