import type { TypedDocumentNode } from '@apollo/client'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { graphqlClient } from './graphqlClient'
import { whenQuiet } from './whenQuiet'

type Answer<Data> = { asker?: string; isAsking?: boolean; data?: Data; error?: Error }

/**
 * Asks once for each asker, and not without one. For what stands around all screens: the client's own hook costs every
 * start something, also while it is skipped, and then still gives what the last shopper was answered.
 */
export function useAnswer<Data>(query: TypedDocumentNode<Data, Record<string, never>>, asker?: string) {
  const [answer, setAnswer] = useState<Answer<Data>>({})
  const latest = useRef(0)

  const ask = async (fetchPolicy: 'cache-first' | 'network-only'): Promise<Data | undefined> => {
    const mine = ++latest.current
    const settle = (change: Answer<Data>) => {
      if (mine === latest.current)
        setAnswer((last) => ({ ...(last.asker === asker && last), asker, ...change }))
    }
    settle({ isAsking: true })
    const answered = graphqlClient.query({ query, fetchPolicy })
    answered.then(
      ({ data }) => settle({ isAsking: false, data, error: undefined }),
      (error: Error) => settle({ isAsking: false, error }),
    )
    return (await answered).data
  }
  const begun = useRef<string>(undefined)
  const begin = () => {
    if (asker === undefined || begun.current === asker) return
    begun.current = asker
    void ask('cache-first').catch(() => undefined)
  }
  const beginQuietly = useEffectEvent(begin)
  useEffect(() => {
    if (asker === undefined) return undefined
    let isOver = false
    void whenQuiet().then(() => isOver || beginQuietly())
    return () => {
      isOver = true
      begun.current = undefined
    }
  }, [asker])

  const isOwn = asker !== undefined && answer.asker === asker
  return {
    data: isOwn ? answer.data : undefined,
    error: isOwn ? answer.error : undefined,
    isLoading: asker !== undefined && (!isOwn || Boolean(answer.isAsking)),
    /** For a page that is drawn with the answer: it does not wait until all is quiet. */
    askAtOnce: begin,
    /** It rejects when there is no answer; the last one stays. */
    askAgain: () => ask('network-only'),
  }
}
