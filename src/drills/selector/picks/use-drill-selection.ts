import { computed, proxyRefs } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { DrillSelectionState } from '@/drills/variants/variant-list-types'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import type { SelectorLists } from '../lists/use-selector-lists'
import type { GroupEntry } from '../selector-types'
import type { BrowseState } from '../state/use-browse-state'
import type { SelectorContext } from '../state/use-selector-context'
import { useDayDrills } from './use-day-drills'
import type { SelectedIds } from './use-selection-home'
import { useSelectionUpkeep } from './use-selection-upkeep'
import type { SinglePickGuard } from './use-single-pick-guard'

export type DrillSelection = ReturnType<typeof useDrillSelection>

interface SelectionSetting {
  context: SelectorContext
  browse: BrowseState
  lists: SelectorLists
  selectedIds: SelectedIds
  guard: SinglePickGuard
  /** Hands a single pick to the host. */
  pick: (drillId: number) => unknown
}

const stateWhen = (isSelected: boolean): DrillSelectionState => (isSelected ? 'selected' : 'unselected')

/** Which drills are ticked or locked, and what a tap on a row's selection button does. */
export function useDrillSelection({ context, browse, lists, selectedIds, guard, pick }: SelectionSetting) {
  const wizard = useProgramWizardStore()
  const day = useDayDrills(context)

  const lockedIds = computed(() => {
    const { freeSession, daySelection, templateAdd, programAdd } = context.modes
    if (freeSession) return []
    if (daySelection) return day.lockedIds
    if (templateAdd) return context.draftedDrillIds
    return programAdd && wizard.selectorIntent?.preserveExisting ? context.programSessionDrillIds : []
  })
  useSelectionUpkeep(context, day, lockedIds, selectedIds)

  function stateOf(drillId: number): DrillSelectionState | null {
    const { modes, route } = context
    if (guard.pickedId.value !== null) return stateWhen(drillId === guard.pickedId.value)
    if (modes.variantSwap) return stateWhen(drillId === route.contextDrillId)
    if (modes.programReplace || modes.templateReplace) return 'unselected'
    if (!modes.multiSelect) return null
    return lockedIds.value.includes(drillId) ? 'locked' : stateWhen(selectedIds.value.includes(drillId))
  }

  function isTaken({ id }: { id: number }): boolean {
    const state = stateOf(id)
    return state === 'selected' || state === 'locked'
  }

  function labelOf(drillId: number): string | null {
    return context.modes.daySelection && !context.modes.variantSwap ? day.labelOf(drillId) : null
  }

  function toggle(drillId: number) {
    if (!context.modes.multiSelect || lockedIds.value.includes(drillId)) return
    const ids = selectedIds.value
    selectedIds.value = ids.includes(drillId) ? ids.filter((id) => id !== drillId) : [...ids, drillId]
  }

  function tap(drillId: number) {
    const { templateReplace, variantSwap, programReplace } = context.modes
    if (templateReplace) guard.pick(drillId)
    else if (variantSwap || programReplace) pick(drillId)
    else toggle(drillId)
  }

  function adoptVariant(drill: DrillRecord) {
    browse.showAllVariants()
    if (!isTaken(drill)) tap(drill.id)
  }

  function countInGroup({ groupId, drills }: GroupEntry): number {
    const members: readonly { id: number }[] = lists.variantsByGroup.get(groupId) ?? drills
    return members.filter(isTaken).length
  }

  const differsFromDay = computed(
    () =>
      selectedIds.value.length !== day.pendingIds.length ||
      day.pendingIds.some((id) => !selectedIds.value.includes(id)),
  )
  return proxyRefs({ selectedIds, differsFromDay, stateOf, labelOf, tap, adoptVariant, countInGroup })
}
