import { record } from '@/platform/recorder'
import { getIsConsoleLoggingEnabled, getLogLevel, type LogLevel } from './buildConfiguration'

type Write = (message: string, context?: Record<string, unknown>) => void

const ranks: Record<LogLevel, number> = { info: 0, warn: 1, error: 2 }

const write =
  (level: LogLevel): Write =>
  (message, context) => {
    if (ranks[level] < ranks[getLogLevel()]) return
    if (getIsConsoleLoggingEnabled()) console[level](message, context ?? '')
    record('log', level, message, context)
  }

/** Every log line ends up here. Features log through log.ts, which adds the shopper and the context. */
export const logSink = { info: write('info'), warn: write('warn'), error: write('error') }
