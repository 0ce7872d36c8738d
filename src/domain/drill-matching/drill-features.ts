import { primaryEquipmentKey } from '../catalog/drill-equipment'
import type { DrillRecord, SelectorModalityKey } from '../catalog/drill-record'
import { muscleGroupIdsByPercentage } from './browse-section'
import { drillNameTags } from './drill-name-tags'
import { rankByDifficulty } from './drill-weights'

type ModalityClass = 'free_weight' | 'cable' | 'machine' | 'bodyweight'

/** What two drills are compared by. */
export interface DrillFeatures {
  /** Each muscle group's part of the work; they add up to 1. */
  muscleShares: Map<number, number>
  /** At most three; the first is the primary muscle. */
  topMuscleIds: number[]
  equipmentKey: string | null
  modalityClass: ModalityClass
  difficultyRank: number
  nameTags: Set<string>
}

const classByModality: Partial<Record<SelectorModalityKey, ModalityClass>> = {
  free_weights: 'free_weight',
  cable: 'cable',
  machine: 'machine',
  bodyweight: 'bodyweight',
}

function modalityClassOf(drill: DrillRecord, equipmentKey: string | null): ModalityClass {
  const named = equipmentKey && drill.selectorModalityKey && classByModality[drill.selectorModalityKey]
  if (named) return named
  if (drill.machine) return 'machine'
  return drill.calisthenics ? 'bodyweight' : 'free_weight'
}

function muscleSharesOf({ muscleGroups }: DrillRecord): Map<number, number> {
  const loaded = muscleGroups.filter(({ percentage }) => percentage > 0)
  const total = loaded.reduce((sum, { percentage }) => sum + percentage, 0)
  return new Map(loaded.map(({ muscleGroupId, percentage }) => [muscleGroupId, percentage / total]))
}

// The catalogue replaces a changed drill, so what was read from a record stays true.
const featuresByDrill = new WeakMap<DrillRecord, DrillFeatures>()

export function drillFeaturesOf(drill: DrillRecord): DrillFeatures {
  const known = featuresByDrill.get(drill)
  if (known) return known
  const equipmentKey = primaryEquipmentKey(drill)
  const features = {
    muscleShares: muscleSharesOf(drill),
    topMuscleIds: muscleGroupIdsByPercentage(drill.muscleGroups).slice(0, 3),
    equipmentKey,
    modalityClass: modalityClassOf(drill, equipmentKey),
    difficultyRank: rankByDifficulty[drill.difficulty ?? 'advanced'],
    // The key of a lifter's own exercise is a number, and says nothing of how it differs.
    nameTags: drill.system ? drillNameTags(drill) : new Set<string>(),
  }
  featuresByDrill.set(drill, features)
  return features
}
