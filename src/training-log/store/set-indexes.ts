import { groupBy } from '@/domain/basics/lists'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { sortLoggedSets } from '@/domain/sets/set-order'
import { buildExerciseIndexes } from '@/domain/training-days/exercise-indexes'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { TrainingLogState } from './training-log-state'

/** Beyond this many changed sets, building the indexes anew is cheaper than filing each. */
const mostSetsToRefile = 500

export function hasExerciseIndexes(state: TrainingLogState): boolean {
  return state.exercisesByDayId !== null && state.exercisesByDrill !== null
}

export function dropExerciseIndexes(state: TrainingLogState): void {
  state.exercisesByDayId = null
  state.exercisesByDrill = null
}

export function rebuildIndexesFromDays(state: TrainingLogState): void {
  const { byDayId, byDrill } = buildExerciseIndexes(state.days)
  state.exercisesByDayId = byDayId.size > 0 ? byDayId : null
  state.exercisesByDrill = byDrill.size > 0 ? byDrill : null
}

export function ensureExerciseIndexesReady(state: TrainingLogState): void {
  if (!hasExerciseIndexes(state)) rebuildIndexesFromDays(state)
}

/** Only the lists of the drills concerned are replaced, so the screens of other drills have nothing to do. */
function refileByDrill(
  index: ReadonlyMap<number, readonly LoggedSet[]>,
  gone: ReadonlySet<LoggedSet>,
  added: readonly LoggedSet[],
): Map<number, readonly LoggedSet[]> {
  const next = new Map(index)
  const addedByDrill = groupBy(added, (set) => set.drillId)
  for (const drillId of new Set([...gone, ...added].map((set) => set.drillId))) {
    const held = index.get(drillId) ?? []
    const kept = gone.size > 0 ? held.filter((set) => !gone.has(set)) : held
    const filed = addedByDrill.get(drillId)
    // New sets are only appended: sorting a staple drill's long list would take most of the time of logging one.
    if (filed) next.set(drillId, gone.size > 0 ? sortLoggedSets([...kept, ...filed]) : kept.concat(filed))
    else if (kept.length > 0) next.set(drillId, kept)
    else next.delete(drillId)
  }
  return next
}

/** Brings built indexes in step after the day records `before` have given way to `after`. */
export function refileDays(
  state: TrainingLogState,
  before: readonly TrainingDay[],
  after: readonly TrainingDay[],
): void {
  if (!state.exercisesByDayId || !state.exercisesByDrill) return
  const formerSets = new Set(before.flatMap((day) => day.exercises))
  const { allExercises, byDayId } = buildExerciseIndexes(after)
  const added = allExercises.filter((set) => !formerSets.has(set))
  const gone = new Set(formerSets)
  for (const set of allExercises) gone.delete(set)
  if (added.length + gone.size === 0) return
  if (Math.max(added.length, gone.size) > mostSetsToRefile) {
    rebuildIndexesFromDays(state)
    return
  }

  const byDay = new Map(state.exercisesByDayId)
  for (const day of before) byDay.delete(day.dayId)
  for (const [dayId, sets] of byDayId) byDay.set(dayId, sets)

  state.exercisesByDayId = byDay
  state.exercisesByDrill = refileByDrill(state.exercisesByDrill, gone, added)
}
