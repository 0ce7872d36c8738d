/*
 * Chooses the drill for one slot of a generated program and lists other drills that could stand in
 * for it. Both entry points narrow the candidates to a pool, rank it by score plus a penalty for
 * families the program uses already, and then apply the lifter's demands to the ranked list. The
 * pick takes one of two paths by slot priority, one that may leave the slot empty and one that
 * gives up demands to fill it. Nothing here records a pick: the used ids, used families and counts
 * are read-only inputs, so the caller has to update them between slots.
 */
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import type { ExercisePreference } from '@/domain/plans/program-types'
import type { Instant } from '@/domain/time/timestamps'
import { drillFamilyKey, type ProgramDrill } from '../program-drill'
import type { LifterFacts } from '../program-profile'
import type { ProgramGoalPreset } from '../templates/goal-presets'
import type { ProgramSlotTemplate } from '../templates/slot-template'
import { drillFitsSlot, isOfferedDrill, suitsEquipment, wantsLoadedLifts } from './drill-fit'
import { bestDrillMeeting, type DrillDemands, drillDemands, rankProgramDrills } from './drill-ranking'
import { familyRepeatPenalty, type MuscleHits, scoreProgramCandidate } from './drill-score'
import type { ProgramPreferenceContext } from './drill-usage'
import type { SharedCorePick } from './shared-core-picks'

const maxAlternatives = 5

/**
 * The drill for a slot; null when the slot stays empty. The used ids and keys are the session's, `familyUseCounts` the
 * whole program's, and `pairedFamilyKey` is what the session's earlier twin has in the same place.
 */
export function pickSlotDrill(
  candidates: readonly ProgramDrill[],
  slot: ProgramSlotTemplate,
  usedDrillIds: ReadonlySet<number>,
  usedFamilyKeys: ReadonlySet<string>,
  familyUseCounts: ReadonlyMap<string, number>,
  allowedCategoryIds: ReadonlySet<number>,
  selectedEquipmentKeys: readonly string[],
  preferenceContext: ProgramPreferenceContext,
  profile: LifterFacts | null,
  preset: ProgramGoalPreset,
  muscleHits: MuscleHits,
  focusMuscleGroupId: number | null,
  exercisePreference: ExercisePreference,
  sharedPick: SharedCorePick | null,
  pairedFamilyKey: string | null,
  equipmentCatalog: EquipmentCatalog | null,
  now: Instant,
): ProgramDrill | null {
  // The tuple goes into the scoring call by position, after the drill and the slot. Its order must
  // match that function's parameters, and the same tuple is built again for the alternatives.
  const scoring = [
    allowedCategoryIds,
    preferenceContext,
    profile,
    preset,
    muscleHits,
    focusMuscleGroupId,
    exercisePreference,
    equipmentCatalog,
    now,
  ] as const
  const pool = slotPool(candidates, slot, usedDrillIds, usedFamilyKeys, preferenceContext)
  const ranked = rankForSlot(pool, slot, familyUseCounts, (drill) => scoreProgramCandidate(drill, slot, ...scoring))
  const wantsLoad = wantsLoadedLifts(exercisePreference, selectedEquipmentKeys, equipmentCatalog)
  const demands = drillDemands(profile, (drill) => suitsEquipment(drill, slot, wantsLoad))
  // Priority 3 marks the isolation slots. Shared and paired picks play no part there.
  return slot.priority === 3
    ? pickIsolation(ranked, slot, familyUseCounts, demands)
    : pickLift(ranked, sharedPick, pairedFamilyKey, demands)
}

/** Other drills for the muscles that the pick answers for, those that fit fully first. */
export function pickSlotAlternatives(
  pick: ProgramDrill,
  candidates: readonly ProgramDrill[],
  contractSlot: ProgramSlotTemplate,
  usedDrillIds: ReadonlySet<number>,
  usedFamilyKeys: ReadonlySet<string>,
  familyUseCounts: ReadonlyMap<string, number>,
  allowedCategoryIds: ReadonlySet<number>,
  selectedEquipmentKeys: readonly string[],
  preferenceContext: ProgramPreferenceContext,
  profile: LifterFacts | null,
  preset: ProgramGoalPreset,
  muscleHits: MuscleHits,
  focusMuscleGroupId: number | null,
  exercisePreference: ExercisePreference,
  equipmentCatalog: EquipmentCatalog | null,
  now: Instant,
): ProgramDrill[] {
  const scoring = [
    allowedCategoryIds,
    preferenceContext,
    profile,
    preset,
    muscleHits,
    focusMuscleGroupId,
    exercisePreference,
    equipmentCatalog,
    now,
  ] as const
  // The pick's own family is allowed again, so that a close variant can be an alternative even
  // though the session already counts that family as used. The pick itself stays out, as its id is
  // added to the used ones.
  const otherFamilyKeys = new Set([...usedFamilyKeys].filter((key) => key !== drillFamilyKey(pick)))
  const pool = slotPool(
    candidates,
    contractSlot,
    new Set([...usedDrillIds, pick.id]),
    otherFamilyKeys,
    preferenceContext,
  )
  const ranked = rankForSlot(pool, contractSlot, familyUseCounts, (drill) =>
    scoreProgramCandidate(drill, contractSlot, ...scoring),
  )
  const wantsLoad = wantsLoadedLifts(exercisePreference, selectedEquipmentKeys, equipmentCatalog)
  const { fullFit } = drillDemands(profile, (drill) => suitsEquipment(drill, contractSlot, wantsLoad))
  // Both halves keep their ranking. With three drills that fit fully and four that don't, the
  // result is those three followed by the best two of the others.
  return [...ranked.filter(fullFit), ...ranked.filter((drill) => !fullFit(drill))].slice(0, maxAlternatives)
}

/**
 * A drill that passes is not yet suited to the lifter. Level and equipment demands come after the
 * ranking, so that they can be relaxed. The key sets may be asked for null here, which is how a
 * drill without a family gets past the family check.
 */
function slotPool(
  candidates: readonly ProgramDrill[],
  slot: ProgramSlotTemplate,
  usedDrillIds: ReadonlySet<number>,
  usedFamilyKeys: ReadonlySet<string | null>,
  preferenceContext: ProgramPreferenceContext,
): ProgramDrill[] {
  return candidates.filter(
    (drill) =>
      drillFitsSlot(drill, slot) &&
      isOfferedDrill(drill, preferenceContext) &&
      !usedDrillIds.has(drill.id) &&
      !usedFamilyKeys.has(drillFamilyKey(drill)),
  )
}

/**
 * A family that the counts don't hold, or a drill without one, counts as zero uses.
 */
function familyUses(drill: ProgramDrill, familyUseCounts: ReadonlyMap<string | null, number>): number {
  return familyUseCounts.get(drillFamilyKey(drill)) ?? 0
}

/**
 * The penalty is added to the score before ranking, so a repeated family is still in the list and
 * can be picked when a caller doesn't filter it out.
 */
function rankForSlot(
  pool: readonly ProgramDrill[],
  slot: ProgramSlotTemplate,
  familyUseCounts: ReadonlyMap<string, number>,
  scoreOf: (drill: ProgramDrill) => number,
): ProgramDrill[] {
  return rankProgramDrills(
    pool,
    (drill) => scoreOf(drill) + familyRepeatPenalty(slot, familyUses(drill, familyUseCounts)),
  )
}

/** An isolation slot rather stays empty than goes above the lifter's level or, for fixed muscles, repeats a family. */
function pickIsolation(
  ranked: readonly ProgramDrill[],
  slot: ProgramSlotTemplate,
  familyUseCounts: ReadonlyMap<string, number>,
  { fullFit, levelAllowed }: DrillDemands,
): ProgramDrill | null {
  // With a free choice of muscle, repeated families stay and merely carry their penalty. Otherwise
  // one earlier use anywhere in the program removes the family.
  const working = slot.allowsMuscleChoice ? ranked : ranked.filter((drill) => familyUses(drill, familyUseCounts) === 0)
  // The list of demands ends at the allowed level, without the open fallback that lifts have, so
  // the result can be null although drills were ranked.
  return bestDrillMeeting(working, [fullFit, levelAllowed])
}

/** A main or support lift repeats what the program has already where it can. */
function pickLift(
  ranked: readonly ProgramDrill[],
  sharedPick: SharedCorePick | null,
  pairedFamilyKey: string | null,
  { fullFit, levelAllowed, commonAndSuited, nothing }: DrillDemands,
): ProgramDrill | null {
  // Without a key the list is empty. Comparing a null key directly would match every drill that
  // has no family.
  const ofFamily = (familyKey?: string | null) =>
    familyKey ? ranked.filter((drill) => drillFamilyKey(drill) === familyKey) : []
  const relaxations = [fullFit, levelAllowed, commonAndSuited, nothing]
  // The order sets the precedence. The exact shared drill wins without meeting any demand,
  // provided it is still in the pool. Next comes its family, where being common and suited isn't
  // asked for, then the family of the twin session, and last the whole ranking. A missing shared
  // pick matches no id and falls through.
  return (
    ranked.find(({ id }) => id === sharedPick?.drillId) ??
    bestDrillMeeting(ofFamily(sharedPick?.familyKey), [fullFit, levelAllowed, nothing]) ??
    bestDrillMeeting(ofFamily(pairedFamilyKey), relaxations) ??
    bestDrillMeeting(ranked, relaxations)
  )
}
