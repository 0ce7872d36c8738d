import type { SystemDrillDetail } from '@/domain/catalog/catalog-payload'
import type { DrillEquipmentDetail, DrillRecord, EquipmentRole } from '@/domain/catalog/drill-record'
import { normalizeDrill } from '@/domain/catalog/normalize-drill'
import type { GroupSource } from '../exercise-source'
import { exerciseStillPath } from '../picture-paths'
import type { CatalogueSource } from '../source'
import { labelsOf, type Wording } from '../wording'
import { editorTypeByModality } from './equipment-catalog'
import { exerciseNames, isNamedForEquipment } from './exercise-names'
import { equipmentWording, type LanguageTexts } from './language-texts'
import { muscleShares } from './muscle-records'
import { type ResolvedExercise, resolveExercise } from './resolved-exercise'
import { entryOf, mapTable } from './source-tables'
import { trainingProfiles } from './training-profiles'

export interface SystemDrill {
  /** Without its texts, as the backend lists it. */
  record: DrillRecord
  detail: SystemDrillDetail
}

/** The English and the Norwegian name stand in the record itself, beside the translations. */
function nameFields(
  { group, variant, aliases }: ResolvedExercise,
  [labelEn, labelNo]: Wording,
  equipment: Wording | null,
): Partial<DrillRecord> {
  return {
    label: labelEn,
    groupedDisplayNameEn: labelEn,
    groupedDisplayNameNo: labelNo,
    baseLabelEn: group.name[0],
    baseLabelNo: group.name[1],
    searchAliases: [...aliases],
    titleBadges: equipment ? [{ kind: 'equipment', renderStyle: null, ...labelsOf(equipment) }] : [],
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

function drillRecord(source: CatalogueSource, exercise: ResolvedExercise, names: Partial<DrillRecord>): DrillRecord {
  const { id, key, group, starter, difficulty = 'beginner' } = exercise
  return normalizeDrill({
    id,
    key,
    system: true,
    ...names,
    ...loadFields(exercise),
    ...trainingProfiles(exercise),
    groupId: group.id,
    replacementFamilyKey: group.family ?? group.key,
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

export function systemDrillsOf(
  source: CatalogueSource,
  group: GroupSource,
  languages: Readonly<Record<string, LanguageTexts>>,
): SystemDrill[] {
  const siblings = group.exercises.map((exercise) => resolveExercise(source, group, exercise))
  return siblings.map((exercise) => {
    const translations = mapTable(languages, (texts) => ({
      ...exerciseNames(exercise, siblings, texts),
      ...texts.coaching(exercise),
    }))
    const { desc, instructions, techniqueCue, label } = entryOf(translations, 'en')
    const equipment = isNamedForEquipment(exercise, siblings) ? equipmentWording(exercise) : null
    const names = nameFields(exercise, [label, entryOf(translations, 'no').label], equipment)
    return {
      record: drillRecord(source, exercise, names),
      detail: { id: String(exercise.id), data: { desc, instructions, techniqueCue, translations } },
    }
  })
}
