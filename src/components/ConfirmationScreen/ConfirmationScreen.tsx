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
  /** Where the ids of title and picture begin otherwise than the screen's. */
  partsTestId?: string
  title: string
  titleAccessibilityLabel?: string
  titleAccessibilityHint?: string
  /** Under the title, on a ground that is light in both schemes. */
  children?: ReactNode
  picture?: ImageSource
  /** The way on, at the bottom. */
  footer: ReactNode
}

const styles = StyleSheet.create({
  // What does not fit a small or turned phone, or one with large letters, is scrolled to.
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

/** Fills what the texts leave, on a small phone nothing. */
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

/** Ends something that has succeeded. The footer alone leads on. */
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
