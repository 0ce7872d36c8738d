import { roundTo } from '@/domain/basics/numbers'
import { writeDeviceSetting } from '@/services/cache/device-settings'
import { hasPerfQueryFlag, isPerfDebugEnabled, logPerfEvent, perfDebugKey } from './perf-debug'

declare global {
  interface Window {
    __korvuPerf?: { enable(): void; disable(): void; status(): boolean }
  }
}

function switchPerfDebug(isOn: boolean): void {
  writeDeviceSetting(perfDebugKey, isOn ? '1' : null)
  console.info(isOn ? '[PerfDebug] enabled' : '[PerfDebug] disabled')
}

function observeLongTasks(): void {
  try {
    new PerformanceObserver((tasks) => {
      for (const { duration, name, entryType } of tasks.getEntries()) {
        logPerfEvent('longtask', { durationMs: roundTo(duration, 2), name, entryType })
      }
    }).observe({ type: 'longtask', buffered: true })
    logPerfEvent('enabled', { localStorageKey: perfDebugKey, queryFlag: hasPerfQueryFlag() })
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
