import type { ChangeDrillReply } from '@/domain/api/set-wire'
import { compareText, distinct, groupBy, latestText } from '@/domain/basics/lists'
import { textOrNull } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { sortLoggedSets } from '@/domain/sets/set-order'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { planAfterDrillMove } from '@/planning/day-plans/drill-move'
import { readUserCatalogue } from '../../account/catalogue/user-catalogue'
import { defineChange } from '../../calls/define-call'
import type { Change } from '../../calls/user-scope'
import { partsAfter } from '../store/day-parts'
import { requireStoredDay } from '../store/day-store'
import { confirmedSet, saveSets } from './save-sets'
import { newSet } from './set-entries'
import { type DrillChangeInput, drillChangeShape } from './set-shapes'

/** The sets move also where the plan can't follow: they are what the lifter did. */
function planAfter(
  day: TrainingDay,
  input: DrillChangeInput,
  targetDrill: DrillRecord | undefined,
): Partial<TrainingDay> {
  if (!targetDrill) return {}
  const targetDrillLabel = textOrNull(input.targetDrillLabel) ?? targetDrill.label
  try {
    return planAfterDrillMove(day, { ...input, targetDrill, targetDrillLabel }) ?? {}
  } catch (error) {
    console.warn("[server] A day's plan could not follow its sets:", error)
    return {}
  }
}

/** The sets of several drills in the order in which they were done. Those of one drill keep the order that they have there. */
function sortAcrossDrills(sets: readonly LoggedSet[]): LoggedSet[] {
  const sorted = [...groupBy(sortLoggedSets(sets), (set) => set.drillId).values()].flatMap((ofDrill) =>
    ofDrill.map((set, index) => {
      // A set that the lifter has put behind a later one goes with that.
      const doneBy = latestText(ofDrill.slice(0, index + 1).map(({ registered }) => registered)) ?? ''
      return { set, doneBy }
    }),
  )
  return sorted.sort((first, second) => compareText(first.doneBy, second.doneBy)).map(({ set }) => set)
}

export function moveSets(change: Change, input: DrillChangeInput): ChangeDrillReply {
  const { dayId, sourceDrillId, targetDrillId: drillId, sourceExerciseInstanceId, exerciseIds } = input
  const stored = requireStoredDay(change, dayId)
  const targetDrill = readUserCatalogue(change).drillsById.get(drillId)
  const placedRevision = change.revise('training')
  const sets = sortAcrossDrills(stored.day.exercises.filter((set) => exerciseIds.includes(set.id)))
  // Numbered by different drills, their numbers say nothing about each other.
  const areApart = sets.some((set) => set.drillId !== sets[0]?.drillId)
  const move = (set: LoggedSet) => ({
    ...set,
    drillId,
    sourceExerciseInstanceId,
    placedRevision,
    categoryId: targetDrill?.categoryId ?? set.categoryId,
    setNumber: areApart ? sets.indexOf(set) + 1 : set.setNumber,
  })
  const exercises = stored.day.exercises.map((set) => (sets.includes(set) ? move(set) : set))
  // Another device may have taken them to a third drill meanwhile, and the plan with them, which must leave that first.
  const thirdDrillIds = distinct(sets.map((set) => set.drillId)).filter((id) => id !== sourceDrillId)
  const leftDrillIds = [...thirdDrillIds, sourceDrillId]
  let plan: Partial<TrainingDay> = {}
  for (const leftId of leftDrillIds) {
    const day = { ...stored.day, ...plan, exercises }
    plan = { ...plan, ...planAfter(day, { ...input, sourceDrillId: leftId }, targetDrill) }
  }
  const partRevisions = partsAfter(stored.partRevisions, stored.day, plan, placedRevision)
  const setChange = { fields: { ...plan, exercises }, drillIds: distinct([...leftDrillIds, drillId]) }
  const { day, reply } = saveSets(change, { ...stored, partRevisions }, setChange)

  // The device repeats the move until every id is answered for, also one that has been deleted since. Such a set
  // is answered with an empty one that is not stored, and the next synchronisation takes it away.
  const standIn = (id: string) =>
    newSet({ id, dayId, drillId, sourceExerciseInstanceId, registered: change.nowIso }, day, targetDrill)
  return { ...reply, movedExercises: exerciseIds.map((id) => confirmedSet(day, standIn(id))) }
}

export const changeDrill = defineChange(
  { method: 'POST', path: '/change_exercise_drill', input: drillChangeShape },
  moveSets,
)
