import { Spacing, SPACING_OUTSIDE } from '@/theme/sizes'
import { formColumn } from '../Form/FormGroup'

/** Content of a page that is there to be read. In a wide window its lines are no longer than those of a form. */
export const textPage = {
  ...formColumn,
  paddingHorizontal: SPACING_OUTSIDE,
  paddingBottom: Spacing.M,
} as const
