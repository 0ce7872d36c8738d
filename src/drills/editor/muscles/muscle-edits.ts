/*
 * Turns muscle choices into new drafts, whether they come from a movement template, a plyo preset
 * or a change to one muscle. A guard that stops a change hands back the same draft, and the other
 * paths return a copy, so a caller's draft is not mutated. Scores go into the copy first, and
 * deriveMuscleRoles then reads primary and secondary back from them. The movement template is the
 * exception, since its own order already names the roles.
 */
import type { PlyoMovementPreset } from '@/domain/catalog/catalog-payload'
import type { DrillEditorDraft } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { musclesByShare, offeredMuscleIds, scoresFromShares } from './muscle-distribution'

/** The primary muscle first. */
const movementTemplates: Readonly<Record<string, readonly number[]>> = {
  hinge: [10, 9, 7],
  squat: [8, 10, 6],
  horizontal_push: [1, 12, 4],
  vertical_push: [12, 4, 1],
  horizontal_pull: [2, 16, 3],
  vertical_pull: [16, 2, 3],
}
const secondariesScore = 40
const addedMuscleScore = 5

export const scoreOf = (draft: DrillEditorDraft, muscleId: number) => draft.localMuscleScores[muscleId] ?? 0

/** The largest share is the primary muscle, and the others are secondary. */
export function deriveMuscleRoles(draft: DrillEditorDraft, setting: EditorSetting): DrillEditorDraft {
  if (setting.kind === 'edit') return draft
  // With no muscles the destructured first element is undefined, and the default turns it into
  // null.
  const [primaryId = null, ...secondaryIds] = musclesByShare(draft, setting).map(({ id }) => id)
  return { ...draft, createPrimaryMuscleId: primaryId, createSecondaryMuscleIds: secondaryIds }
}

/**
 * The scores add up to 100. A lone primary takes it all, otherwise it keeps 60 and the rest share
 * 40. Secondaries count from position 1, so the first ones take what the division leaves over:
 * three of them get 14, 13 and 13.
 */
function templateScore(position: number, secondaryCount: number): number {
  if (position === 0) return secondaryCount === 0 ? 100 : 100 - secondariesScore
  return Math.floor(secondariesScore / secondaryCount) + (position <= secondariesScore % secondaryCount ? 1 : 0)
}

export function applyMovementTemplate(draft: DrillEditorDraft, setting: EditorSetting): DrillEditorDraft {
  if (!draft.createWizardNewExerciseStarted) return draft
  const offered = offeredMuscleIds(draft, setting)
  // Filtering comes before scoring, so the first muscle still offered becomes the primary. If
  // hinge loses 10, then 9 gets 60 and 7 gets 40. An unknown or null pattern gives no ids, which
  // clears both roles.
  const ids = (movementTemplates[draft.localMovementPattern ?? ''] ?? []).filter((id) => offered.includes(id))
  const shares = ids.map((muscleGroupId, position) => ({
    muscleGroupId,
    percentage: templateScore(position, ids.length - 1),
  }))
  return {
    ...draft,
    localMuscleScores: scoresFromShares(shares, setting),
    createPrimaryMuscleId: ids[0] ?? null,
    createSecondaryMuscleIds: ids.slice(1),
  }
}

export function applyPlyoPreset(
  draft: DrillEditorDraft,
  setting: EditorSetting,
  preset: PlyoMovementPreset,
): DrillEditorDraft {
  if (!draft.createWizardNewExerciseStarted) return draft
  const offered = offeredMuscleIds(draft, setting)
  const localMuscleScores = scoresFromShares(
    preset.muscleGroups.filter(({ muscleGroupId }) => offered.includes(muscleGroupId)),
    setting,
  )
  return deriveMuscleRoles(
    { ...draft, localMuscleScores, localMovementPattern: null, createUnitId: preset.defaultUnitId },
    setting,
  )
}

export function setMuscleScore(draft: DrillEditorDraft, muscleId: number, score: number): DrillEditorDraft {
  return { ...draft, localMuscleScores: { ...draft.localMuscleScores, [muscleId]: score } }
}

/** The others give way, so that the new muscle starts at about 5 %. */
export function addMuscle(draft: DrillEditorDraft, setting: EditorSetting, muscleId: number): DrillEditorDraft {
  const offered = offeredMuscleIds(draft, setting)
  if (!offered.includes(muscleId) || scoreOf(draft, muscleId) > 0) return draft
  const scores = { ...draft.localMuscleScores, [muscleId]: addedMuscleScore }
  // Old scores are read from the draft, where the new muscle still has 0, so it is not scaled down
  // itself. Scores of 60 and 40 become 57 and 38 beside the new 5. The floor of 1 stops a small
  // fraction from rounding to 0, which would count as removed.
  for (const id of offered.filter((other) => scoreOf(draft, other) > 0)) {
    scores[id] = Math.max(1, Math.round((scoreOf(draft, id) * (100 - addedMuscleScore)) / 100))
  }
  return deriveMuscleRoles({ ...draft, localMuscleScores: scores }, setting)
}

export function removeMuscle(draft: DrillEditorDraft, setting: EditorSetting, muscleId: number): DrillEditorDraft {
  // The entry is set to 0 and not deleted, because scoreOf reads both alike. The remaining scores
  // are not scaled up here.
  return scoreOf(draft, muscleId) > 0 ? deriveMuscleRoles(setMuscleScore(draft, muscleId, 0), setting) : draft
}
