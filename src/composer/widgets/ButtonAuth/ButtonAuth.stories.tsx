import { boolean, group, select } from '@catalogue'
import { useEffect, type ComponentProps } from 'react'
import { StoryFrame } from '@/composer/StoryFrame'
import { eventBus } from '@/events/eventBus'
import { ButtonAuth } from './ButtonAuth'

const types = ['primary', 'secondary', 'error', 'disabled'] as const
const variants = ['solid', 'outlined'] as const
const actions = ['login', 'logout', 'register'] as const

function WrappedButton(props: ComponentProps<typeof ButtonAuth>) {
  useEffect(() => {
    const subscriptions = [
      eventBus.subscribe('initLogin', () => console.log('LOGIN')),
      eventBus.subscribe('logout', () => console.log('LOGOUT')),
      eventBus.subscribe('register', () => console.log('REGISTER')),
    ]
    return () => subscriptions.forEach((subscription) => subscription.unsubscribe())
  }, [])
  return (
    <StoryFrame>
      <ButtonAuth {...props} />
    </StoryFrame>
  )
}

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
