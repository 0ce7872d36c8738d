/*
 * Compares, for each drill of a program, the best set of the first workout that had one with the
 * best set of the last. `programSlots` lists the places of the program's exercises, which are then
 * grouped by drill. `bestSetOfDay` uses them to find the sets that were done for the program on a
 * day, and `finaleChange` words the difference. The days must come in oldest first, as the first
 * and last best sets are taken by position.
 */
import { distinctBy, groupBy, isPresent } from '@/domain/basics/lists'
import { isPositiveNumber, isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { repetitionsText } from '@/domain/naming/counted-words'
import type { ActiveProgramSession } from '@/domain/plans/planned-exercise-types'
import { buildProgramSlotId } from '@/domain/plans/program-slots'
import type { ProgramSessionRecord } from '@/domain/plans/program-types'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { isWarmupSet } from '@/domain/sets/rir-scale'
import { totalLoadKg } from '@/domain/units/load-value'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { translate } from '@/services/i18n/translate'
import type { ProgramDay } from './program-days'
import type { ResultContext } from './result-context'
import { type ChangeDirection, percentTrend, type SummaryChange, signedChange } from './summary-trends'
import { finaleSetLabel, summaryWeightTexts } from './summary-weight'

export interface ProgramFinaleRow {
  drillId: number
  drill: DrillRecord | null
  name: string
  firstLabel: string
  lastLabel: string
  changeLabel: string
  changeDirection: ChangeDirection
}

interface ProgramSlot {
  id: string
  drillId: number
  sessionId: string
}

const tieKg = 0.01
const smallestChangeKg = 0.05

/** Without the program's sessions, the day's own plan is all that is known of it. */
function programSlots(session: ActiveProgramSession, sessions: readonly ProgramSessionRecord[]): ProgramSlot[] {
  if (sessions.length > 0) {
    return sessions.flatMap(({ id: sessionId, exercises }) =>
      exercises.map(({ drillId }, index) => ({
        id: buildProgramSlotId(session.programId, sessionId, index),
        drillId,
        sessionId,
      })),
    )
  }
  const slots = session.exercises.map((exercise) => ({
    id: exercise.plannedSourceExerciseInstanceId,
    drillId: exercise.plannedDrillId,
    sessionId: session.sessionId,
  }))
  // Two exercises of a day may share a planned slot, which would otherwise be listed twice.
  return distinctBy(slots, (slot) => slot.id)
}

/**
 * The one-rep max decides first, then the total load, then the repetitions. Values within 0.01 kg
 * of each other pass on to the next measure: with 112.5 on both sides, 60 kg beats 55 kg. On a
 * full tie the answer is false, so the earlier set stays the best.
 */
function beats(set: LoggedSet, best: LoggedSet): boolean {
  const oneRmLead = (set.performedOneRm || 0) - (best.performedOneRm || 0)
  if (Math.abs(oneRmLead) > tieKg) return oneRmLead > 0
  const loadLead = totalLoadKg(set) - totalLoadKg(best)
  if (Math.abs(loadLead) > tieKg) return loadLead > 0
  return (set.repetitions ?? 0) > (best.repetitions ?? 0)
}

/**
 * A set carries the id of its instance on the day, which is the slot's id only until the slot is continued. The day may
 * also have had the drill in another slot: one that was removed from the program since has moved those after it.
 */
function bestSetOfDay(day: ProgramDay, drillId: number, slots: readonly ProgramSlot[]): LoggedSet | null {
  const { sessionId, exercises } = day.activeProgramSession
  const slotIds = slots.filter((slot) => slot.sessionId === sessionId).map((slot) => slot.id)
  // The drill has no slot in this day's session, so sets of it done there are left out.
  if (slotIds.length === 0) return null
  const instanceIds = exercises
    .filter(
      (exercise) => exercise.plannedDrillId === drillId || slotIds.includes(exercise.plannedSourceExerciseInstanceId),
    )
    .map((exercise) => exercise.sourceExerciseInstanceId)
  // A set without an instance id is accepted when the day's plan has no matching exercise; once
  // there is a match, a set must carry its id.
  const isOfSlot = ({ sourceExerciseInstanceId: id }: LoggedSet) =>
    id ? instanceIds.includes(id) : instanceIds.length === 0
  return day.exercises
    .filter((set) => set.drillId === drillId && isPositiveNumber(set.repetitions) && !isWarmupSet(set) && isOfSlot(set))
    .reduce<LoggedSet | null>((best, set) => (!best || beats(set, best) ? set : best), null)
}

export function finaleChange(first: LoggedSet | null, last: LoggedSet | null, context: ResultContext): SummaryChange {
  if (!first || !last) return { label: translate('day.summary.programFinale.noDiff'), direction: 'neutral' }
  const same: SummaryChange = { label: translate('day.summary.programFinale.same'), direction: 'neutral' }

  // If either set lacks a one-rep max, the repetitions are compared, even when the other has one:
  // 10 to 8 reads as two fewer.
  if (!isPositiveNumber(first.performedOneRm) || !isPositiveNumber(last.performedOneRm)) {
    const repetitions = (last.repetitions ?? 0) - (first.repetitions ?? 0)
    const wording = { locale: context.locale, translate }
    return repetitions ? signedChange(repetitions, repetitionsText(Math.abs(Math.round(repetitions)), wording)) : same
  }
  const gainKg = last.performedOneRm - first.performedOneRm
  // Below 0.05 kg the two read as the same. From there on a percentage is preferred, and the
  // kilograms step in when that is too small to show: 200 to 200.06 is 0.03%, so +0.06 kg appears.
  if (Math.abs(gainKg) < smallestChangeKg) return same
  return (
    percentTrend(last.performedOneRm, first.performedOneRm, context.locale) ??
    signedChange(gainKg, summaryWeightTexts(last.drillId, context).exact(Math.abs(gainKg)))
  )
}

/** Each drill of a program, its first best set against its last. `trainingDays` come oldest first. */
export function buildProgramFinaleRows(
  session: ActiveProgramSession,
  sessions: readonly ProgramSessionRecord[],
  trainingDays: readonly ProgramDay[],
  context: ResultContext,
): ProgramFinaleRow[] {
  const slots = programSlots(session, sessions).filter((slot) => isPositiveSafeInteger(slot.drillId))
  return [...groupBy(slots, (slot) => slot.drillId)].map(([drillId, drillSlots]) => {
    // Days without a matching set drop out, so a drill begun in the third workout is measured from
    // there. With one such day, first and last are the same set and the change reads as the same.
    const bestSets = trainingDays.map((day) => bestSetOfDay(day, drillId, drillSlots)).filter(isPresent)
    const first = bestSets[0] ?? null
    const last = bestSets.at(-1) ?? null
    const change = finaleChange(first, last, context)
    const drill = context.drillOf(drillId)
    return {
      drillId,
      drill,
      name: drillDisplayName(drill, context.drillLanguage),
      firstLabel: finaleSetLabel(first, context),
      lastLabel: finaleSetLabel(last, context),
      changeLabel: change.label,
      changeDirection: change.direction,
    }
  })
}
