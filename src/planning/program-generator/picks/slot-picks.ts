import { drillFamilyKey, type ProgramDrill } from '../program-drill'
import type { LifterFacts } from '../program-profile'
import type { ProgramSlotTemplate } from '../splits/slot-template'
import { isExtraSlot } from '../splits/split-tables'
import { focusMuscleSlotLabel } from '../splits/split-templates'
import {
  drillFitsSlot,
  isOfferedDrill,
  prioritizedMainMuscles,
  slotMainMuscles,
  suitsEquipment,
  wantsLoadedLifts,
} from './drill-fit'
import { bestDrillMeeting, type DrillDemands, drillDemands, rankProgramDrills } from './drill-ranking'
import { familyRepeatPenalty, scoreProgramCandidate } from './drill-score'
import type { GeneratorRun, SessionSoFar } from './generator-run'
import type { SharedCorePick } from './shared-core-picks'

const maxAlternatives = 5

/** The drill for a slot; null when it stays empty. `pairedFamilyKey` is what the session's earlier twin has in its place. */
export function pickSlotDrill(
  slot: ProgramSlotTemplate,
  session: SessionSoFar,
  sharedPick: SharedCorePick | null,
  pairedFamilyKey: string | null,
  run: GeneratorRun,
): ProgramDrill | null {
  const ranked = rankForSlot(slot, session, run)
  const unused = ranked.filter((drill) => familyUses(drill, session.familyUseCounts) === 0)
  const demands = demandsOfSlot(slot, run)
  if (slot.allowsMuscleChoice) return pickForMuscleChoice(ranked, session.securedMuscleIds, demands, run.profile)
  if (slot.priority === 3) {
    const usable = isExtraSlot(slot) ? ranked : unused
    return bestDrillMeeting(leastIsolatedFirst(usable, slot, session), isolationDemands(demands))
  }
  const fresh = slot.label === focusMuscleSlotLabel ? unused : []
  return pickLift(ranked, fresh, sharedPick, pairedFamilyKey, demands)
}

/** Other drills for the muscles that the pick answers for, those that fit fully first. */
export function pickSlotAlternatives(
  pick: ProgramDrill,
  contractSlot: ProgramSlotTemplate,
  session: SessionSoFar,
  run: GeneratorRun,
): ProgramDrill[] {
  const usedFamilyKeys = new Set([...session.usedFamilyKeys].filter((key) => key !== drillFamilyKey(pick)))
  const ranked = rankForSlot(
    contractSlot,
    { ...session, usedFamilyKeys },
    { ...run, candidates: run.choices.filter(({ id }) => id !== pick.id) },
  )
  const { fullFit } = demandsOfSlot(contractSlot, run)
  return [...ranked.filter(fullFit), ...ranked.filter((drill) => !fullFit(drill))].slice(0, maxAlternatives)
}

function demandsOfSlot(
  slot: ProgramSlotTemplate,
  { profile, exercisePreference, selectedEquipmentKeys, equipmentCatalog }: GeneratorRun,
): DrillDemands {
  const wantsLoad = wantsLoadedLifts(exercisePreference, selectedEquipmentKeys, equipmentCatalog)
  return drillDemands(profile, (drill) => suitsEquipment(drill, slot, wantsLoad))
}

/** The drills that the slot may take, best first. */
function rankForSlot(slot: ProgramSlotTemplate, session: SessionSoFar, run: GeneratorRun): ProgramDrill[] {
  const usedFamilyKeys: ReadonlySet<string | null> = session.usedFamilyKeys
  const fitting = run.candidates.filter(
    (drill) =>
      drillFitsSlot(drill, slot) &&
      isOfferedDrill(drill, run.preferenceContext) &&
      !session.usedDrillIds.has(drill.id) &&
      !usedFamilyKeys.has(drillFamilyKey(drill)),
  )
  // One kind of deadlift is enough for the lower back in a workout.
  const hasDeadlift = [...session.usedDrillIds].some((id) => run.deadliftIds.has(id))
  const others = hasDeadlift ? fitting.filter(({ id }) => !run.deadliftIds.has(id)) : fitting
  return rankProgramDrills(
    others.length > 0 ? others : fitting,
    (drill) =>
      scoreProgramCandidate(drill, slot, session, run) +
      familyRepeatPenalty(slot, familyUses(drill, session.familyUseCounts)),
  )
}

function familyUses(drill: ProgramDrill, familyUseCounts: ReadonlyMap<string | null, number>): number {
  return familyUseCounts.get(drillFamilyKey(drill)) ?? 0
}

/** An isolation slot rather stays empty than goes above the lifter's level. */
const isolationDemands = ({ fullFit, levelAllowed }: DrillDemands) => [fullFit, levelAllowed]

/**
 * A small exercise is for a muscle that has none of its own yet, in the session and then in the program: no third calf raise
 * while the hamstrings or the abs go without.
 */
function leastIsolatedFirst(
  ranked: readonly ProgramDrill[],
  slot: ProgramSlotTemplate,
  { isolationCounts, sharedIsolationCounts }: SessionSoFar,
): ProgramDrill[] {
  const countFor = (drill: ProgramDrill, counts: ReadonlyMap<number, number>) =>
    Math.min(...slotMainMuscles(drill, slot).map(({ muscleGroupId }) => counts.get(muscleGroupId) ?? 0))
  const difference = (first: ProgramDrill, second: ProgramDrill, counts: ReadonlyMap<number, number>) =>
    countFor(first, counts) - countFor(second, counts)
  return ranked.toSorted(
    (first, second) => difference(first, second, isolationCounts) || difference(first, second, sharedIsolationCounts),
  )
}

/** The muscles that the lifter prioritises come first, and of them one that the program would leave out. */
function pickForMuscleChoice(
  ranked: readonly ProgramDrill[],
  securedMuscleIds: ReadonlySet<number>,
  demands: DrillDemands,
  profile: LifterFacts | null,
): ProgramDrill | null {
  const prioritized = ranked.filter((drill) => prioritizedMainMuscles(drill, profile).length > 0)
  const leftOut = prioritized.filter((drill) =>
    prioritizedMainMuscles(drill, profile).some(({ muscleGroupId }) => !securedMuscleIds.has(muscleGroupId)),
  )
  const best = (drills: readonly ProgramDrill[]) => bestDrillMeeting(drills, isolationDemands(demands))
  return best(leftOut) ?? best(prioritized) ?? best(ranked)
}

/** A main or support lift repeats what the program has already where it can, unless something `fresh` is wanted. */
function pickLift(
  ranked: readonly ProgramDrill[],
  fresh: readonly ProgramDrill[],
  sharedPick: SharedCorePick | null,
  pairedFamilyKey: string | null,
  { fullFit, levelAllowed, commonAndSuited, nothing }: DrillDemands,
): ProgramDrill | null {
  const ofFamily = (familyKey?: string | null) =>
    familyKey ? ranked.filter((drill) => drillFamilyKey(drill) === familyKey) : []
  const relaxations = [fullFit, levelAllowed, commonAndSuited, nothing]
  return (
    ranked.find(({ id }) => id === sharedPick?.drillId) ??
    bestDrillMeeting(ofFamily(sharedPick?.familyKey), [fullFit, levelAllowed, nothing]) ??
    bestDrillMeeting(ofFamily(pairedFamilyKey), relaxations) ??
    bestDrillMeeting(fresh, [fullFit]) ??
    bestDrillMeeting(ranked, relaxations)
  )
}
