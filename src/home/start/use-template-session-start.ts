/*
 * Starts a saved workout as a new day on the device. The template becomes a session, the exercises
 * removed in the preview are taken out, and the location and its equipment are checked before the
 * day is queued and opened. A check that fails therefore leaves no new day behind, although empty
 * days have already been deleted by then.
 */
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { findActiveEquipmentProfile, includesEquipmentProfile } from '@/domain/equipment/profile-lookups'
import type { ActiveTemplateSession } from '@/domain/plans/planned-exercise-types'
import type { SessionTemplateRecord } from '@/domain/plans/template-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { MessageError } from '@/locales/message-error'
import { buildActiveTemplateSession } from '@/planning/day-plans/active-template-session'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import {
  draftPlannedDay,
  type PlannedStartOptions,
  requireEquipmentFor,
  useDayOpener,
  whileSignedIn,
} from './planned-start'

export interface TemplateStartResult {
  success: true
  day: TrainingDay
  template: SessionTemplateRecord
}

/**
 * Without a day id the session is built with an empty one, which suits a caller that has no day
 * yet.
 */
export function prepareTemplateSession(
  template: SessionTemplateRecord,
  equipmentProfileId: string,
  dayId = '',
): ActiveTemplateSession {
  return buildActiveTemplateSession({ dayId, equipmentProfileId, template })
}

/**
 * The checks run from general to specific so that each case gets its own message: no location
 * chosen, a location that is not among the active ones, and one that the template doesn't list.
 */
function requireLocationOf(template: SessionTemplateRecord, id: string): EquipmentProfile {
  if (!id) throw new MessageError('session.templateLocationMissing')
  const location = findActiveEquipmentProfile(useTrainingLogStore().userProfile?.equipmentProfiles, id)
  if (!location) throw new MessageError('session.templateLocationUnknown')
  if (!includesEquipmentProfile(template.equipmentProfileIds, id))
    throw new MessageError('session.equipmentProfileRequired')
  return location
}

function withoutExcluded(session: ActiveTemplateSession, excludedIds: ReadonlySet<string>): ActiveTemplateSession {
  const exercises = session.exercises.filter(
    ({ sourceExerciseInstanceId }) => !excludedIds.has(sourceExerciseInstanceId),
  )
  // The counts must add up. With 5 exercises and 2 excluded ids, 3 remain and 3 + 2 is 5. If one
  // of those ids is unknown, 4 remain and 4 + 2 is 6, so the preview belonged to a different state
  // of the template.
  if (exercises.length + excludedIds.size !== session.exercises.length) {
    throw new Error('The workout preview no longer matches the selected template')
  }
  // Comes after the count check, so this message appears just when the user really removed every
  // exercise.
  if (exercises.length === 0) throw new MessageError('session.startPreviewKeepAtLeastOneExercise')
  // A copy, which leaves the session passed in with its full list.
  return { ...session, exercises }
}

/** Turns a saved workout into a workout on the device, and opens it. */
export function useTemplateSessionStart() {
  const log = useTrainingLogStore()
  const openDay = useDayOpener()

  async function startTemplateSession(
    template: SessionTemplateRecord,
    options: PlannedStartOptions,
  ): Promise<TemplateStartResult> {
    await whileSignedIn(() => log.deleteEmptyDays())
    const draft = draftPlannedDay(options)
    const location = requireLocationOf(template, draft.day.equipmentProfileId)
    // The session carries the id of the drafted day, so the two match when they are queued
    // together.
    const session = withoutExcluded(prepareTemplateSession(template, location.id, draft.day.dayId), draft.excludedIds)
    requireEquipmentFor(session.exercises, location)

    // The same session goes into the local day and into the request, so both describe the workout
    // without the excluded exercises.
    const day = log.queuePendingTemplateDayCreate(
      { ...draft.day, sessionMode: 'template', activeTemplateSession: session },
      { ...draft.request, templateId: template.id, startMode: 'new', activeTemplateSession: session },
    )
    if (!day) throw new Error('Template day could not be created locally')
    await openDay(day.dayId, options)
    return { success: true, day, template }
  }

  return { startTemplateSession }
}
