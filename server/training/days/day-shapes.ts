import * as v from 'valibot'
import type { DayUpdatePayload } from '@/domain/api/day-wire'
import type { ClientMutation } from '@/domain/api/shared-wire'
import { parsePlannedExercises } from '@/domain/plans/free-segments'
import type { ActiveProgramSession, ActiveTemplateSession } from '@/domain/plans/planned-exercise-types'
import { parseSupersets } from '@/domain/plans/supersets'
import { parseTrainingGuidance } from '@/domain/plans/training-guidance'
import { normalizeDrillNotes, parseDayFreeSessionSuggestion } from '@/domain/training-days/day-fields'
import { parseOwnWeight } from '@/domain/units/body-weight'
import { catalogIdShape, idListShape, idShape, numberShape, recordShape } from '../../calls/shapes'
import { carriedShape, dateShape, measureShape, momentShape, parsedShape } from '../value-shapes'

const plannedExerciseShape = v.looseObject({
  sourceExerciseInstanceId: v.string(),
  plannedSourceExerciseInstanceId: v.string(),
  drillId: catalogIdShape,
  sets: measureShape,
  carriedCompletedWorkSetCount: v.nullish(measureShape, 0),
})

// Whether a session is completed is never taken from a payload: only completing and reopening its day decide that.
const runningSessionEntries = {
  exercises: v.array(plannedExerciseShape),
  completedAt: v.pipe(
    v.optional(v.unknown(), null),
    v.transform(() => null),
  ),
}

export const programSessionShape = carriedShape<ActiveProgramSession>({
  ...runningSessionEntries,
  programId: idShape,
  sessionId: v.string(),
  phase: v.picklist(['training', 'deload']),
  programDayNumber: v.nullish(measureShape, null),
  continuedFromDayId: v.nullish(idShape, null),
})

export const templateSessionShape = carriedShape<ActiveTemplateSession>({
  ...runningSessionEntries,
  templateId: idShape,
})

export const entryModeShape = v.picklist(['live', 'historical'])

export const ownWeightShape = parsedShape((value) => parseOwnWeight(value))

const guidanceShape = parsedShape((value) => {
  const guidance = parseTrainingGuidance(value)
  return guidance === 'invalid' ? null : guidance
})

/** What every way of starting a day says. */
export const dayStartEntries = {
  dayId: idShape,
  date: dateShape,
  entryMode: entryModeShape,
  registeredAt: v.nullish(momentShape),
  startedAt: v.nullish(momentShape),
  ownWeight: v.nullish(ownWeightShape),
  equipmentProfileId: v.nullish(v.string()),
}

export const dayPlanEntries = {
  pendingDrillIds: v.optional(idListShape(catalogIdShape)),
  activeProgramSession: v.nullish(programSessionShape),
  activeTemplateSession: v.nullish(templateSessionShape),
}

export const dayContentEntries = {
  ...dayPlanEntries,
  note: v.nullish(v.string()),
  drillNotes: v.optional(
    v.pipe(
      recordShape,
      v.transform((notes) => normalizeDrillNotes(notes)),
    ),
  ),
  sessionMode: v.optional(v.picklist(['program', 'template', 'free'])),
  trainingGuidance: v.nullish(guidanceShape),
  freeSessionSource: v.nullish(v.picklist(['manual', 'suggestion', 'recovery_filtered'])),
  freeSessionSuggestion: v.optional(v.pipe(v.unknown(), v.transform(parseDayFreeSessionSuggestion))),
  freeSessionExerciseSegments: v.optional(
    v.pipe(
      v.unknown(),
      v.transform((value) => parsePlannedExercises(value) ?? []),
    ),
  ),
}

export const dayCreateShape = v.object({ ...dayStartEntries, ...dayContentEntries })

/** Lists every field of an update: one that it doesn't know would be dropped without a word. */
export const dayUpdateShape = v.object({
  ...dayContentEntries,
  dayId: idShape,
  expectedRevision: v.optional(numberShape),
  notedDrillIds: v.optional(idListShape(catalogIdShape)),
  date: v.optional(dateShape),
  entryMode: v.optional(entryModeShape),
  entryModeChangedAt: v.optional(momentShape),
  startedAt: v.nullish(momentShape),
  endedAt: v.nullish(momentShape),
  ownWeight: v.nullish(ownWeightShape),
  supersets: v.optional(parsedShape(parseSupersets)),
  bodyweightRegistration: v.optional(v.object({ registeredAt: momentShape, note: v.nullish(v.string(), null) })),
} satisfies Record<keyof Omit<DayUpdatePayload, keyof ClientMutation>, unknown>)

export type DayCreateInput = v.InferOutput<typeof dayCreateShape>
