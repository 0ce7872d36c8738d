import { isFiniteNumber } from '../basics/unknown-values'

const shortestWarmupRestSeconds = 45

/** Half the rest after a work set, but never below 45 seconds. */
export function warmupRestSeconds(workRestSeconds: number | null | undefined): number | null {
  if (!isFiniteNumber(workRestSeconds) || workRestSeconds < 0) return null
  return Math.max(shortestWarmupRestSeconds, Math.round(workRestSeconds / 2))
}
