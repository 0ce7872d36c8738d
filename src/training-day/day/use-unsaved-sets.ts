import type { Ref } from 'vue'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { usePrescriptionPreviewStore } from '../prescription/input/prescription-preview-store'
import { setLoggerContextForDrill, setLoggerContextKey } from '../prescription/logger-context'
import { draftHasInput, isDraftLogged } from '../set-logger/drafts/draft-values'
import { readSetLoggerState } from '../set-logger/drafts/logger-state'
import { hasKeptEdit } from '../set-logger/editor/kept-edits'
import type { DayDrillGroup } from './day-types'

/** What stands in the set editors of the day's exercises and was never saved. A live deck's open card is no such set. */
export function useUnsavedSets({
  currentDay,
  drillGroups,
}: {
  currentDay: Readonly<Ref<TrainingDay | null>>
  drillGroups: Readonly<Ref<readonly DayDrillGroup[]>>
}) {
  const catalog = useCatalogStore()
  const { prescriptionForDrill } = usePrescriptionPreviewStore()

  function hasUnsavedSets(day: TrainingDay, drillId: number): boolean {
    if (day.exercises.some((set) => set.drillId === drillId && hasKeptEdit(set))) return true
    const drill = catalog.getDrillById(drillId)
    if (!drill) return false
    const context = setLoggerContextForDrill(day, drill, prescriptionForDrill(drillId)?.prescription)
    const drafts = readSetLoggerState(setLoggerContextKey(context), { readOnly: true })?.drafts ?? []
    return drafts.some(
      (draft) =>
        (draft.editorOnly || day.entryMode === 'historical') &&
        draftHasInput(draft) &&
        !isDraftLogged(draft, day.exercises),
    )
  }

  /** The first exercise with such a set. */
  function findUnsavedDrillId(): number | null {
    const day = currentDay.value
    const group = day && drillGroups.value.find(({ drillId }) => hasUnsavedSets(day, drillId))
    return group?.drillId ?? null
  }

  return { findUnsavedDrillId }
}
