import type { Context, PropsWithChildren } from 'react'
import { defaultContext as messages, MessagesContext } from '@/messages/messages'

const standInFor = <T,>(Context: Context<T>, value: T) =>
  function StandInProvider({ children }: PropsWithChildren) {
    return <Context value={value}>{children}</Context>
  }

// Features that are not built yet: each shows what its context says without a provider.
export const StandInMessageProvider = standInFor(MessagesContext, messages)
