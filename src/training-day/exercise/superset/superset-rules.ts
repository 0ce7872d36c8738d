import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { DaySuperset } from '@/domain/plans/day-plan-types'
import { isFailedSet } from '@/domain/sets/optimistic-sync'
import { isPerformedWorkSet } from '@/domain/sets/superset-rest'
import type { TrainingDay } from '@/domain/training-days/training-day'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { supersetLetterLabel } from '@/training-day/day/supersets/superset-rows'
import { setLoggerContextForDrill, setLoggerContextKey } from '@/training-day/prescription/logger-context'
import { liveDeckContextKey, readLiveDeckViewState } from '@/training-day/set-logger/core/view-state'
import { emptySetLoggerState, readSetLoggerState } from '@/training-day/set-logger/drafts/logger-state'
import { isSuggestedPlanComplete } from '@/training-day/set-logger/rows/logger-rows'
import { modeInSuperset } from './partner/superset-rows'

/** "A1", "B2"; empty outside a superset. */
export function supersetPositionLabel(
  day: TrainingDay | null,
  superset: DaySuperset | null,
  drillId: number | null,
): string {
  if (!day || !superset || drillId === null) return ''
  const letter = supersetLetterLabel(day.supersets.findIndex(({ id }) => id === superset.id))
  return `${letter}${superset.drillIds.indexOf(drillId) + 1}`
}

/** One of the two drills, as its own logger would open it. */
export interface SupersetMember {
  drill: Pick<DrillRecord, 'id' | 'unitId'>
  prescription: ExercisePrescription | null
}

const workSetsDone = (day: TrainingDay, drillId: number) =>
  day.exercises.filter((set) => set.drillId === drillId && isPerformedWorkSet(set)).length

/** Whether the sets that are planned or asked for are done; null where nobody has said how many. */
function isMemberDone(day: TrainingDay, { drill, prescription }: SupersetMember): boolean | null {
  const context = setLoggerContextForDrill(day, drill, prescription)
  const { workSetTarget, warmupSkipped } = readLiveDeckViewState(liveDeckContextKey(context), { readOnly: true })
  const guidanceMode = modeInSuperset(day, drill, prescription)
  if (guidanceMode === 'free') return workSetTarget === null ? null : workSetsDone(day, drill.id) >= workSetTarget
  const loggerKey = setLoggerContextKey(context)
  return isSuggestedPlanComplete({
    dayId: day.dayId,
    prescription,
    guidanceMode,
    // A drill that was done on another phone has stored nothing here.
    state: readSetLoggerState(loggerKey, { readOnly: true }) ?? emptySetLoggerState(loggerKey, 0),
    exercises: day.exercises,
    warmupSkipped,
  })
}

/** Whether nothing is left of the superset's other drill, so that finishing this one may finish both. */
export function isSupersetPartnerComplete(
  day: TrainingDay,
  superset: DaySuperset,
  drillId: number,
  memberOf: (drillId: number) => SupersetMember | null,
): boolean {
  const otherId = superset.drillIds.find((id) => id !== drillId)
  if (otherId === undefined || day.exercises.some((set) => set.drillId === drillId && isFailedSet(set))) return false
  if (superset.finishedDrillIds.includes(otherId)) return true
  const [own, partner] = [memberOf(drillId), memberOf(otherId)]
  if (!own || !partner) return false
  // Without a number of its own, the partner goes on for as long as this drill.
  const hasKeptPace = () => !!isMemberDone(day, own) && workSetsDone(day, otherId) >= workSetsDone(day, drillId)
  return isMemberDone(day, partner) ?? hasKeptPace()
}
