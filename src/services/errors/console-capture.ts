import type { ClientErrorReport, ErrorSeverity } from '@/domain/api/client-error-report'
import { describeError } from './describe-error'

type Capture = (text: string, options: { source: string; severity: ErrorSeverity }) => void

let savedConsole: Pick<Console, 'error' | 'warn'> | null = null
/** Another tool may have wrapped the console so that even the saved functions lead back to the capture. */
let isWritingOwnLine = false

export function writeReportToConsole(report: ClientErrorReport): void {
  const write = (savedConsole ?? console)[report.severity === 'error' ? 'error' : 'warn']
  isWritingOwnLine = true
  try {
    write.call(console, `[TovrikError] ${report.errorId} ${report.source}: ${report.message}`, report)
  } finally {
    isWritingOwnLine = false
  }
}

function isReportableWarning(values: unknown[]): boolean {
  const [tag] = values
  const isTagged = typeof tag === 'string' && tag.startsWith('[') && values.length > 1
  return isTagged || values.some((value) => value instanceof Error)
}

/** Firefox and Safari leave the message out of the stack. */
function stackWithMessage({ name, message, stack }: Error): string {
  return stack?.includes(message) ? stack : `${name}: ${message}\n${stack ?? ''}`.trim()
}

function consoleTextOf(value: unknown): string {
  if (value instanceof Error) return stackWithMessage(value)
  return typeof value === 'string' ? value : describeError(value).message
}

/** Turns console errors and tagged warnings into reports. Returns the function that restores the console. */
export function installConsoleCapture(capture: Capture): () => void {
  const saved = { error: console.error, warn: console.warn }
  savedConsole = saved
  const report = (values: unknown[], source: string, severity: ErrorSeverity) => {
    if (!isWritingOwnLine && values.length > 0) capture(values.map(consoleTextOf).join('\n'), { source, severity })
  }
  console.error = (...values: unknown[]) => {
    saved.error.apply(console, values)
    report(values, 'console.error', 'error')
  }
  console.warn = (...values: unknown[]) => {
    saved.warn.apply(console, values)
    if (isReportableWarning(values)) report(values, 'console.warn', 'warning')
  }
  return () => {
    Object.assign(console, saved)
    savedConsole = null
  }
}
