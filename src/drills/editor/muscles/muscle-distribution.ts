/*
 * Works out which muscles the editor offers for a draft, and turns the lifter's scores into the
 * drill's muscle shares. Scores are free weights by muscle id; they are scaled to whole
 * percentages only when read, so the draft keeps the raw numbers. The summaries and
 * `buildMuscleShares` all go through `offeredMuscles`, so a score for a muscle that isn't offered
 * gets no row of its own.
 */
import { sumOf } from '@/domain/basics/numbers'
import { finiteOrNull, isPositiveNumber } from '@/domain/basics/unknown-values'
import { isConditioningCategory } from '@/domain/catalog/drill-categories'
import type { CategoryMuscleGroup } from '@/domain/catalog/drill-group-record'
import type { MuscleShare } from '@/domain/catalog/drill-record'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import { compareLocaleText } from '@/domain/naming/localized-text'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import type { DrillEditorDraft, MuscleScores } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { categoriesOfBucket, newDrillCategory, surfaceCategoryId } from '../rules/draft-category'

/**
 * `percentage` is a whole number above 0, since `workingMuscles` drops the rest.
 */
export interface MuscleSummaryItem {
  id: number
  label: string
  percentage: number
}

/** From the neck down. */
const displayOrder = [13, 12, 1, 2, 16, 17, 3, 4, 5, 6, 18, 7, 8, 14, 15, 10, 9, 11]
const fallbackStimulus = { primary: 1, secondary: 0.5, other: 0.2 }

/** Every muscle of the catalogue at its share, or at 0. */
export function scoresFromShares(
  shares: readonly CategoryMuscleGroup[] | undefined,
  { muscleGroups }: EditorSetting,
): MuscleScores {
  // Later entries win, so the zeros come first and a share replaces the zero of its muscle. A
  // percentage that is no finite number counts as 0.
  return Object.fromEntries([
    ...muscleGroups.map(({ id }) => [id, 0] as const),
    ...(shares ?? []).map(({ muscleGroupId, percentage }) => [muscleGroupId, finiteOrNull(percentage) ?? 0] as const),
  ])
}

/** Each is rounded by itself, so they may add up to 99. Empty while every score is 0. */
export function musclePercentages(scores: MuscleScores): MuscleScores {
  // Scores of 2 and 1 have the total 3 and become 67 and 33; three scores of 1 become 33 each.
  // Without the early return a total of 0 would be a divisor.
  const total = sumOf(Object.values(scores), (score) => score)
  if (total <= 0) return {}
  return Object.fromEntries(Object.entries(scores).map(([id, score]) => [id, Math.round((score * 100) / total)]))
}

/** The shares that name the muscles on offer; "all" for the whole catalogue. */
function offeringShares(draft: DrillEditorDraft, setting: EditorSetting): readonly CategoryMuscleGroup[] | 'all' {
  // In an edit, a system drill offers only the muscles of its category, and any other drill the
  // whole catalogue.
  if (setting.kind === 'edit') return setting.drill?.system ? (setting.hostCategory?.muscleGroups ?? []) : 'all'
  const defaults =
    setting.kind === 'existing_group' ? (setting.groupById(draft.localGroupId)?.defaultMuscleGroups ?? []) : []
  // The group's defaults decide for a new variant unless its category is conditioning. A group
  // without defaults falls through to the bucket or category below.
  if (defaults.length > 0 && !isConditioningCategory(surfaceCategoryId(draft, setting))) {
    return defaults.filter(({ percentage }) => percentage > 0)
  }
  // The bucket counts only once the new exercise has been started; until then the draft's category
  // decides.
  const bucket = draft.createWizardNewExerciseStarted ? draft.createWizardBucket : null
  // Several categories may name the same muscle. That does no harm, since `offeredMuscles` filters
  // the catalogue by these shares and so lists each record once.
  if (bucket === 'strength')
    return categoriesOfBucket(bucket, setting).flatMap((category) => category.muscleGroups ?? [])
  return bucket === 'plyometrics' ? 'all' : (newDrillCategory(draft, setting)?.muscleGroups ?? [])
}

/** In display order, labelled in the interface language. */
export function offeredMuscles(draft: DrillEditorDraft, setting: EditorSetting): MuscleGroupRecord[] {
  const { language } = setting
  const shares = offeringShares(draft, setting)
  // `indexOf` alone would give -1 for a muscle that isn't listed and put it first. With the length
  // as its rank it comes last, and such muscles are ordered by label.
  const rankOf = ({ id }: MuscleGroupRecord) =>
    displayOrder.includes(id) ? displayOrder.indexOf(id) : displayOrder.length
  return setting.muscleGroups
    .filter(({ id }) => shares === 'all' || shares.some(({ muscleGroupId }) => muscleGroupId === id))
    .map((muscle) => ({ ...muscle, label: muscleGroupLabel(muscle, language, `Muskelgruppe ${muscle.id}`) }))
    .sort((first, second) => rankOf(first) - rankOf(second) || compareLocaleText(first.label, second.label, language))
}

export function offeredMuscleIds(draft: DrillEditorDraft, setting: EditorSetting): number[] {
  return offeredMuscles(draft, setting).map(({ id }) => id)
}

/** The offered muscles that have a share, in display order. */
export function workingMuscles(draft: DrillEditorDraft, setting: EditorSetting): MuscleSummaryItem[] {
  // A small score can round to 0 and drop out: 1 beside 300 is about 0.3 percent.
  const percentages = musclePercentages(draft.localMuscleScores)
  return offeredMuscles(draft, setting)
    .map(({ id, label }) => ({ id, label, percentage: percentages[id] ?? 0 }))
    .filter(({ percentage }) => percentage > 0)
}

/**
 * The sort is stable, so muscles with equal shares stay in display order.
 */
export function musclesByShare(draft: DrillEditorDraft, setting: EditorSetting): MuscleSummaryItem[] {
  return workingMuscles(draft, setting).sort((first, second) => second.percentage - first.percentage)
}

export function chosenPlyoPreset(draft: DrillEditorDraft, { plyoPresets }: EditorSetting) {
  return plyoPresets.find(({ key }) => key === draft.selectedCreatePlyoPresetKey) ?? null
}

/** Always above 0 and at most 1: a catalogue that held any other factor would be refused. */
function stimulusFactorOf(muscleId: number, draft: DrillEditorDraft, setting: EditorSetting): number {
  // The order is the precedence: the edited drill, the draft's group, the seed drill, then the
  // plyometric preset. A factor that is missing or out of range is passed over, and the next
  // source gets its turn.
  const onRecord = [
    setting.drill?.muscleGroups,
    setting.groupById(draft.localGroupId)?.defaultMuscleGroups,
    setting.drillById(draft.createSeedDrillId)?.muscleGroups,
    chosenPlyoPreset(draft, setting)?.muscleGroups,
  ]
    .map((shares) => shares?.find(({ muscleGroupId }) => muscleGroupId === muscleId)?.stimulusFactor)
    .find((factor) => isPositiveNumber(factor) && factor <= 1)
  if (onRecord) return onRecord
  // With no usable factor on record the lifter's choice decides: 1 for the primary muscle, 0.5 for
  // a secondary one and 0.2 for the others.
  if (muscleId === draft.createPrimaryMuscleId) return fallbackStimulus.primary
  return draft.createSecondaryMuscleIds.includes(muscleId) ? fallbackStimulus.secondary : fallbackStimulus.other
}

/**
 * Muscles at 0 are left out, so a draft whose scores are all 0 gives an empty list.
 */
export function buildMuscleShares(draft: DrillEditorDraft, setting: EditorSetting): MuscleShare[] {
  return workingMuscles(draft, setting).map(({ id, percentage }) => ({
    muscleGroupId: id,
    percentage,
    stimulusFactor: stimulusFactorOf(id, draft, setting),
  }))
}
