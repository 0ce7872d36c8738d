/*
 * Defines what the generator takes in and settles everything that must be known before slots are
 * filled. The drills are first narrowed to those the lifter can and may do; preferences, light
 * drills and deadlifts are then derived from that list. These facts form the run, and together
 * with the templates the run decides the core lifts that sessions share. Ids may arrive as numbers
 * or strings and are turned into sets of positive whole numbers on the way in.
 */
import { isPresent } from '@/domain/basics/lists'
import { positiveWholeOrNull } from '@/domain/basics/unknown-values'
import { isStrengthCategory } from '@/domain/catalog/drill-categories'
import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import { drillHitsMuscleGroups } from '@/domain/catalog/drill-muscles'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import { isDrillPerformable } from '@/domain/equipment/drill-availability'
import { normalizeMuscleGroupIdList } from '@/domain/muscles/muscle-visibility'
import type { ProgramObjective, ProgramSettings } from '@/domain/plans/program-types'
import type { Instant } from '@/domain/time/timestamps'
import { weightReps } from '@/domain/units/unit-ids'
import { type ByDrillId, toDrillIdMap } from '../programs/by-drill-id'
import type { CapacityEvidenceSource } from '../programs/capacity-evidence'
import { isHardPress } from './picks/drill-fit'
import { buildProgramPreferenceContext, type DrillUsageStats, type ProgramPreferenceContext } from './picks/drill-usage'
import type { GeneratorRun } from './picks/generator-run'
import { findLightDrillIds } from './picks/light-drills'
import { pickSharedCoreDrills, type SharedCorePick } from './picks/shared-core-picks'
import type { ProgramDrill } from './program-drill'
import { lifterAge, type ProgramProfile } from './program-profile'
import { resolveProgramGoalPreset } from './splits/goal-presets'
import { resolveProgramMuscleIds } from './splits/program-muscles'
import type { ProgramCoreRole, ProgramSessionTemplate } from './splits/slot-template'
import { applyPrioritizedMuscleSlots, buildSplitTemplates } from './splits/split-templates'

/**
 * Strings are allowed because ids may come from outside as text: a favourite given as '2' matches
 * drill 2.
 */
type Ids = Iterable<number | string>

export interface ProgramGeneratorInput
  extends Pick<
    ProgramSettings,
    'type' | 'daysPerWeek' | 'minutesPerSession' | 'objective' | 'focusMuscleGroupId' | 'exercisePreference'
  > {
  profile: ProgramProfile
  equipmentCatalog: EquipmentCatalog | null
  drills: readonly ProgramDrill[]
  muscleGroups: readonly MuscleGroupRecord[]
  favoriteDrillIds?: Ids
  recentDrillIds?: Ids
  usageStatsByDrillId?: ByDrillId<DrillUsageStats>
  /** No drill that loads one of these is picked. */
  restInjuryMuscleGroupIds?: Ids
  /** A drill that loads one of these is prescribed lightly. */
  reloadInjuryMuscleGroupIds?: Ids
  /** Read by `generateProgram` only, as is `summary`. */
  drillCapacityEvidenceByDrillId?: CapacityEvidenceSource
  summary?: string
}

/** All that is settled before the first slot is filled. */
export interface ProgramGroundwork {
  run: GeneratorRun
  templates: ProgramSessionTemplate[]
  /**
   * Settled for the whole program at once, which is how twin sessions come to repeat the same core
   * lifts.
   */
  sharedPicks: ReadonlyMap<ProgramCoreRole | null, SharedCorePick>
  objective: ProgramObjective
  reloadMuscleIds: ReadonlySet<number>
}

/**
 * The order of the steps is fixed by what they need: preset before templates, candidates before
 * preferences, and both templates and run before the shared picks.
 */
export function prepareProgramGroundwork(input: ProgramGeneratorInput, now: Instant): ProgramGroundwork {
  const { objective, focusMuscleGroupId, exercisePreference, equipmentCatalog } = input
  const { selectedEquipmentKeys = [] } = input.profile
  // Cleaned once and put back into the profile, so that the templates and the run work from the
  // same list.
  const prioritizedMuscleGroupIds = normalizeMuscleGroupIdList(input.profile.prioritizedMuscleGroupIds)
  const profile = { ...input.profile, prioritizedMuscleGroupIds }
  // Age is reckoned at the given moment and not by the system clock, so the same input and moment
  // give the same age.
  const preset = resolveProgramGoalPreset(objective, input.minutesPerSession, lifterAge(profile, now))
  const candidates = listCandidates(input)
  // Built from the full list, because the filter for beginners below needs the favourites and
  // usage found here.
  const preferenceContext = buildProgramPreferenceContext(
    candidates,
    toIdSet(input.favoriteDrillIds),
    toIdSet(input.recentDrillIds),
    toDrillIdMap(input.usageStatsByDrillId),
  )
  const templates = applyPrioritizedMuscleSlots(buildSplitTemplates(input, preset), prioritizedMuscleGroupIds)
  // For a beginner the two lists can differ: candidates loses the hard presses while choices keeps
  // them. Light drills and deadlifts are found in the full list, so a drill that is only among the
  // choices is covered too.
  const run: GeneratorRun = {
    candidates: profile.experienceLevel === 'beginner' ? withoutHardPresses(candidates, preferenceContext) : candidates,
    choices: candidates,
    selectedEquipmentKeys,
    lightDrillIds: findLightDrillIds(candidates, { ...input.profile, equipmentCatalog }),
    deadliftIds: findDeadliftIds(candidates, input.muscleGroups),
    preferenceContext,
    profile,
    preset,
    focusMuscleGroupId,
    exercisePreference,
    equipmentCatalog,
    now,
  }
  return {
    run,
    templates,
    sharedPicks: pickSharedCoreDrills(templates, run),
    objective,
    reloadMuscleIds: toIdSet(input.reloadInjuryMuscleGroupIds),
  }
}

/** The weight-and-repetitions drills that the equipment allows and no injury forbids. */
function listCandidates({
  drills,
  profile,
  equipmentCatalog,
  restInjuryMuscleGroupIds,
}: ProgramGeneratorInput): ProgramDrill[] {
  // A profile without equipment counts as one with none selected, which can still leave drills
  // that need no equipment.
  const { selectedEquipmentKeys = [], availableVariantFamilyIds = [] } = profile
  const restingIds = toIdSet(restInjuryMuscleGroupIds)
  // A drill has to pass all four tests. The resting muscles are checked without the 30 % threshold
  // for main muscles, so a small share is enough to exclude a drill.
  return drills.filter(
    (drill) =>
      drill.unitId === weightReps &&
      isStrengthCategory(drill.categoryId) &&
      !drillHitsMuscleGroups(drill, restingIds) &&
      isDrillPerformable(drill, { selectedEquipmentKeys, availableVariantFamilyIds }, equipmentCatalog),
  )
}

/** In a hip thrust the lower back holds no weight. */
function findDeadliftIds(drills: readonly ProgramDrill[], muscleGroups: readonly MuscleGroupRecord[]): Set<number> {
  const { lowerBack } = resolveProgramMuscleIds(muscleGroups)
  // Being a hinge is not enough. The drill must also load the lower back, and calisthenics are
  // left out.
  const deadlifts = drills.filter(
    (drill) =>
      drill.movementPattern === 'hinge' && !drill.calisthenics && drillHitsMuscleGroups(drill, new Set([lowerBack])),
  )
  return new Set(deadlifts.map(({ id }) => id))
}

/** Many who have never trained can't press an empty bar overhead even once, and a program can't make it lighter. */
function isBarOverhead(drill: ProgramDrill): boolean {
  // Only the primary equipment counts, and only for vertical pushes; a barbell bench press is not
  // affected.
  return drill.movementPattern === 'vertical_push' && primaryEquipmentKey(drill) === 'barbell'
}

/**
 * A beginner's first push-ups are those with the hands raised, and the first overhead presses those with dumbbells, unless
 * others are a habit already.
 */
function withoutHardPresses(
  drills: readonly ProgramDrill[],
  { favoriteDrillIds, usageStatsByDrillId }: ProgramPreferenceContext,
): ProgramDrill[] {
  // Must be complete before the filter below, which asks of each hard press whether its movement
  // pattern has an easier drill anywhere in the list.
  const easier = drills.filter((drill) => !isHardPress(drill) && !isBarOverhead(drill))
  // A hard drill stays if it is a favourite, has usage on record or is the only kind of its
  // pattern. With a barbell and a dumbbell overhead press the barbell one goes; with the barbell
  // one alone it stays, so the pattern isn't lost.
  return drills.filter(
    (drill) =>
      easier.includes(drill) ||
      favoriteDrillIds.has(drill.id) ||
      usageStatsByDrillId.has(drill.id) ||
      !easier.some(({ movementPattern }) => movementPattern === drill.movementPattern),
  )
}

/**
 * A missing list gives an empty set. Ids that are no positive whole numbers are dropped without an
 * error, and duplicates collapse.
 */
function toIdSet(ids: Ids = []): Set<number> {
  return new Set([...ids].map(positiveWholeOrNull).filter(isPresent))
}
