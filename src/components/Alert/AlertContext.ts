import { createContext, use, type ReactNode } from 'react'
import { asyncNoop } from '@/utils/noop'
import type { ButtonProps } from '../Button/Button'

export type AlertOptions = {
  /** Adds a button "Cancel". */
  cancelable?: boolean
  /** Adds a cross in the corner. */
  closable?: boolean
  /** The type of the "Cancel" button. */
  type?: ButtonProps['type']
  /** Centred unless "left". */
  textAlignment?: 'left'
  /** Runs after "Cancel" or the cross, never after `closeAlert`. */
  onDismiss?: () => void
}

export type AlertAccessibility = { titleAccessibilityLabel?: string; titleAccessibilityHint?: string }

export type AlertService = {
  /** Shows the app's single alert, replacing any that is open. The actions have to close it themselves. */
  alert(
    title: string,
    message?: string,
    testId?: string,
    actions?: ReactNode,
    options?: AlertOptions,
    accessibility?: AlertAccessibility,
  ): void
  closeAlert(): void
}

export const defaultContext: AlertService = { alert: asyncNoop(false), closeAlert: asyncNoop(false) }
export const AlertContext = createContext(defaultContext)
export const useAlert = (): AlertService => use(AlertContext)
