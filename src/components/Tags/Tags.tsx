import { StyleSheet, View } from 'react-native'
import { translateTemplate } from '@/regional/translation'
import { Colours } from '@/theme/colours'
import { Spacing } from '@/theme/sizes'
import { Tag } from '../Tag/Tag'

export type TagRecord = { id: string; label: string; colour?: string; value?: string }

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XS } })

const hintOf = (label: string) => translateTemplate`Selects the leafline article ${label}`

/** The subjects of an article. */
export const Tags = ({ tags }: { tags: TagRecord[] }) => (
  <View style={styles.row}>
    {tags.map(({ id, label, colour }) => (
      <Tag
        key={id}
        label={label}
        backgroundColour={colour}
        textColour={Colours.BRAND_PRIMARY}
        accessibilityLabel={translateTemplate`Button to preview article`}
        accessibilityHint={hintOf(label)}
      />
    ))}
  </View>
)
