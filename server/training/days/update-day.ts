import type * as v from 'valibot'
import type { DayUpdatePayload, UpdateDayReply } from '@/domain/api/day-wire'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import { buildTrainingBodyweightMetric } from '@/domain/health/training-bodyweight'
import { timeZoneOrDefault } from '@/domain/time/time-zones'
import { holdsNoteOrPlan } from '@/domain/training-days/active-workout-policy'
import { buildDayUpdatePatch } from '@/domain/training-days/day-update-patch'
import { pendingDrillsAfter } from '@/domain/training-days/lifecycle/pending-drills'
import { deriveFreeSessionSource } from '@/domain/training-days/session-mode'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { readUserCatalogue } from '../../account/catalogue/user-catalogue'
import { readTrainingBodyweight } from '../../account/health/body-metric-store'
import { readProfile } from '../../account/profile/profile-store'
import { conflict } from '../../calls/call-error'
import { defineChange } from '../../calls/define-call'
import { readOrRefuse } from '../../calls/shapes'
import type { Change } from '../../calls/user-scope'
import { dayStateOf } from '../day-state'
import { saveDayFields } from '../save-day'
import { setsAtWeight } from '../sets/set-entries'
import { requireStoredDay } from '../store/day-store'
import { changeBodyMetric, followFirstWeighing } from '../weighings/former-weighings'
import { sessionsAfter } from './day-sessions'
import { dayUpdateShape } from './day-shapes'

function patchOf(change: Change, day: TrainingDay, update: DayUpdatePayload): Partial<TrainingDay> {
  // Like a replay on the device, an update may meet a day that was closed meanwhile.
  const moment = { now: change.nowIso, timeZone: timeZoneOrDefault(readProfile(change)?.timeZone), isReplay: true }
  const patch = readOrRefuse(
    () =>
      buildDayUpdatePatch(day, update, moment) ??
      // Another device has dropped the suggestion that this one still follows; the rest of the update holds.
      buildDayUpdatePatch(day, { ...update, freeSessionSource: 'manual' }, moment),
  )
  const after = { ...day, ...patch }
  return {
    ...patch,
    ...sessionsAfter(day, update),
    // They may have been planned before the end of the workout, and come after it.
    ...(update.pendingDrillIds && pendingDrillsAfter(after)),
    freeSessionSource: deriveFreeSessionSource(after),
  }
}

function registerWeighing(change: Change, day: TrainingDay, update: DayUpdatePayload): BodyMetricEntry | null {
  if (!update.bodyweightRegistration) return null
  const entry = buildTrainingBodyweightMetric({
    ...day,
    registeredAts: day.exercises.map((set) => set.registered),
    registration: update.bodyweightRegistration,
    previous: readTrainingBodyweight(change, day.dayId),
  })
  changeBodyMetric(change, entry.id, entry)
  return entry
}

/** Also when the day has been changed elsewhere since. */
export function changeDay(change: Change, update: v.InferOutput<typeof dayUpdateShape>): UpdateDayReply {
  const stored = requireStoredDay(change, update.dayId)
  const { exercises: sets } = stored.day
  const exercises = update.ownWeight ? setsAtWeight(sets, update.ownWeight, readUserCatalogue(change).drillsById) : sets
  // A day that another device has cleared away as empty comes back with a note or a plan.
  const state = holdsNoteOrPlan(update) ? 'kept' : stored.state
  const fieldsRevision = change.revise('training')
  const fields = { ...patchOf(change, stored.day, update), exercises }
  const day = saveDayFields(change, stored, fields, { state, fieldsRevision })
  const bodyweightEntry = registerWeighing(change, day, update)
  return {
    success: true,
    revision: day.revision,
    dayState: dayStateOf(day),
    ...(bodyweightEntry && { bodyweightEntry }),
  }
}

export const updateDay = defineChange(
  { method: 'PUT', path: '/update_day', input: dayUpdateShape },
  (change, update): UpdateDayReply => {
    const { fieldsRevision, day } = requireStoredDay(change, update.dayId)
    if (fieldsRevision > (update.expectedRevision ?? Infinity)) {
      throw conflict('day_revision_conflict', { currentRevision: day.revision })
    }
    const reply = changeDay(change, update)
    if (reply.bodyweightEntry) followFirstWeighing(change)
    return reply
  },
)
