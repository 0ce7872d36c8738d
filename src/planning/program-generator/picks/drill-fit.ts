import { isOneOf } from '@/domain/basics/unknown-values'
import { isBodyweightOnlyDrill } from '@/domain/catalog/drill-equipment'
import type { DrillDifficulty, DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentLoadMeta } from '@/domain/catalog/equipment-meta'
import type { ExercisePreference } from '@/domain/plans/program-types'
import type { ProgramDrill, ProgramDrillMuscle } from '../program-drill'
import type { LifterFacts } from '../program-profile'
import type { ProgramSlotTemplate } from '../splits/slot-template'
import type { ProgramPreferenceContext } from './drill-usage'

const mainMusclePercentage = 30
/** Of the body. Push-ups on the knees lift half of it. */
const hardPressPercentage = 60

export function isMainSlotMuscle({ stimulusRole, percentage }: ProgramDrillMuscle): boolean {
  return stimulusRole === 'primary' || percentage >= mainMusclePercentage
}

/** The drill's main muscles that the slot asks for, in the drill's order. */
export function slotMainMuscles(drill: ProgramDrill, slot: ProgramSlotTemplate): ProgramDrillMuscle[] {
  return drill.muscleGroups.filter(
    (muscle) => slot.muscleGroupIds.includes(muscle.muscleGroupId) && isMainSlotMuscle(muscle),
  )
}

export function drillFitsSlot(drill: ProgramDrill, slot: ProgramSlotTemplate): boolean {
  return isOneOf(slot.movementPatterns, drill.movementPattern) && slotMainMuscles(drill, slot).length > 0
}

/** Niche drills are never offered, and a mere variant only as a favourite. */
export function isOfferedDrill(drill: ProgramDrill, { favoriteDrillIds }: ProgramPreferenceContext): boolean {
  return drill.commonnessLevel !== 'niche' && (!drill.selectorVariantOnly || favoriteDrillIds.has(drill.id))
}

export function isCommonDrill({ commonnessLevel }: ProgramDrill): boolean {
  return commonnessLevel !== 'uncommon' && commonnessLevel !== 'niche'
}

const levelRanks = { beginner: 1, intermediate: 2, advanced: 3 } as const

/** A lifter who has given no level is held back from nothing. */
export function isWithinLevel(level: DrillDifficulty | null, profile: LifterFacts | null): boolean {
  return level === null || levelRanks[level] <= levelRanks[profile?.experienceLevel ?? 'advanced']
}

export const isPress = ({ movementPattern }: Pick<DrillRecord, 'movementPattern'>) =>
  isOneOf(['horizontal_push', 'vertical_push'], movementPattern)

/** Whether the drill is a push-up from the floor or the like: many who have never trained can't do one. */
export function isHardPress(drill: ProgramDrill | DrillRecord): boolean {
  return isPress(drill) && isBodyweightOnlyDrill(drill) && (drill.percentOwnWeight ?? 0) >= hardPressPercentage
}

export function isIsolationWork(drill: ProgramDrill, slot: ProgramSlotTemplate): boolean {
  return slot.priority === 3 || drill.movementPattern === 'isolation'
}

/** Whether the lifter prefers weights and has something to load. */
export function wantsLoadedLifts(
  exercisePreference: ExercisePreference,
  selectedEquipmentKeys: readonly string[],
  equipmentCatalog: EquipmentCatalog | null,
): boolean {
  return (
    exercisePreference !== 'bodyweight' &&
    selectedEquipmentKeys.some((key) => getEquipmentLoadMeta(key, equipmentCatalog))
  )
}

/**
 * A lifter who wants loaded lifts gets no bodyweight drill as a main or support lift while there is a choice. Pull-ups are
 * no lack of load: they lift the whole body.
 */
export function suitsEquipment(drill: ProgramDrill, slot: ProgramSlotTemplate, wantsLoad: boolean): boolean {
  if (!wantsLoad || isIsolationWork(drill, slot) || drill.percentOwnWeight === 100) return true
  return drill.selectorModalityKey !== 'bodyweight' && !isBodyweightOnlyDrill(drill)
}

export function prioritizedMainMuscles(drill: ProgramDrill, profile: LifterFacts | null): ProgramDrillMuscle[] {
  return drill.muscleGroups.filter(
    (muscle) => profile?.prioritizedMuscleGroupIds?.includes(muscle.muscleGroupId) && isMainSlotMuscle(muscle),
  )
}
