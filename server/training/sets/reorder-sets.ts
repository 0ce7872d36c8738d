import type { SetChangeReply } from '@/domain/api/set-wire'
import { renumberDrillSets } from '@/domain/sets/set-numbering'
import { defineChange } from '../../calls/define-call'
import type { Change } from '../../calls/user-scope'
import { requireStoredDay } from '../store/day-store'
import { saveSets } from './save-sets'
import { type ReorderInput, reorderShape } from './set-shapes'

export function orderSets(change: Change, { dayId, exerciseIds, ...input }: ReorderInput): SetChangeReply {
  const stored = requireStoredDay(change, dayId)
  // Another device may have moved the sets to another drill meanwhile.
  const listed = stored.day.exercises.filter((set) => exerciseIds.includes(set.id))
  const { drillId } = listed.find((set) => set.drillId === input.drillId) ?? listed[0] ?? input
  const placedRevision = change.revise('training')
  const exercises = renumberDrillSets(stored.day.exercises, drillId, exerciseIds).map((set) =>
    set.drillId === drillId ? { ...set, placedRevision } : set,
  )
  return saveSets(change, stored, { fields: { exercises }, drillIds: [drillId] }).reply
}

export const reorderSets = defineChange(
  { method: 'POST', path: '/reorder_exercise_sets', input: reorderShape },
  orderSets,
)
