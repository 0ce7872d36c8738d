import { roundTo } from '@/domain/basics/numbers'
import { readDeviceSetting } from '@/services/cache/device-settings'
import { describeError } from '@/services/errors/describe-error'
import { redactSensitiveText } from '@/services/errors/redaction'

export const perfDebugKey = 'korvu_perf_debug'

let traceCount = 0

export function hasPerfQueryFlag(): boolean {
  return new URLSearchParams(location.search).get('debugPerf') === '1'
}

export function isPerfDebugEnabled(): boolean {
  return hasPerfQueryFlag() || readDeviceSetting(perfDebugKey) === '1'
}

export function logPerfEvent(event: string, fields: Record<string, unknown> = {}): void {
  if (!isPerfDebugEnabled()) return
  const path = redactSensitiveText(location.pathname + location.search + location.hash)
  console.info('[PerfDebug]', event, { path, ts: new Date().toISOString(), ...fields })
}

export interface ApiTrace {
  /** Let the backend tie its own timings to this call. */
  headers: Record<string, string>
  finish(status: number): void
  fail(error: unknown): void
}

/** Logs the start of an API call; null while perf debugging is off. */
export function startApiTrace(method: string, apiPath: string, url: string): ApiTrace | null {
  if (!isPerfDebugEnabled()) return null
  traceCount += 1
  const call = { traceId: `${Date.now().toString(36)}-${traceCount.toString(36)}`, method, apiPath, url }
  const startedAt = performance.now()
  const durationMs = () => roundTo(performance.now() - startedAt, 2)
  logPerfEvent('api:start', call)
  return {
    headers: { 'x-korvu-perf': '1', 'x-korvu-trace-id': call.traceId },
    finish: (status) => logPerfEvent('api:finish', { ...call, status, durationMs: durationMs() }),
    fail: (error) =>
      logPerfEvent('api:error', { ...call, durationMs: durationMs(), error: describeError(error).message }),
  }
}
