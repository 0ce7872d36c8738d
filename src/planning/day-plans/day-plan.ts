import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { FreeSessionSegment } from '@/domain/plans/planned-exercise-types'
import type { TrainingDay } from '@/domain/training-days/training-day'

/** What a day means to do, as against what was logged. */
export type DayPlan = Pick<
  TrainingDay,
  | 'sessionMode'
  | 'supersets'
  | 'pendingDrillIds'
  | 'activeProgramSession'
  | 'activeTemplateSession'
  | 'freeSessionSuggestion'
  | 'freeSessionExerciseSegments'
>

export type PlannedDay = DayPlan & Pick<TrainingDay, 'dayId' | 'exercises'>

/** A drill with its name in the plan. `drill` is null when the catalogue doesn't know it. */
export interface LabelledDrill<Drill extends DrillRecord | null = DrillRecord | null> {
  id: number
  drill: Drill
  label: string
}

/**
 * Ends a free exercise where it was before it went on with the drill, and drops the sets that were planned from there on.
 * One that begins with the drill, or has gone on to another since, keeps its line.
 */
function withoutContinuation(segments: FreeSessionSegment[], drillId: number): FreeSessionSegment[] {
  const last = segments.find((segment) => segment.drillId === drillId && segment.continuedFromSourceExerciseInstanceId)
  const isContinued = segments.some(
    (segment) => segment.continuedFromSourceExerciseInstanceId === last?.sourceExerciseInstanceId,
  )
  if (!last || isContinued) return segments
  const plannedSets = last.plannedSets === null ? null : last.plannedSets - (last.sets ?? 0)
  if (plannedSets === 0) return segments
  const isInLine = (segment: FreeSessionSegment) =>
    segment.plannedSourceExerciseInstanceId === last.plannedSourceExerciseInstanceId
  return segments
    .filter((segment) => segment !== last)
    .map((segment) => (isInLine(segment) ? { ...segment, plannedSets } : segment))
}

/** The day without a drill's sets, supersets and planned exercises; null when it has nothing of the drill. */
export function dayWithoutDrill(day: PlannedDay, drillId: number): Partial<PlannedDay> | null {
  const { activeProgramSession: program, activeTemplateSession: template } = day
  const isOther = (item: { drillId: number }) => item.drillId !== drillId
  const held = [...day.exercises, ...(program?.exercises ?? []), ...(template?.exercises ?? [])]
  const supersets = day.supersets.filter((superset) => !superset.drillIds.includes(drillId))
  // Once its sets are deleted, a superset may be all that still names the drill.
  const isPaired = supersets.length < day.supersets.length
  if (held.every(isOther) && !day.pendingDrillIds.includes(drillId) && !isPaired) return null
  return {
    exercises: day.exercises.filter(isOther),
    supersets,
    pendingDrillIds: day.pendingDrillIds.filter((id) => id !== drillId),
    freeSessionExerciseSegments: withoutContinuation(day.freeSessionExerciseSegments, drillId),
    ...(program && { activeProgramSession: { ...program, exercises: program.exercises.filter(isOther) } }),
    ...(template && { activeTemplateSession: { ...template, exercises: template.exercises.filter(isOther) } }),
  }
}
