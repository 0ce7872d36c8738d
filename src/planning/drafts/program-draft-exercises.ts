/*
 * Turns catalog drills into exercises of a program draft, either added by the user or put in the
 * place of an earlier one. The action of the base decides which: with "replace" the earlier
 * targets lead and its range is fitted to the new drill, otherwise the drill's own defaults apply.
 * After a replacement, the earlier exercise and its alternatives are handed on as choices, so the
 * user can go back. Those choices belong to the draft and are stripped from the form that a
 * program keeps.
 */
import { distinctBy } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { defaultStrengthPrescription } from '@/domain/plans/default-prescription'
import type { ProgramObjective, ProgramSessionExercise } from '@/domain/plans/program-types'
import { trackingModeForUnit } from '@/domain/units/tracking-types'
import { carryRepRangeToReplacement, resolveProgramRepRange } from '../program-generator/rep-ranges'
import { exerciseFieldsOf } from '../program-generator/session-exercise'
import { requireProgramDrillLabel } from '../records/program-labels'
import { estimateExerciseMinutes } from '../time/time-estimate'

export interface ExerciseTargets {
  sets: number | null
  repMin: number | null
  repMax: number | null
  targetRir: number | null
}

/** The drill's default targets beneath the given ones. Only weight and repetitions have more than a set count. */
export function programExerciseDefaultTargets(
  drill: DrillRecord,
  override?: Partial<ExerciseTargets>,
): ExerciseTargets {
  // Without weight and repetitions there is no default set count either, so an override without
  // one gives null.
  if (trackingModeForUnit(drill) !== 'weight_reps') {
    return { sets: override?.sets ?? null, repMin: null, repMax: null, targetRir: null }
  }
  const prescription = defaultStrengthPrescription(drill)
  // A null in the override counts as not given and falls through to the drill's default, whereas 0
  // is kept: a target of 0 stays 0.
  const target = (name: keyof ExerciseTargets) => override?.[name] ?? prescription?.[name] ?? null
  return { sets: target('sets'), repMin: target('repMin'), repMax: target('repMax'), targetRir: target('targetRir') }
}

/** The base of an exercise that the user adds: it fills no generated slot. */
export function emptyProgramSlotExercise(): ProgramSessionExercise {
  // The action "add" matters beyond labelling: it keeps the builder from reading the sets and
  // range here as targets to carry over. Priority and the range of 1 to 3 in reserve do reach the
  // built exercise.
  return {
    drillId: 0,
    groupId: null,
    variantFamilyId: null,
    drillLabel: '',
    slotLabel: '',
    slotMuscleGroupIds: [],
    slotMovementPatterns: [],
    priority: 3,
    action: 'add',
    sets: 3,
    repMin: null,
    repMax: null,
    targetRirMin: 1,
    targetRirMax: 3,
    suggestedLoad: null,
    loadMode: 'weight',
    estimatedMinutes: 0,
    difficulty: null,
    commonnessLevel: null,
    equipmentKeys: [],
    primaryEquipmentKey: null,
    defaultEquipmentCount: null,
    movementPattern: null,
    restProfileKey: null,
    warmupProfileKey: null,
    timeEstimateProfile: null,
    notes: null,
    suggestionReasons: [],
  }
}

/** The drill as an exercise in the slot of `base`. Throws when it has no name in the drill language. */
export function buildProgramDrillExercise(
  drill: DrillRecord,
  objective: ProgramObjective,
  base?: ProgramSessionExercise | null,
  drillLanguage = 'en',
): ProgramSessionExercise {
  // A base with another action still lends its labels, priority, notes and reserve range, but not
  // its sets or repetitions.
  const replaced = base?.action === 'replace' ? base : undefined
  const targets = programExerciseDefaultTargets(drill, replaced)
  const prescription = defaultStrengthPrescription(drill)
  const priority = base?.priority ?? 2
  // A drill without a default set count gets one set, so that the time estimate has a number to
  // work with.
  const sets = targets.sets ?? 1
  const fitRange = () =>
    replaced
      ? carryRepRangeToReplacement(drill, replaced, objective)
      : resolveProgramRepRange(drill, { priority, repMin: targets.repMin, repMax: targets.repMax }, objective)
  // A drill without a strength prescription has no range to fit and takes its targets as they are,
  // which may be null.
  const { repMin, repMax } = prescription ? fitRange() : targets
  // The drill's own fields come first so that the slot's values below win. The load is cleared,
  // since one chosen for another drill says nothing about this one.
  return {
    ...exerciseFieldsOf(drill),
    drillLabel: requireProgramDrillLabel(drill, drillLanguage),
    slotLabel: base?.slotLabel ?? '',
    slotMuscleGroupIds: base?.slotMuscleGroupIds ?? [],
    slotMovementPatterns: base?.slotMovementPatterns ?? [],
    notes: base?.notes ?? null,
    suggestionReasons: base?.suggestionReasons ?? [],
    priority,
    action: base?.action ?? 'add',
    sets,
    repMin,
    repMax,
    targetRirMin: base?.targetRirMin ?? prescription?.targetRirMin ?? targets.targetRir ?? 1,
    targetRirMax: base?.targetRirMax ?? prescription?.targetRirMax ?? targets.targetRir ?? 3,
    suggestedLoad: null,
    estimatedMinutes: estimateExerciseMinutes({ sets, timeEstimateProfile: drill.timeEstimateProfile }),
  }
}

/** The exercise as a program keeps it. */
export function stripExerciseChoices(exercise: ProgramSessionExercise): ProgramSessionExercise {
  // The fields are deleted from a shallow copy, which leaves the caller's exercise with its
  // choices.
  const stripped = { ...exercise }
  delete stripped.alternatives
  delete stripped.choiceOrder
  return stripped
}

/** The replacement, with the exercise it replaced and that one's alternatives as its own choices. */
export function carryExerciseAlternatives(
  replacement: ProgramSessionExercise,
  previous: ProgramSessionExercise,
): ProgramSessionExercise {
  // The replacement may itself have been an alternative, and must not be offered as a choice
  // against itself. If drill 1 with alternatives 2 and 3 gives way to 2, the choices become 1 and
  // 3.
  const isOther = (drillId: number) => drillId !== replacement.drillId
  const candidates = [stripExerciseChoices(previous), ...(previous.alternatives ?? [])]
  const others = candidates.filter(({ drillId }) => isOther(drillId))
  // An order set earlier survives without the new drill: 2, 1, 3 becomes 1, 3. When nothing
  // remains of it, the order is the replaced drill followed by its alternatives.
  const keptOrder = previous.choiceOrder?.filter(isOther) ?? []
  return {
    ...replacement,
    alternatives: distinctBy(others, ({ drillId }) => drillId),
    choiceOrder: keptOrder.length > 0 ? keptOrder : others.map(({ drillId }) => drillId),
  }
}
