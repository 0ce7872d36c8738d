/*
 * Changes single exercises of the draft and carries the drill selector's result back into it.
 * Opening the selector stores an intent, either to add or to replace at a position; applying a
 * pick reads that intent, changes the exercises and closes the selector. Exercises go through
 * `change` together with the wizard's sections, so the two stay in step. The selector's own fields
 * are set directly on the draft and are not noted as changes.
 */
import { toAscendingIds, withIdAdded } from '@/domain/basics/id-lists'
import { distinct, distinctBy } from '@/domain/basics/lists'
import { plainCopy } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { TemplateSlotFilter } from '@/domain/plans/template-draft-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import {
  buildAddedTemplateExercise,
  buildTemplateExercise,
  noExactLoadTargets,
  patchTemplateExercise,
} from '../drafts/template-draft-exercises'
import { type TemplateDraftState, withLocalKey } from './template-draft-state'

export interface PickedDrill {
  drill: DrillRecord
  drillLabel: string
}

/** Changes to the draft's exercises: by hand, and through the drill selector. */
export function createTemplateDraftEdits({ draft, change, fitToLocations }: TemplateDraftState) {
  function updateExercise(position: number, patch: Partial<SessionTemplateExercise>) {
    // A position outside the list finds nothing and leaves the draft as it is.
    const old = draft.draftExercises[position]
    if (!old) return
    // Fitted again after the patch, so that an exact load can't come back while several locations
    // are chosen.
    const updated = fitToLocations(patchTemplateExercise(old, patch))
    // Compares the objects rather than the drill ids, so another exercise with the same drill is
    // left alone.
    change({ draftExercises: draft.draftExercises.map((exercise) => (exercise === old ? updated : exercise)) })
  }

  function removeExercise(position: number) {
    const removed = draft.draftExercises[position]
    if (!removed) return
    const { includedSuggestedChoiceIndexes: included, optionalExerciseIds } = draft.createWizard
    // With included indexes 0, 2, 5, removing position 1 leaves 0, 5. Removing position 3 lies
    // past that list and only affects the optional ids. A null list stays null.
    change(
      { draftExercises: draft.draftExercises.filter((exercise) => exercise !== removed) },
      {
        // The included choices stand first in the draft, so their list has the same positions.
        includedSuggestedChoiceIndexes: included?.filter((_, index) => index !== position) ?? null,
        optionalExerciseIds: optionalExerciseIds.filter((drillId) => drillId !== removed.drillId),
      },
    )
  }

  function openSelectorForAdd() {
    // Starts with an empty batch, so ticks from an earlier visit are not added again.
    draft.selectorIntent = { mode: 'add', index: null, slotFilter: null }
    draft.batchSelectedDrillIds = []
  }

  function openSelectorForReplace(position: number, slotFilter?: TemplateSlotFilter | null) {
    // The filter is copied, so the intent does not share an object with the caller.
    draft.selectorIntent = { mode: 'replace', index: position, slotFilter: plainCopy(slotFilter ?? null) }
  }

  function clearSelectorIntent() {
    draft.selectorIntent = null
  }

  // Also empties the batch, which `clearSelectorIntent` alone leaves in place.
  function closeSelector() {
    clearSelectorIntent()
    draft.batchSelectedDrillIds = []
  }

  function setBatchSelectedDrillIds(ids: readonly (number | string)[]) {
    draft.batchSelectedDrillIds = toAscendingIds(ids)
  }

  function selectBatchDrillId(id: number) {
    draft.batchSelectedDrillIds = withIdAdded(draft.batchSelectedDrillIds, id)
  }

  function appendDrills(picks: readonly PickedDrill[]) {
    // Drills added together can share the same time; the drill id and the random part of the key
    // tell them apart.
    const added = picks.map(({ drill, drillLabel }) =>
      withLocalKey(buildAddedTemplateExercise(drill, drillLabel), Date.now()),
    )
    const optionalExerciseIds = distinct([
      ...draft.createWizard.optionalExerciseIds,
      ...added.map(({ drillId }) => drillId),
    ])
    // New exercises go to the end and count as optional. Putting them further forward would shift
    // the included choices away from the positions that `removeExercise` relies on.
    change({ draftExercises: [...draft.draftExercises, ...added] }, { optionalExerciseIds })
  }

  function replaceDrill(position: number, { drill, drillLabel }: PickedDrill) {
    const old = draft.draftExercises[position]
    if (!old) return
    // Built from the old exercise, so settings such as `repMin` carry over to the new drill.
    const replacement = buildTemplateExercise(old, drill, drillLabel)
    // The former drill's loads and the equipment that carries them, such as a dip belt, don't fit another one.
    const ownLoads = { ...noExactLoadTargets, optionalLoadEquipmentKey: null }
    // Going through `updateExercise` applies the location rule to the replacement too.
    updateExercise(position, drill.id === old.drillId ? replacement : { ...replacement, ...ownLoads })
  }

  /** The drill is to replace one of a workout that has it in another place already. */
  function wouldRepeatDrill(drillId: number): boolean {
    const { selectorIntent: intent, draftExercises } = draft
    if (intent?.mode !== 'replace') return false
    // With drills 1, 2, 3 and position 0 being replaced, drill 2 gives true. Drill 1 gives false,
    // since it would only replace itself.
    return draftExercises.some((exercise, position) => exercise.drillId === drillId && position !== intent.index)
  }

  function applySelectedDrill(drill: DrillRecord, drillLabel: string) {
    // Without an open intent a late pick does nothing.
    const intent = draft.selectorIntent
    if (!intent) return
    if (intent.mode === 'add') appendDrills([{ drill, drillLabel }])
    else if (intent.index !== null) replaceDrill(intent.index, { drill, drillLabel })
    closeSelector()
  }

  function applySelectedDrills(picks: readonly PickedDrill[]) {
    if (draft.selectorIntent?.mode !== 'add' || picks.length === 0) return
    const present = new Set(draft.draftExercises.map(({ drillId }) => drillId))
    // With drills 1, 2, 3 present, the picks 1, 8, 9, 8 add 8 and 9. If no pick is new, nothing is
    // added, but the selector still closes.
    appendDrills(distinctBy(picks, ({ drill }) => drill.id).filter(({ drill }) => !present.has(drill.id)))
    closeSelector()
  }

  return {
    updateExercise,
    removeExercise,
    openSelectorForAdd,
    openSelectorForReplace,
    clearSelectorIntent,
    setBatchSelectedDrillIds,
    selectBatchDrillId,
    wouldRepeatDrill,
    applySelectedDrill,
    applySelectedDrills,
  }
}
