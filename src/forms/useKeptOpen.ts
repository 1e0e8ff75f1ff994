import { useFormState, type Control, type FieldValues } from 'react-hook-form'
import { useSheetHold } from '@/navigation/service/useSheetHold'

/** Keeps a form's sheet from closing by one careless movement once something has been entered. */
export function useKeptOpen<Values extends FieldValues>(control: Control<Values>): void {
  useSheetHold(useFormState({ control }).isDirty)
}
