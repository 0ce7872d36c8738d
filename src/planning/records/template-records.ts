/*
 * Builds complete records of saved workouts, new ones and updated ones, and copies the summary
 * fields out of a longer record. An update is first merged with what is known of the workout and
 * then goes through the same builder as a new one. So in both cases the name is trimmed, the sets
 * are raised to at least one and the counts come from the raised exercises. The caller passes in
 * the time, and the inputs are left unchanged.
 */
import { sumOf } from '@/domain/basics/numbers'
import type { TemplateUpdatePayload } from '@/domain/plans/plan-request-types'
import type {
  SessionTemplateExercise,
  SessionTemplateRecord,
  SessionTemplateSummary,
} from '@/domain/plans/template-types'

/** The counts of a saved workout. Its duration is the backend's to estimate. */
function summarizeTemplateExercises(
  exercises: readonly Partial<Pick<SessionTemplateExercise, 'sets'>>[],
): Pick<SessionTemplateSummary, 'exerciseCount' | 'totalSets' | 'estimatedMinutes'> {
  return {
    exerciseCount: exercises.length,
    totalSets: sumOf(exercises, ({ sets }) => Math.max(0, sets ?? 0)),
    estimatedMinutes: null,
  }
}

export function withAtLeastOneSet(exercises: readonly SessionTemplateExercise[]): SessionTemplateExercise[] {
  // `||` also replaces NaN, which `Math.max` would pass on: 0 and NaN become 1, -2 is raised to 1,
  // and 3 stays 3.
  return exercises.map((exercise) => ({ ...exercise, sets: Math.max(1, exercise.sets || 1) }))
}

/** `now` is an ISO instant, here and below. */
export function buildSessionTemplateRecord(
  id: string,
  name: string,
  exercises: readonly SessionTemplateExercise[],
  equipmentProfileIds: readonly string[],
  previous: Pick<SessionTemplateSummary, 'createdAt'> | null | undefined,
  now: string,
): SessionTemplateRecord {
  // Raised before they are counted, so that the total agrees with the stored exercises: sets of 0
  // and 3 give 4, not 3.
  const raised = withAtLeastOneSet(exercises)
  return {
    id,
    name: name.trim(),
    exercises: raised,
    ...summarizeTemplateExercises(raised),
    createdAt: previous?.createdAt ?? now,
    updatedAt: now,
    archivedAt: null,
    equipmentProfileIds: [...equipmentProfileIds],
  }
}

/** The saved workout after an update or its archiving, built from whatever is known of it. */
export function buildUpdatedTemplate(
  known: (SessionTemplateSummary & Partial<SessionTemplateRecord>) | null | undefined,
  update: TemplateUpdatePayload,
  now: string,
): SessionTemplateRecord {
  // Archiving takes nothing else from the update, so the known name, exercises and profiles stay.
  // In any other update an empty name or list counts as a change, because `??` below passes over
  // null and undefined only.
  const edits: Partial<TemplateUpdatePayload> = update.archivedAt ? {} : update
  const record = buildSessionTemplateRecord(
    update.templateId,
    edits.name ?? known?.name ?? '',
    edits.exercises ?? known?.exercises ?? [],
    edits.equipmentProfileIds ?? known?.equipmentProfileIds ?? [],
    known,
    now,
  )
  // The builder leaves `archivedAt` null, so it is set here. An update without one therefore
  // brings an archived workout back.
  return { ...record, archivedAt: update.archivedAt || null }
}

export function toSessionTemplateSummary(template: SessionTemplateSummary): SessionTemplateSummary {
  return {
    id: template.id,
    name: template.name,
    exerciseCount: template.exerciseCount,
    totalSets: template.totalSets,
    estimatedMinutes: template.estimatedMinutes,
    createdAt: template.createdAt,
    updatedAt: template.updatedAt,
    archivedAt: template.archivedAt,
    equipmentProfileIds: [...template.equipmentProfileIds],
  }
}
