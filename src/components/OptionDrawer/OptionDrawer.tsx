/*
 * Puts a heading and the Sort form into a Drawer, and turns what the form submits into the value
 * and label that the caller expects. The drawer keeps no state: the caller owns isOpen and has to
 * change it when onSubmit or onClose is called. On a submission onSubmit runs first and onClose
 * follows once it has settled.
 */
import { StyleSheet, View } from 'react-native'
import { bareColumn, formColumn } from '@/theme/pageColumn'
import { Spacing } from '@/theme/sizes'
import { FontStyle } from '@/theme/typeScale'
import { Drawer } from '../Drawer/Drawer'
import type { PickerOption } from '../OptionsPicker/OptionsPickerContext'
import type { AsyncStatus } from '../RequestButton/useAsyncStatus'
import { Text } from '../Text/Text'
import { Sort, SortFields, type SortValues } from './Sort'

export type OptionDrawerProps = {
  title: string
  submitText: string
  options: PickerOption[]
  /** The value that is selected initially. */
  value: string
  isOpen: boolean
  /** Also called after submitting. */
  onClose: () => boolean | void
  onSubmit: (value: string, label: string) => unknown
  loadingStatus?: AsyncStatus
}

const styles = StyleSheet.create({ choice: { ...formColumn, paddingBottom: Spacing.M } })

/** A drawer in which one value is chosen of several. */
export function OptionDrawer({ title, options, value, onClose, onSubmit, ...props }: OptionDrawerProps) {
  const submit = async ({ [SortFields.SORT_OPTION]: chosen }: SortValues) => {
    // The press may have waited for the wheel, and the shopper has closed the drawer since.
    if (!props.isOpen) return
    // With an option { value: 'name', label: 'Name' }, choosing 'name' passes on 'name' and
    // 'Name'. A value that matches no option, such as an untouched "", is still submitted and
    // stands in as its own label.
    const option = options.find((option) => option.value === chosen)
    // Awaited, so that a caller's asynchronous work ends before the close is reported. If it
    // fails, onClose is not called.
    await onSubmit(chosen, option ? option.label : chosen)
    onClose()
  }
  return (
    <Drawer
      isOpen={props.isOpen}
      onClose={onClose}
      drawerTestId="sort-drawer"
      heading={
        <View style={bareColumn}>
          <Text fontStyle={FontStyle.HEADING_TWO} accessibilityRole="header">
            {title}
          </Text>
        </View>
      }
    >
      <View style={styles.choice}>
        <Sort
          sortFormTestId="sort-drawer-form"
          accessibilityLabel={title}
          sortOptions={options}
          submitText={props.submitText}
          buttonStatus={props.loadingStatus}
          initialValues={{ [SortFields.SORT_OPTION]: value }}
          onSubmit={submit}
        />
      </View>
    </Drawer>
  )
}
