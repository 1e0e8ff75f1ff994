/*
 * Shows the sign-in button in the catalogue and logs the event that a press emits, since no real
 * login listens here.
 */
import { boolean, group, select } from '@catalogue'
import type { ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { useTopic } from '@/events/useTopic'
import { ButtonAuth } from './ButtonAuth'

/**
 * A selection of what the button accepts: the `danger` type and the `link` variant are left out.
 */
const types = ['primary', 'secondary', 'error', 'disabled'] as const
const variants = ['solid', 'outlined'] as const
const actions = ['login', 'logout', 'register'] as const

function WrappedButton(props: ComponentProps<typeof ButtonAuth>) {
  // The login action arrives under another name, `initLogin`, while the other two keep theirs.
  useTopic('initLogin', () => console.log('LOGIN'))
  useTopic('logout', () => console.log('LOGOUT'))
  useTopic('register', () => console.log('REGISTER'))
  return (
    <StoryFrame>
      <ButtonAuth {...props} />
    </StoryFrame>
  )
}

/**
 * `as const` keeps the literal types. Without it, `type` and `action` would widen to string and no
 * longer fit the properties.
 */
const sample = {
  type: 'primary',
  variant: 'solid',
  dynamic: true,
  text: 'Le Button',
  action: 'login',
} as const

group('Composer|ButtonAuth')
  .add('default', () => <WrappedButton properties={sample} />)
  .add('playground', () => (
    <WrappedButton
      properties={{
        ...sample,
        type: select('Type', 'primary', types),
        variant: select('Variant', 'solid', variants),
        dynamic: boolean('Dynamic', true),
        action: select('Action', 'login', actions),
      }}
    />
  ))
