import { randomUUID } from 'node:crypto'
import * as v from 'valibot'
import type { AddExerciseReply, SetChangeReply, UpdateExerciseReply } from '@/domain/api/set-wire'
import { numberOfNewSet } from '@/domain/sets/set-order'
import { readUserCatalogue } from '../../account/catalogue/user-catalogue'
import { conflict, notFound, notYetKnown } from '../../calls/call-error'
import { defineChange } from '../../calls/define-call'
import { idShape } from '../../calls/shapes'
import type { Change } from '../../calls/user-scope'
import { readStoredDay, requireStoredDay } from '../store/day-store'
import { burySet, readSet } from '../store/set-store'
import { changeDrill } from './change-drill'
import { reorderSets } from './reorder-sets'
import { confirmedSet, saveSets } from './save-sets'
import { editedSet, newSet } from './set-entries'
import { addSetShape, editSetShape } from './set-shapes'

const addSet = defineChange(
  { method: 'POST', path: '/add_exercise', input: addSetShape },
  (change, input): AddExerciseReply => {
    const { drillId, clientExerciseId: id = randomUUID() } = input
    const stored = readStoredDay(change, input.dayId)
    if (!stored) throw stored === null ? notFound('day') : notYetKnown('day')
    const known = readSet(change, id)
    if (known === null) throw conflict('exercise_deleted')
    if (known && known.dayId !== input.dayId) throw conflict('exercise_id_taken')

    const { exercises, pendingDrillIds } = stored.day
    const registered = input.registeredAt ?? change.nowIso
    const drillSets = exercises.filter((set) => set.drillId === drillId)
    const setNumber = numberOfNewSet(drillSets, { id, registered, date: stored.day.date })
    const drill = readUserCatalogue(change).drillsById.get(drillId)
    const set = known ?? newSet({ ...input, id, registered, setNumber }, stored.day, drill)
    const fields = {
      exercises: known ? exercises : [...exercises, set],
      pendingDrillIds: pendingDrillIds.filter((pendingId) => pendingId !== drillId),
    }
    const { day, reply } = saveSets(change, stored, { fields, drillIds: [drillId], changedAt: registered })
    return { ...confirmedSet(day, set), ...reply }
  },
)

const editSet = defineChange(
  { method: 'POST', path: '/update_exercise', input: editSetShape },
  (change, input): UpdateExerciseReply => {
    const known = readSet(change, input.exerciseId)
    if (known === undefined) throw notFound('exercise')
    // A conflict makes the device read the day again, and so learn that the set is gone.
    if (known === null) throw conflict('exercise_deleted')
    const edited = editedSet(known, input, readUserCatalogue(change).drillsById.get(known.drillId))
    if (edited !== known && (known.revision ?? 0) > (input.expectedRevision ?? Infinity)) {
      throw conflict('exercise_revision_conflict', { currentRevision: known.revision })
    }
    const stored = requireStoredDay(change, known.dayId)
    const exercises = stored.day.exercises.map((set) => (set.id === edited.id ? edited : set))
    const { day, reply } = saveSets(change, stored, { fields: { exercises }, drillIds: [edited.drillId] })
    const exercise = confirmedSet(day, edited)
    return { ...reply, exercise, revision: exercise.revision }
  },
)

/** For good. */
export function deleteSet(change: Change, id: string): SetChangeReply {
  const known = readSet(change, id)
  if (!known) {
    // Its add may still be on its way, or another device may yet give it back.
    burySet(change, id)
    change.revise('training')
    return { success: true }
  }
  const stored = requireStoredDay(change, known.dayId)
  const exercises = stored.day.exercises.filter((set) => set.id !== id)
  return saveSets(change, stored, { fields: { exercises }, drillIds: [known.drillId] }).reply
}

const removeSet = defineChange(
  { method: 'DELETE', path: '/remove_exercise', input: v.object({ exerciseId: idShape }) },
  (change, { exerciseId }) => deleteSet(change, exerciseId),
)

export const setCalls = [addSet, editSet, removeSet, reorderSets, changeDrill]
