import type { ReactNode } from 'react'
import { ButtonGroup } from '../ButtonGroup/ButtonGroup'
import { SheetContainer } from '../SheetContainer/SheetContainer'

type SheetButtonGroupProps = { children?: ReactNode; boxShadow?: boolean }

/** A row of buttons at the bottom of a screen or sheet. */
export function SheetButtonGroup({ children, boxShadow }: SheetButtonGroupProps) {
  return (
    <SheetContainer boxShadow={boxShadow} style={{ paddingHorizontal: 0 }}>
      <ButtonGroup>{children}</ButtonGroup>
    </SheetContainer>
  )
}
