import { distinct } from '@/domain/basics/lists'
import { coreCategoryId, fullBodyCategoryId } from '@/domain/catalog/drill-categories'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import type { MovementPattern } from '@/domain/naming/movement-patterns'
import { type ProgramSplit, sessionsPerSplit } from '@/domain/plans/program-splits'
import type { ProgramSettings } from '@/domain/plans/program-types'
import type { Instant } from '@/domain/time/timestamps'
import { type LifterFacts, lifterAge } from '../program-profile'
import type { ProgramGoalPreset } from './goal-presets'
import {
  focusMuscleCategory,
  type ProgramMuscleIds,
  type ProgramMuscleRole,
  resolveProgramMuscleIds,
} from './program-muscles'
import { type ProgramSessionTemplate, type ProgramSlotTemplate, programSlot } from './slot-template'
import { extraIsolationSlot, splitSessionTable } from './split-tables'

// Stored with the exercises; the program wizard knows these two slots, which take any movement, by them.
export const prioritizedMuscleSlotLabel = 'Tilleggsøvelse'
export const focusMuscleSlotLabel = 'Fokusmuskel'

const focusPatterns: readonly MovementPattern[] = [
  'isolation',
  'horizontal_push',
  'horizontal_pull',
  'vertical_push',
  'vertical_pull',
  'hinge',
  'squat',
]

export function recommendProgramSplit(
  daysPerWeek: number,
  profile: LifterFacts | null,
  minutesPerSession: number,
  now: Instant,
): ProgramSplit {
  if (daysPerWeek <= 3) return 'full_body'
  const isExperienced = (profile?.experienceLevel ?? 'beginner') !== 'beginner'
  const isYoung = (lifterAge(profile, now) ?? 0) < 45
  return daysPerWeek >= 5 && isExperienced && isYoung && minutesPerSession > 45 ? 'push_pull_legs' : 'upper_lower'
}

export interface SplitRequest extends Pick<ProgramSettings, 'type' | 'daysPerWeek' | 'focusMuscleGroupId'> {
  muscleGroups: readonly MuscleGroupRecord[]
}

/** The sessions of one program, with the sets and slots that its objective adds. */
export function buildSplitTemplates(
  { type, daysPerWeek, focusMuscleGroupId, muscleGroups }: SplitRequest,
  preset: ProgramGoalPreset,
): ProgramSessionTemplate[] {
  const focusCategory =
    preset.objective === 'muscle_focus' ? focusMuscleCategory(focusMuscleGroupId, muscleGroups) : null
  const muscleIds = resolveProgramMuscleIds(muscleGroups)
  return splitSessionTable(type)
    .slice(0, sessionsPerSplit(type, daysPerWeek))
    .map((template) => {
      const slots = slotsUnderPreset(template, preset).map((slot) => withMuscleIds(slot, muscleIds))
      if (focusMuscleGroupId && focusCategory && takesFocusSlot(template.categoryId, focusCategory)) {
        slots.push(programSlot(focusMuscleSlotLabel, [focusMuscleGroupId], [...focusPatterns], 2, 3, 8, 15))
      }
      return { ...template, slots }
    })
}

function slotsUnderPreset(session: ProgramSessionTemplate<ProgramMuscleRole>, preset: ProgramGoalPreset) {
  const setsBonus = { 1: 0, 2: preset.supportSetsBonus, 3: preset.isolationSetsBonus }
  const raised = session.slots.map((slot) => ({ ...slot, sets: slot.sets + setsBonus[slot.priority] }))
  return [
    ...raised,
    ...Array.from({ length: preset.extraIsolationSlots }, () => extraIsolationSlot(session, preset.isOlder)),
  ]
}

function withMuscleIds(slot: ProgramSlotTemplate<ProgramMuscleRole>, muscleIds: ProgramMuscleIds): ProgramSlotTemplate {
  return {
    ...slot,
    muscleGroupIds: slot.muscleGroupIds.map((role) => muscleIds[role]),
    movementPatterns: [...slot.movementPatterns],
  }
}

/** The core has no session of its own, so it is given a place in all of them. */
function takesFocusSlot(sessionCategory: number, focusCategory: number): boolean {
  return sessionCategory === fullBodyCategoryId || sessionCategory === focusCategory || focusCategory === coreCategoryId
}

/**
 * In every session that trains a prioritised muscle, opens the last isolation slot to all that the session trains. A
 * full-body session trains whatever is prioritised.
 */
export function applyPrioritizedMuscleSlots(
  templates: readonly ProgramSessionTemplate[],
  prioritizedMuscleGroupIds: readonly number[],
): ProgramSessionTemplate[] {
  return templates.map((template) => {
    const muscleGroupIds = distinct([
      ...template.slots.flatMap((slot) => slot.muscleGroupIds),
      ...(template.categoryId === fullBodyCategoryId ? prioritizedMuscleGroupIds : []),
    ])
    const opened = template.slots.findLast(({ priority }) => priority === 3)
    if (!opened || !muscleGroupIds.some((id) => prioritizedMuscleGroupIds.includes(id))) return template
    const movementPatterns = distinct(template.slots.flatMap((slot) => slot.movementPatterns))
    const open = {
      ...opened,
      label: prioritizedMuscleSlotLabel,
      muscleGroupIds,
      movementPatterns,
      allowsMuscleChoice: true,
    }
    return { ...template, slots: template.slots.map((slot) => (slot === opened ? open : slot)) }
  })
}
