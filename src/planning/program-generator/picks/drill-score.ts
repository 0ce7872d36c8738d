/*
 * Rates a drill for a slot as one sum of independent terms, where a higher total is a better
 * match. The category check comes first and ends the scoring with minus infinity; after it,
 * helpers add points for the lifter's level and age, the slot, past use, equipment and the goal
 * preset. The session enters only through its allowed categories and muscle hits, so the same
 * drill can score differently as a session fills up. The penalty for repeating a family stays
 * outside the sum, and slot ranking adds it separately.
 */
import { sumOf } from '@/domain/basics/numbers'
import { isOneOf, isPositiveNumber } from '@/domain/basics/unknown-values'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { CommonnessLevel, DrillDifficulty } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentMeta } from '@/domain/catalog/equipment-meta'
import type { ExercisePreference } from '@/domain/plans/program-types'
import type { ExperienceLevel } from '@/domain/profile/user-profile'
import type { Instant } from '@/domain/time/timestamps'
import type { ProgramDrill } from '../program-drill'
import { type LifterFacts, lifterAge } from '../program-profile'
import type { ProgramGoalPreset } from '../splits/goal-presets'
import type { ProgramSlotTemplate } from '../splits/slot-template'
import { isIsolationWork, isMainSlotMuscle, isWithinLevel, prioritizedMainMuscles, slotMainMuscles } from './drill-fit'
import { familiarityScore } from './drill-usage'
import type { GeneratorRun, ScoredSession } from './generator-run'

/**
 * Every drill that passes the category check gets this, so it never changes the order among them.
 */
const allowedCategoryScore = 3
/** Enough to have a barbell lifted where the dumbbells are small. */
const lightLiftScore = -20
/**
 * Niche is far below the rest but still finite, unlike the score for a category that is not
 * allowed.
 */
const commonnessScores: Readonly<Record<CommonnessLevel, number>> = {
  staple: 8,
  common: 6,
  custom: 4,
  uncommon: 1,
  niche: -999,
}

/** By the lifter's level, then the drill's. */
const experienceScores: Readonly<Record<ExperienceLevel, Record<DrillDifficulty, number>>> = {
  beginner: { beginner: 2, intermediate: -4, advanced: -4 },
  intermediate: { beginner: 1, intermediate: 2, advanced: -4 },
  advanced: { beginner: 1, intermediate: 2, advanced: 2 },
}

/** By the lifter's level and the kind of work. Machines and cables guide the movement; free weights don't. */
const modalityScores = {
  beginner: { compound: { guided: 2, free: 0 }, isolation: { guided: 2, free: 1 } },
  intermediate: { compound: { guided: 1, free: 1 }, isolation: { guided: 1, free: 1 } },
  advanced: { compound: { guided: 1, free: 2 }, isolation: { guided: 2, free: 1 } },
} as const
const guidedModalities = ['machine', 'cable'] as const

/** How well the drill serves the slot; minus infinity when the session does not draw on its category. */
export function scoreProgramCandidate(
  drill: ProgramDrill,
  slot: ProgramSlotTemplate,
  { allowedCategoryIds, muscleHits }: ScoredSession,
  run: GeneratorRun,
): number {
  const { preferenceContext, profile, preset, focusMuscleGroupId, exercisePreference, equipmentCatalog, now } = run
  if (!allowedCategoryIds.has(drill.categoryId)) return -Infinity
  // The muscle sum runs over all listed muscles, not just the main ones: with three muscles of
  // which one is already hit, it is twice gapBonus plus once overlapPenalty. The penalty is added,
  // so its sign in the preset matters.
  return (
    allowedCategoryScore +
    generatorCommonnessScore(drill.commonnessLevel) +
    experienceScore(drill, profile) +
    starterScore(drill, profile) +
    ageScore(drill, profile, now) +
    slotMatchScore(drill, slot) +
    familiarityScore(drill, preferenceContext, now) +
    loadStyleScore(drill, exercisePreference) +
    (run.lightDrillIds.has(drill.id) && !isIsolationWork(drill, slot) ? lightLiftScore : 0) +
    (exercisePreference === 'bodyweight' ? 0 : modalityScore(drill, slot, profile)) +
    prioritizedMuscleScore(drill, profile, muscleHits) +
    presetScore(drill, preset) +
    (isMainSquatOfTrained(slot, profile) ? 0 : hypertrophyEquipmentScore(drill, preset, equipmentCatalog)) +
    sumOf(drill.muscleGroups, ({ muscleGroupId }) =>
      muscleHits.get(muscleGroupId) ? preset.overlapPenalty : preset.gapBonus,
    ) +
    focusScore(drill, preset, focusMuscleGroupId)
  )
}

export function generatorCommonnessScore(level: CommonnessLevel | null): number {
  return level === null ? 0 : commonnessScores[level]
}

/** Main lifts are meant to come back; the smaller the exercise, the more variety counts. */
export function familyRepeatPenalty({ priority }: Pick<ProgramSlotTemplate, 'priority'>, uses: number): number {
  // A family used twice costs 3 points at priority 2 and 8 at a lower priority.
  if (uses === 0 || priority === 1) return 0
  return uses * (priority === 2 ? -1.5 : -4)
}

function experienceScore({ difficulty, commonnessLevel }: ProgramDrill, profile: LifterFacts | null): number {
  if (!profile || !difficulty) return 0
  // An unknown level counts as advanced, while a missing profile or difficulty has already given
  // 0.
  const level = profile.experienceLevel ?? 'advanced'
  const isRareAndHard = difficulty === 'advanced' && !isOneOf(['staple', 'common'], commonnessLevel)
  // An advanced lifter gets no bonus for a hard drill unless it is staple or common; for the other
  // levels the penalty of -4 stands.
  return level === 'advanced' && isRareAndHard ? 0 : experienceScores[level][difficulty]
}

function starterScore({ starterLevel, onboardingPriority }: ProgramDrill, profile: LifterFacts | null): number {
  if (!starterLevel || !isWithinLevel(starterLevel, profile)) return 0
  // This has to precede the comparison with 5, which zero or a negative priority would pass and so
  // earn the full 8.
  if (!isPositiveNumber(onboardingPriority) || onboardingPriority > 50) return 4
  if (onboardingPriority <= 5) return 8
  return onboardingPriority <= 20 ? 6 : 5
}

function ageScore({ difficulty }: ProgramDrill, profile: LifterFacts | null, now: Instant): number {
  // Age matters for advanced drills only: nothing is lost below 45, 1 point from 45 to 54, and 2
  // from 55.
  const age = difficulty === 'advanced' ? lifterAge(profile, now) : null
  if (age === null || age < 45) return 0
  return age >= 55 ? -2 : -1
}

function slotMatchScore(drill: ProgramDrill, slot: ProgramSlotTemplate): number {
  const muscles = slotMainMuscles(drill, slot)
  // With a matching pattern and two main muscles at 50 and 25 percent, one of them primary, the
  // sum is 3 + 2 + 3 + 1 = 9 before the extras for priority.
  return (
    (isOneOf(slot.movementPatterns, drill.movementPattern) ? 3 : 0) +
    muscles.length +
    sumOf(muscles, ({ percentage }) => percentage) / 25 +
    (muscles.some(({ stimulusRole }) => stimulusRole === 'primary') ? 1 : 0) +
    (slot.priority === 1 && drill.commonnessLevel === 'staple' ? 2 : 0) +
    (slot.priority === 3 && drill.movementPattern === 'isolation' ? 1 : 0)
  )
}

function loadStyleScore({ calisthenics }: ProgramDrill, exercisePreference: ExercisePreference): number {
  if (exercisePreference === 'bodyweight') return calisthenics ? 4 : -2
  return calisthenics ? -1 : 3
}

function modalityScore(drill: ProgramDrill, slot: ProgramSlotTemplate, profile: LifterFacts | null): number {
  if (!profile) return 0
  // The slot helps decide whether the work is isolation, so one drill may take different rows in
  // different slots.
  const scores =
    modalityScores[profile.experienceLevel ?? 'advanced'][isIsolationWork(drill, slot) ? 'isolation' : 'compound']
  if (drill.selectorModalityKey === 'free_weights') return scores.free
  return isOneOf(guidedModalities, drill.selectorModalityKey) ? scores.guided : 0
}

function prioritizedMuscleScore(
  drill: ProgramDrill,
  profile: LifterFacts | null,
  muscleHits: ScoredSession['muscleHits'],
): number {
  // A muscle at 100 percent that is not yet hit gives 12 + 4 - 0 = 16; one at 50 percent with one
  // hit gives 12 + 2 - 4 = 10. The deduction stops growing at two hits.
  const scores = prioritizedMainMuscles(drill, profile).map(
    ({ muscleGroupId, percentage }) =>
      12 + Math.min(4, percentage / 25) - Math.min(8, 4 * (muscleHits.get(muscleGroupId) ?? 0)),
  )
  // The best muscle counts, not the sum. The 0 covers an empty list, for which Math.max alone
  // would return minus infinity and sink the drill.
  return Math.max(0, ...scores)
}

function presetScore({ commonnessLevel }: ProgramDrill, preset: ProgramGoalPreset): number {
  if (commonnessLevel === 'staple') return preset.stapleExtraBonus
  return commonnessLevel === 'common' ? preset.commonExtraBonus : 0
}

/** A trained lifter's legs outgrow the one dumbbell that a goblet squat holds. */
function isMainSquatOfTrained({ priority, coreRole }: ProgramSlotTemplate, profile: LifterFacts | null): boolean {
  // A missing profile or level counts as trained, and then no drill in the slot gets the equipment
  // bonus.
  return priority === 1 && coreRole === 'squat' && profile?.experienceLevel !== 'beginner'
}

function hypertrophyEquipmentScore(
  drill: ProgramDrill,
  { hypertrophyEquipBonus }: ProgramGoalPreset,
  equipmentCatalog: EquipmentCatalog | null,
): number {
  // Goes by the primary equipment's catalogue entry rather than the drill's own modality; without
  // an entry there is no bonus.
  const equipment = getEquipmentMeta(primaryEquipmentKey(drill), equipmentCatalog)
  const isSuited =
    isOneOf(guidedModalities, equipment?.selectorModalityKey) || equipment?.load?.visualKind === 'dumbbell'
  return isSuited ? hypertrophyEquipBonus : 0
}

function focusScore(
  drill: ProgramDrill,
  { focusMuscleBonus }: ProgramGoalPreset,
  focusMuscleGroupId: number | null,
): number {
  // Without a focus the id is null, which matches no muscle, so the score is 0.
  const muscle = drill.muscleGroups.find(({ muscleGroupId }) => muscleGroupId === focusMuscleGroupId)
  if (focusMuscleBonus === 0 || !muscle || !isMainSlotMuscle(muscle)) return 0
  return focusMuscleBonus + (muscle.percentage >= 40 ? 1 : 0)
}
