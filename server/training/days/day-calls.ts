import * as v from 'valibot'
import type { AddDayReply, DeleteDayReply } from '@/domain/api/day-wire'
import { isEmptyDay } from '@/domain/training-days/active-workout-policy'
import { defineChange } from '../../calls/define-call'
import { idShape, numberShape } from '../../calls/shapes'
import { deleteDayWithProgress } from '../../plans/program-completion'
import { saveDay } from '../save-day'
import { readStoredDay, withoutSets } from '../store/day-store'
import { readDrillRecords } from '../store/drill-records'
import { closingCalls } from './closing-calls'
import { createDay } from './create-day'
import { dayCreateShape } from './day-shapes'
import { restoreDay } from './restore-day'
import { updateDay } from './update-day'

const addDay = defineChange(
  { method: 'POST', path: '/add_day', input: dayCreateShape },
  (change, input): AddDayReply => ({ success: true, day: withoutSets(createDay(change, input).day) }),
)

const deletionShape = v.object({
  dayId: idShape,
  onlyIfEmpty: v.optional(v.boolean()),
  expectedRevision: v.optional(numberShape),
})

const removeDay = defineChange(
  { method: 'DELETE', path: '/delete_day', input: deletionShape },
  (change, { dayId, onlyIfEmpty, expectedRevision = Infinity }): DeleteDayReply => {
    const revision = change.revise('training')
    if (onlyIfEmpty) {
      const stored = readStoredDay(change, dayId)
      const isFilled =
        stored && (stored.fieldsRevision > expectedRevision ? !isEmptyDay(stored.day) : stored.day.exercises.length > 0)
      // A day that another device has filled gets a new revision, which brings it back to the one that dropped it.
      if (stored) saveDay(change, stored, { ...stored, state: isFilled ? 'kept' : 'cleared' })
      // That device has taken it out of its program's start history too.
      if (stored?.day.activeProgramSession) change.revise('planning')
    } else deleteDayWithProgress(change, dayId)
    return { success: true, drill_records: readDrillRecords(change, revision - 1) }
  },
)

export const dayCalls = [addDay, updateDay, ...closingCalls, removeDay, restoreDay]
