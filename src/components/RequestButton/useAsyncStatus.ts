import { useCallback, useEffect, useRef, useState } from 'react'

export const AsyncStatus = { IDLE: 0, LOADING: 1, SUCCESS: 2, FAILED: 3 } as const
export type AsyncStatus = (typeof AsyncStatus)[keyof typeof AsyncStatus]

/** How long an outcome stays before the status is idle again. */
const SHOWN_FOR = 800

/**
 * Tracks an asynchronous operation. Returns a function that runs it and passes on its result or failure, and the status
 * of the latest run. `data` is the result of the latest run that succeeded.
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

  // Memoised by hand: callers' effects depend on `run`, so it must only change when the operation does.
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

/** Starts the operation immediately, and turns a synchronous throw into a rejection. */
const start = async <A extends unknown[], T>(operation: (...args: A) => Promise<T>, args: A) =>
  operation(...args)
