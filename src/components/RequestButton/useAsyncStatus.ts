import { useCallback, useEffect, useRef, useState } from 'react'

export const AsyncStatus = { IDLE: 0, LOADING: 1, SUCCESS: 2, FAILED: 3 } as const
export type AsyncStatus = (typeof AsyncStatus)[keyof typeof AsyncStatus]

/** How long an outcome stays before the status is idle again. */
const SHOWN_FOR = 800

/**
 * Follows an asynchronous operation: the function that runs it, which passes on its result or failure, and how the
 * latest run stands. `data` is the result of the latest run that succeeded.
 */
export function useAsyncStatus<A extends unknown[], T>(operation: (...args: A) => Promise<T>) {
  const [status, setStatus] = useState<AsyncStatus>(AsyncStatus.IDLE)
  const [success, setSuccess] = useState<{ run: number; data?: T }>({ run: 0 })
  const latest = useRef(0)
  const backToIdle = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(
    () => () => {
      latest.current++
      clearTimeout(backToIdle.current)
    },
    [],
  )

  // By hand: callers' effects depend on it, so it is the same as long as the operation is.
  const run = useCallback(
    (...args: A): Promise<T> => {
      const thisRun = ++latest.current
      const settle = (outcome: AsyncStatus) => {
        // An earlier run must not free a button while a later one is still under way.
        if (thisRun !== latest.current) return
        setStatus(outcome)
        backToIdle.current = setTimeout(() => setStatus(AsyncStatus.IDLE), SHOWN_FOR)
      }
      clearTimeout(backToIdle.current)
      setStatus(AsyncStatus.LOADING)
      return start(operation, args).then(
        (data) => {
          setSuccess((known) => (known.run > thisRun ? known : { run: thisRun, data }))
          settle(AsyncStatus.SUCCESS)
          return data
        },
        (failure: unknown) => {
          settle(AsyncStatus.FAILED)
          throw failure
        },
      )
    },
    [operation],
  )

  return [run, { status, data: success.data }] as const
}

/** At once; what the operation throws before its first wait rejects too. */
const start = async <A extends unknown[], T>(operation: (...args: A) => Promise<T>, args: A) =>
  operation(...args)
