import { roundTo } from '@/domain/basics/numbers'
import { readDeviceSetting, writeDeviceSetting } from '@/services/cache/device-settings'
import { describeError } from '@/services/errors/describe-error'
import { redactSensitiveText } from '@/services/errors/redaction'

declare global {
  interface Window {
    __korvuPerf?: { enable(): void; disable(): void; status(): boolean }
  }
}

const storageKey = 'korvu_perf_debug'

let traceCount = 0

function hasQueryFlag(): boolean {
  return new URLSearchParams(location.search).get('debugPerf') === '1'
}

function isPerfDebugEnabled(): boolean {
  return hasQueryFlag() || readDeviceSetting(storageKey) === '1'
}

export function logPerfEvent(event: string, fields: Record<string, unknown> = {}): void {
  if (!isPerfDebugEnabled()) return
  const path = redactSensitiveText(location.pathname + location.search + location.hash)
  console.info('[PerfDebug]', event, { path, ts: new Date().toISOString(), ...fields })
}

function switchPerfDebug(isOn: boolean): void {
  writeDeviceSetting(storageKey, isOn ? '1' : null)
  console.info(isOn ? '[PerfDebug] enabled' : '[PerfDebug] disabled')
}

function observeLongTasks(): void {
  try {
    new PerformanceObserver((tasks) => {
      for (const { duration, name, entryType } of tasks.getEntries()) {
        logPerfEvent('longtask', { durationMs: roundTo(duration, 2), name, entryType })
      }
    }).observe({ entryTypes: ['longtask'] })
    logPerfEvent('enabled', { localStorageKey: storageKey, queryFlag: hasQueryFlag() })
  } catch (error) {
    console.warn('[PerfDebug] Failed to install PerformanceObserver', error)
  }
}

/** Publishes the console switch `__korvuPerf`, once for the page. */
export function installPerfDebugTools(): void {
  if (window.__korvuPerf) return
  window.__korvuPerf = {
    enable: () => switchPerfDebug(true),
    disable: () => switchPerfDebug(false),
    status: isPerfDebugEnabled,
  }
  if (isPerfDebugEnabled() && typeof PerformanceObserver !== 'undefined') observeLongTasks()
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
