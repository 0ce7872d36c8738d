/*
 * Turns the lifter's settings into a program preview. The session builder picks the drills first;
 * each exercise and its alternatives then pass through one load rule, which looks up the drill,
 * suggests a weight from past performance and shifts the rep range to suit. Only after that can
 * the program tell whether some exercise still needs calibration.
 */
import { isPresent } from '@/domain/basics/lists'
import type { GeneratedProgram, ProgramSessionExercise } from '@/domain/plans/program-types'
import type { Instant } from '@/domain/time/timestamps'
import { buildLoadModel, needsWeight } from '@/domain/units/load-modes'
import { loadValueToKg } from '@/domain/units/load-value'
import { normalizeCapacityEvidenceMap } from '../programs/capacity-evidence'
import { recenterRepRange, suggestProgramLoad } from '../programs/program-loads'
import type { ProgramGeneratorInput } from './generator-input'
import { buildProgramSessions } from './session-builder'
import { recommendProgramSplit } from './splits/split-templates'

/** A program to preview: its sessions, with a starting load wherever the lifter's history gives one. */
export function generateProgram(input: ProgramGeneratorInput, now: Instant): GeneratedProgram {
  // Built once per program, so the evidence is normalised and the drills are indexed a single time
  // for all exercises.
  const withLoad = startingLoadRule(input)
  // The alternatives must come after the spread, which would otherwise put back the list without
  // loads.
  const sessions = buildProgramSessions(input, now).map((session) => ({
    ...session,
    exercises: session.exercises.map((exercise) => ({
      ...withLoad(exercise),
      alternatives: exercise.alternatives?.map(withLoad),
    })),
  }))
  // The recommendation rests on days, minutes and profile, not on the chosen type, so the two may
  // differ. Alternatives without a load don't make calibration required.
  return {
    recommendedType: recommendProgramSplit(input.daysPerWeek, input.profile, input.minutesPerSession, now),
    calibrationRequired: sessions.some(({ exercises }) => exercises.some(needsCalibration)),
    summary: input.summary ?? '',
    sessions,
  }
}

/** Whether the exercise takes a load that the lifter has yet to find. */
export function needsCalibration({
  loadMode,
  suggestedLoad,
}: Pick<ProgramSessionExercise, 'loadMode' | 'suggestedLoad'>): boolean {
  // An exercise whose load mode needs no weight passes even with no suggestion.
  return needsWeight(loadMode) && !isPresent(suggestedLoad)
}

function startingLoadRule({
  drills,
  profile,
  equipmentCatalog,
  drillCapacityEvidenceByDrillId,
}: ProgramGeneratorInput) {
  // Kilograms step in only when the unit is undefined.
  const { ownWeight, equipmentLoadSettings, preferredWeightUnit = 'kg' } = profile
  const evidence = normalizeCapacityEvidenceMap(drillCapacityEvidenceByDrillId)
  const drillsById = new Map(drills.map((drill) => [drill.id, drill]))
  return (exercise: ProgramSessionExercise): ProgramSessionExercise => {
    const loadModel = buildLoadModel(drillsById.get(exercise.drillId), loadValueToKg(ownWeight))
    const { suggestedWeight, targetReps } = suggestProgramLoad(exercise, evidence, {
      loadModel,
      equipmentLoadSettings,
      preferredWeightUnit,
      equipmentCatalog,
    })
    // Order matters here: the recentred range replaces the exercise's own reps, and the suggestion
    // replaces any load it had. The exercise passed in is left unchanged.
    return { ...exercise, ...recenterRepRange(exercise, targetReps), suggestedLoad: suggestedWeight }
  }
}
