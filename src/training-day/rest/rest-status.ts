import { clamp, twoDigits } from '@/domain/basics/numbers'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { registeredMsOf, restSecondsForSet, type SetType, setTypeOf } from '@/domain/sets/rest-after-set'
import { closesSupersetRound, isRestAnchorSet, type SupersetDay, shouldRestAfterSet } from '@/domain/sets/superset-rest'
import { isClockInUse } from '@/domain/sets/typed-set'
import type { GuidedDrillPreloadEntry } from '@/domain/training-days/training-day'
import type { TypedDaySet } from '@/training-log/store/typed-sets'

export type RestState = 'neutral' | 'counting' | 'elapsed'

/** Ten minutes after a set the lifter is no longer resting between two. */
const restWindowSeconds = 600

/** The last set as the store remembers it, whatever day it was logged on. */
interface StoredRestAnchor {
  dayId: string | null
  timestampMs: number
  drillId: number | null
  setType: SetType | null
}

export interface RestPeriodInput {
  dayId: string | null
  day: SupersetDay | null
  sets: readonly LoggedSet[]
  stored: StoredRestAnchor
  currentDrillId: number | null
  /** A set after which rest is shown even in the middle of a superset round. */
  restAfterExerciseId?: string
  drillOf: (drillId: number) => Pick<DrillRecord, 'timeEstimateProfile'> | null
  preloadOf: (drillId: number) => GuidedDrillPreloadEntry | null
}

/** The clock that stands in the place of the rest. A paused one gives way to the rest after a set that was logged since. */
export function clockInPlaceOfRest(
  typedSets: readonly TypedDaySet[],
  sets: readonly LoggedSet[],
): TypedDaySet | undefined {
  const loggedAtMs = Math.max(0, ...sets.map(registeredMsOf))
  return typedSets.findLast(
    (set) => isClockInUse(set) && !(set.durationTimerPaused && Date.parse(set.updatedAt) < loggedAtMs),
  )
}

/** What is known of a rest without looking at the clock. */
export interface RestPeriod {
  /** 0 when there is nothing to count from. */
  startedAtMs: number
  restSeconds: number | null
  isBetweenRounds: boolean
}

/** Among sets of the same time, the later one in the list. */
export function lastRegisteredSet(sets: readonly LoggedSet[]): LoggedSet | null {
  return sets.reduce<LoggedSet | null>(
    (latest, set) => (!latest || registeredMsOf(set) >= registeredMsOf(latest) ? set : latest),
    null,
  )
}

export function restPeriodOf(input: RestPeriodInput): RestPeriod {
  const { day, dayId, stored } = input
  const latest = lastRegisteredSet(input.sets)
  const anchor = dayId && stored.dayId === dayId && stored.timestampMs > 0 ? stored : null
  const startedAtMs = anchor?.timestampMs ?? (latest ? registeredMsOf(latest) : 0)

  const followsRounds = day && latest && !isRestAnchorSet(latest, input.restAfterExerciseId)
  const drillId = anchor?.drillId ?? latest?.drillId ?? input.currentDrillId
  if (drillId === null || (followsRounds && !shouldRestAfterSet(day, latest))) {
    return { startedAtMs, restSeconds: null, isBetweenRounds: false }
  }
  const setType = anchor?.setType ?? (latest ? setTypeOf(latest) : 'work')
  return {
    startedAtMs,
    restSeconds: restSecondsForSet(input.drillOf(drillId), input.preloadOf(drillId), setType),
    isBetweenRounds: Boolean(followsRounds && closesSupersetRound(day, latest)),
  }
}

/** -1 without a start, and for a start in the future. */
export function elapsedRestSeconds(startedAtMs: number, nowMs: number): number {
  return startedAtMs > 0 && nowMs >= startedAtMs ? Math.floor((nowMs - startedAtMs) / 1000) : -1
}

export function restStateOf(elapsedSeconds: number, restSeconds: number | null): RestState {
  if (restSeconds === null || elapsedSeconds < 0 || elapsedSeconds >= restWindowSeconds) return 'neutral'
  return elapsedSeconds < restSeconds ? 'counting' : 'elapsed'
}

/** "0:05", "1:30", "75:00": there is no hour field. */
function formatRestClock(seconds: number): string {
  const whole = Math.max(0, Math.floor(seconds))
  return `${Math.floor(whole / 60)}:${twoDigits(whole % 60)}`
}

export interface RestClockTexts {
  primary: string
  suffix: string
  recommended: string
}

/** The time left out of the whole rest; after that, the time over beside the time since the set. */
export function restClockTexts(elapsedSeconds: number, restSeconds: number | null): RestClockTexts {
  const elapsed = Math.max(0, elapsedSeconds)
  const rest = Math.max(0, restSeconds ?? 0)
  const recommended = formatRestClock(rest)
  return elapsed < rest
    ? { primary: formatRestClock(rest - elapsed), suffix: `/ ${recommended}`, recommended }
    : { primary: `+${formatRestClock(elapsed - rest)}`, suffix: `/ ${formatRestClock(elapsed)}`, recommended }
}

/** The bar drains while the rest runs, and stands full once it is over. */
export function restBarPercent(elapsedSeconds: number, restSeconds: number | null): number {
  if (restStateOf(elapsedSeconds, restSeconds) === 'elapsed') return 100
  return restSeconds ? clamp(((restSeconds - Math.max(0, elapsedSeconds)) / restSeconds) * 100, 0, 100) : 0
}
