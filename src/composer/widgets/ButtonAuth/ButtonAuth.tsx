/*
 * Turns the action that a layout names into an event on the bus, and leaves the work of signing in
 * or out to the listeners.
 */
import type { ReactNode } from 'react'
import { ownEntry } from '@/composer/ownEntry'
import { pressOf, type PressProperties } from '@/composer/pressOf'
import { eventBus } from '@/events/eventBus'
import { Button, type ButtonLook } from '../Button/Button'

const topics = { login: 'initLogin', logout: 'logout', register: 'register' } as const

type ButtonAuthProps = {
  properties?: Pick<ButtonLook, 'type' | 'variant' | 'dynamic'> &
    Pick<PressProperties, 'analytics' | 'accessibility'> & { text?: string; action?: keyof typeof topics }
  children?: ReactNode
}

/** Begins signing in, signing out or registering. */
export function ButtonAuth({ properties, children }: ButtonAuthProps) {
  // A missing type becomes primary here, though `Button` itself falls back to secondary. `dynamic`
  // only has an effect on the secondary type.
  const { text, type, variant, dynamic, action, analytics, accessibility } = properties ?? {}
  return (
    <Button
      {...pressOf({ analytics, accessibility })}
      text={text}
      type={type ?? 'primary'}
      variant={variant}
      dynamic={dynamic ?? true}
      disabled={!action}
      onPress={() => {
        // Without an action the button is disabled. An unknown action leaves it enabled, but a
        // press emits nothing.
        const topic = ownEntry(topics, action)
        if (topic) eventBus.emit(topic)
      }}
    >
      {children}
    </Button>
  )
}
