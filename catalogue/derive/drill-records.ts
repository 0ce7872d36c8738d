import type { SystemDrillDetail } from '@/domain/catalog/catalog-payload'
import type { DrillEquipmentDetail, DrillRecord, DrillTranslation, EquipmentRole } from '@/domain/catalog/drill-record'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import type { Coaching, GroupSource } from '../exercise-source'
import { exerciseStillPath } from '../picture-paths'
import type { CatalogueSource } from '../source'
import { labelsOf } from '../wording'
import { editorTypeByModality } from './equipment-catalog'
import { type ExerciseNames, exerciseNames } from './exercise-names'
import { muscleShares } from './muscle-records'
import { type ResolvedExercise, resolveExercise } from './resolved-exercise'
import { entryOf } from './source-tables'
import { trainingProfiles } from './training-profiles'

export interface SystemDrill {
  /** Without its texts, as the backend lists it. */
  record: DrillRecord
  detail: SystemDrillDetail
}

function nameFields({ group, variant, aliases }: ResolvedExercise, { full, tag }: ExerciseNames): Partial<DrillRecord> {
  return {
    label: full[0],
    groupedDisplayNameEn: full[0],
    groupedDisplayNameNo: full[1],
    baseLabelEn: group.name[0],
    baseLabelNo: group.name[1],
    searchAliases: [...aliases],
    titleBadges: tag ? [{ kind: 'equipment', renderStyle: null, ...labelsOf(tag) }] : [],
    nameModifiers: variant
      ? [{ modifierType: 'variant', renderStyle: 'parenthetical', sortOrder: 1, ...labelsOf(variant) }]
      : [],
  }
}

function equipmentRows({ equipment, supports = [], attachment, extraLoad }: ResolvedExercise): DrillEquipmentDetail[] {
  const row = (role: EquipmentRole, equipmentKey: string | undefined) =>
    equipmentKey ? [{ equipmentKey, role, equipmentCount: null, usageEn: null, usageNo: null }] : []
  return [
    ...row('primary', equipment),
    ...supports.flatMap((key) => row('required_support', key)),
    ...row('attachment', attachment),
    ...row('optional_load', extraLoad),
  ]
}

function loadFields(exercise: ResolvedExercise): Partial<DrillRecord> {
  const { gear, pair, modality } = exercise
  const load = gear?.meta?.load
  const count = pair ? 2 : 1
  return {
    unitId: exercise.unit,
    equipmentDetails: equipmentRows(exercise),
    selectorModalityKey: modality,
    calisthenics: exercise.isCalisthenics,
    machine: editorTypeByModality[modality] === 'machine',
    percentOwnWeight: exercise.ownWeight,
    loadModifier: exercise.loadModifier,
    defaultEquipmentCount: load?.usesEquipmentCount ? count : null,
    weightDisplayMode: gear?.meta?.weightDisplayMode ?? (pair ? 'per_item' : 'total'),
    // Each exercise on a weight stack is a machine of its own, with its own steps.
    variantFamilyId: load?.rangeScope === 'variant_family' ? exercise.id : null,
    guidedRoundProtocol: exercise.guidedRound,
  }
}

function drillRecord(source: CatalogueSource, exercise: ResolvedExercise, names: ExerciseNames): DrillRecord {
  const { id, key, group, starter, difficulty = 'beginner' } = exercise
  return normalizeDrill({
    id,
    key,
    system: true,
    ...nameFields(exercise, names),
    ...loadFields(exercise),
    ...trainingProfiles(exercise),
    groupId: group.id,
    replacementFamilyKey: group.key,
    categoryId: entryOf(source.categories, group.category).id,
    movementPattern: group.pattern,
    finderBodyPositions: [exercise.position],
    selectorVariantOnly: exercise.variantOnly ?? false,
    difficulty,
    commonnessLevel: exercise.commonness ?? 'common',
    starterLevel: starter ? difficulty : null,
    onboardingPriority: starter,
    thumbnailVisualSource: 'exact',
    // Stays null until the exercise has an entry in the media table: the app throws for any other id.
    exerciseImg: key,
    exerciseStillImagePath: exerciseStillPath(key),
    muscleGroups: muscleShares(source, exercise).map((share, index) => ({ id: index + 1, drillId: id, ...share })),
  } satisfies Partial<DrillRecord>)
}

function drillDetail({ id, group, en, no }: ResolvedExercise, names: ExerciseNames): SystemDrillDetail {
  const textsOf = ({ desc, steps, cue }: Coaching) => ({ desc, instructions: [...steps], techniqueCue: cue })
  const translation = (coaching: Coaching, language: 0 | 1): DrillTranslation => ({
    label: names.full[language],
    baseLabel: group.name[language],
    variantLabel: names.variant[language],
    ...textsOf(coaching),
  })
  return { id: String(id), data: { ...textsOf(en), translations: { en: translation(en, 0), no: translation(no, 1) } } }
}

export function systemDrillsOf(source: CatalogueSource, group: GroupSource): SystemDrill[] {
  const exercises = group.exercises.map((exercise) => resolveExercise(source, group, exercise))
  return exercises.map((exercise) => {
    const names = exerciseNames(exercise, exercises)
    return { record: drillRecord(source, exercise, names), detail: drillDetail(exercise, names) }
  })
}
