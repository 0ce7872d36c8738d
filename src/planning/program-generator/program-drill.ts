import { textOrNull } from '@/domain/basics/unknown-values'
import type { DrillRecord, MuscleShare } from '@/domain/catalog/drill-record'
import { groupedDisplayName } from '@/domain/catalog/grouped-display-name'

export type ProgramDrillMuscle = Pick<MuscleShare, 'muscleGroupId' | 'percentage' | 'stimulusRole'>

/** What the generator needs to know of a catalogue drill. */
export interface ProgramDrill
  extends Pick<
    DrillRecord,
    | 'id'
    | 'label'
    | 'unitId'
    | 'categoryId'
    | 'variantFamilyId'
    | 'replacementFamilyKey'
    | 'equipmentDetails'
    | 'selectorModalityKey'
    | 'defaultEquipmentCount'
    | 'movementPattern'
    | 'restProfileKey'
    | 'warmupProfileKey'
    | 'timeEstimateProfile'
    | 'difficulty'
    | 'starterLevel'
    | 'onboardingPriority'
    | 'commonnessLevel'
    | 'calisthenics'
    | 'percentOwnWeight'
    | 'loadModifier'
  > {
  groupId: number | null
  selectorVariantOnly: boolean
  muscleGroups: ProgramDrillMuscle[]
}

/** A drill stands in a program under its grouped names. One without them is left out, lest it end the generation. */
export function hasProgramNames(drill: DrillRecord): boolean {
  return groupedDisplayName(drill, 'en') !== '' && groupedDisplayName(drill, 'no') !== ''
}

/** The label is the English grouped name, or `labelOverride`, which must be that name in one of the drill's languages. */
export function toProgramDrill(drill: DrillRecord, labelOverride?: string | null): ProgramDrill {
  return {
    id: drill.id,
    label: programLabelOf(drill, textOrNull(labelOverride)),
    unitId: drill.unitId,
    categoryId: drill.categoryId,
    groupId: drill.groupId,
    variantFamilyId: drill.variantFamilyId,
    replacementFamilyKey: drill.replacementFamilyKey,
    selectorVariantOnly: drill.selectorVariantOnly === true,
    equipmentDetails: drill.equipmentDetails.map((detail) => ({ ...detail })),
    selectorModalityKey: drill.selectorModalityKey,
    defaultEquipmentCount: drill.defaultEquipmentCount,
    movementPattern: drill.movementPattern,
    restProfileKey: drill.restProfileKey,
    warmupProfileKey: drill.warmupProfileKey,
    timeEstimateProfile: drill.timeEstimateProfile && { ...drill.timeEstimateProfile },
    difficulty: drill.difficulty,
    starterLevel: drill.starterLevel,
    onboardingPriority: drill.onboardingPriority,
    commonnessLevel: drill.commonnessLevel,
    muscleGroups: drill.muscleGroups.map(({ muscleGroupId, percentage, stimulusRole }) => ({
      muscleGroupId,
      percentage,
      stimulusRole,
    })),
    calisthenics: drill.calisthenics,
    percentOwnWeight: drill.percentOwnWeight,
    loadModifier: drill.loadModifier,
  }
}

function programLabelOf(drill: DrillRecord, override: string | null): string {
  if (!hasProgramNames(drill)) throw new Error(`Drill ${drill.id} is missing canonical grouped display names.`)
  if (override === null) return groupedDisplayName(drill, 'en')
  const locales = ['en', 'no', ...Object.keys(drill.translations ?? {})]
  if (locales.some((locale) => groupedDisplayName(drill, locale) === override)) return override
  throw new Error(`Drill ${drill.id} received a non-canonical program label override.`)
}

/** Drills of one family stand in for each other, so a session takes only one of them. Null for a drill without family. */
export function drillFamilyKey({
  replacementFamilyKey,
  groupId,
}: Pick<ProgramDrill, 'replacementFamilyKey' | 'groupId'>): string | null {
  if (replacementFamilyKey) return `family:${replacementFamilyKey}`
  return groupId !== null && groupId > 0 ? `group:${groupId}` : null
}
