import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: Spacing.M },
  half: { width: '50%' },
  title: { paddingRight: Spacing.S },
})

type MenuItemProps = {
  text: string
  disabled?: boolean
  onPress(): void
  buttonText?: string
  itemTestId: string
}

export const MenuItem = ({ text, disabled, onPress, buttonText, itemTestId }: MenuItemProps) => (
  <View testID={itemTestId} style={styles.row}>
    <View style={[styles.half, styles.title]}>
      <Text textTestId={`${itemTestId}-title`} fontStyle={FontStyle.LARGE}>
        {text}
      </Text>
    </View>
    <View style={styles.half}>
      <Button
        type="danger"
        touchableTestId={`${itemTestId}-touchable`}
        accessibilityHint={text}
        disabled={disabled}
        onPress={() => onPress()}
      >
        <Text textTestId={`${itemTestId}-touchable-label`} display="light">
          {disabled ? 'Already reset' : buttonText || 'Reset'}
        </Text>
      </Button>
    </View>
  </View>
)
