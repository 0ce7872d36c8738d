/*
 * Fills a wizard draft from a saved program, so that it can be edited with the answers it was made
 * with. The sessions become the preview, marked as unchanged and with each exercise to be kept,
 * which the saving later relies on.
 */
import type { EquipmentProfile } from '@/domain/equipment/equipment-profile'
import { keepActiveProfileIds } from '@/domain/equipment/profile-lookups'
import type { ProgramRecord, ProgramSessionRecord } from '@/domain/plans/program-types'
import { createProgramWizardDraft, type ProgramWizardAnswers, programVersionOf } from '@/planning/drafts/program-draft'

/** The draft with which the editing of a program begins. Its sessions keep their ids, on which the progression hangs. */
export function editingDraftOf(
  program: ProgramRecord,
  sessions: readonly ProgramSessionRecord[],
  locations: readonly EquipmentProfile[] | undefined,
): ProgramWizardAnswers {
  const { id, name, daysPerWeek, minutesPerSession, type, durationWeeks, objective, calibrationRequired } = program
  const { equipmentProfileIds } = program
  // The blank draft comes first, so what isn't set below starts afresh. The edited settings hold
  // the location ids as saved, while the answer keeps only active ones: a program of an archived
  // gym begins without a location.
  return {
    ...createProgramWizardDraft(),
    editingProgramId: id,
    editedVersion: programVersionOf(program, sessions),
    editedSettings: { name, durationWeeks, equipmentProfileIds },
    customName: name,
    daysPerWeek,
    minutesPerSession,
    type,
    durationWeeks,
    objective,
    focusMuscleGroupId: program.focusMuscleGroupId ?? 0,
    equipmentProfileIds: keepActiveProfileIds(locations, equipmentProfileIds),
    typeTouched: true,
    durationTouched: true,
    preview: {
      recommendedType: type,
      calibrationRequired,
      summary: '',
      sessions: sessions.map((session) => ({
        ...session,
        isUnchanged: true,
        exercises: session.exercises.map((exercise) => ({ ...exercise, action: 'keep' })),
      })),
    },
  }
}
