import { type Ref, watch } from 'vue'
import type { ProgramSelectorIntent } from '@/planning/drafts/program-draft'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { firstDayId } from '@/services/day-ids'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import type { SelectorContext } from '../state/use-selector-context'
import type { DayDrills } from './use-day-drills'
import type { SelectedIds } from './use-selection-home'

// The selector mounts anew after each visit to a drill's page, so what has been seeded is remembered outside it.
const seededSessionByIntent = new WeakMap<ProgramSelectorIntent, string>()

function followProgramSession(context: SelectorContext, selectedIds: SelectedIds) {
  const wizard = useProgramWizardStore()
  watch(
    [() => (context.modes.programAdd ? wizard.selectorIntent : null), () => context.programSessionDrillIds.join()],
    ([intent, session]) => {
      if (!intent || seededSessionByIntent.get(intent) === session) return
      seededSessionByIntent.set(intent, session)
      selectedIds.value = intent.preserveExisting ? [] : context.programSessionDrillIds
    },
    { immediate: true },
  )
}

/** After a reload the route still says what the selector is for, but the editor has forgotten. */
function restoreTemplateIntent(context: SelectorContext) {
  const editor = useSessionTemplateEditorStore()
  watch(
    [() => context.route.templateEditor, () => context.route.contextDrillId],
    ([isInEditor, contextDrillId]) => {
      if (!isInEditor || editor.selectorIntent) return
      if (contextDrillId === null) {
        if (!context.route.templateReplace) editor.openSelectorForAdd()
        return
      }
      const position = editor.draftExercises.findIndex(({ drillId }) => drillId === contextDrillId)
      if (position >= 0) editor.openSelectorForReplace(position, context.contextDrillSlot(position))
    },
    { immediate: true },
  )
}

/** Keeps the ticks in step with the day or draft that they are for. Lists are watched as text: a new record is no change. */
export function useSelectionUpkeep(
  context: SelectorContext,
  day: DayDrills,
  lockedIds: Readonly<Ref<readonly number[]>>,
  selectedIds: SelectedIds,
): void {
  const log = useTrainingLogStore()
  const ticks = useDrillSelectorUiStore()

  function untick(ids: readonly number[]) {
    const kept = selectedIds.value.filter((id) => !ids.includes(id))
    if (kept.length < selectedIds.value.length) selectedIds.value = kept
  }

  watch(
    [
      () => context.modes.daySelection && !context.modes.freeSession,
      () => firstDayId(context.day?.dayId ?? null),
      () => day.pendingIds.join(),
    ],
    ([isForDay]) => {
      if (isForDay) ticks.followWorkout(day.pendingIds)
    },
    { immediate: true },
  )
  // Also at once: a drill's own page offers to choose it even when the workout has it already.
  watch(
    () => lockedIds.value.join(),
    () => untick(lockedIds.value.filter((id) => !day.pendingIds.includes(id))),
    { immediate: true },
  )
  // An archived drill is in no list, where its tick could be taken back. What the workout has already stays in it.
  watch(
    () => log.hiddenDrillIds.join(),
    () => {
      const inWorkout = [...day.pendingIds, ...context.programSessionDrillIds]
      untick(log.hiddenDrillIds.filter((id) => !inWorkout.includes(id)))
    },
    { immediate: true },
  )
  followProgramSession(context, selectedIds)
  restoreTemplateIntent(context)
}
