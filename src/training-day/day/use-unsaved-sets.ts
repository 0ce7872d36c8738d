import type { Ref } from 'vue'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { usePrescriptionPreviewStore } from '../prescription/input/prescription-preview-store'
import { setLoggerContextForDrill, setLoggerContextKey } from '../prescription/logger-context'
import type { SetLoggerDraft } from '../set-logger/drafts/draft-types'
import { draftHasInput, isDraftLogged, isFieldConfirmed } from '../set-logger/drafts/draft-values'
import { readSetLoggerState } from '../set-logger/drafts/logger-state'
import { hasKeptEdit } from '../set-logger/editor/kept-edits'
import type { DayDrillGroup } from './day-types'

/** Sets on a deck that the lifter has been led to once. Whoever then ends the workout means to leave them. */
const pointedOutDraftIds = new Set<string>()

/** What was typed for the day's exercises and never saved. */
export function useUnsavedSets({
  currentDay,
  drillGroups,
}: {
  currentDay: Readonly<Ref<TrainingDay | null>>
  drillGroups: Readonly<Ref<readonly DayDrillGroup[]>>
}) {
  const catalog = useCatalogStore()
  const { prescriptionForDrill } = usePrescriptionPreviewStore()

  function unsavedDraftsOf(day: TrainingDay, drillId: number): SetLoggerDraft[] {
    const drill = catalog.getDrillById(drillId)
    if (!drill) return []
    const context = setLoggerContextForDrill(day, drill, prescriptionForDrill(drillId)?.prescription)
    const drafts = readSetLoggerState(setLoggerContextKey(context), { readOnly: true })?.drafts ?? []
    return drafts.filter((draft) => draftHasInput(draft) && !isDraftLogged(draft, day.exercises))
  }

  function hasUnsavedSets(day: TrainingDay, drillId: number): boolean {
    if (day.exercises.some((set) => set.drillId === drillId && hasKeptEdit(set))) return true
    return unsavedDraftsOf(day, drillId).some((draft) => draft.editorOnly || day.entryMode === 'historical')
  }

  /** The first exercise with something in its set editor. A live deck's open card is no such set. */
  function findUnsavedDrillId(): number | null {
    const day = currentDay.value
    const group = day && drillGroups.value.find(({ drillId }) => hasUnsavedSets(day, drillId))
    return group?.drillId ?? null
  }

  /** The first exercise whose deck holds repetitions, so a set that was done, but not logged. Gives each such set once. */
  function pointOutForgottenSet(): number | null {
    const day = currentDay.value
    if (!day) return null
    for (const { drillId } of drillGroups.value) {
      const forgotten = unsavedDraftsOf(day, drillId).find(
        (draft) => isFieldConfirmed(draft, 'repetitions') && !pointedOutDraftIds.has(draft.draftId),
      )
      if (!forgotten) continue
      pointedOutDraftIds.add(forgotten.draftId)
      return drillId
    }
    return null
  }

  return { findUnsavedDrillId, pointOutForgottenSet }
}
