import type { ReactNode } from 'react'
import { SPACING_OUTSIDE } from '@/theme/sizes'
import { ButtonGroup } from '../ButtonGroup/ButtonGroup'
import { SheetContainer } from '../SheetContainer/SheetContainer'

type SheetButtonGroupProps = { children?: ReactNode; boxShadow?: boolean }

// The row brings the same margins as the sheet, and they must not add up.
const row = { marginHorizontal: -SPACING_OUTSIDE }

/** A row of buttons at the bottom of a screen or sheet. */
export function SheetButtonGroup({ children, boxShadow }: SheetButtonGroupProps) {
  return (
    <SheetContainer boxShadow={boxShadow}>
      <ButtonGroup style={row}>{children}</ButtonGroup>
    </SheetContainer>
  )
}
