/*
 * Assembles the drill selector: context, browse state, pools, filters, lists and picks are created
 * in the order in which they need each other and returned as one object. Picking a drill and going
 * back both close the open group and the filter sheet, wait a tick, and only then call the host.
 * The single-pick guard is shared, as browse state and a change of path can cancel it and the
 * selection works through it.
 */
import { nextTick, watch } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { AvailableEquipment } from '@/domain/equipment/equipment-profile'
import { useAuthStore } from '@/services/auth/auth-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { useLanguageStore } from '@/services/language/language-store'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { useInjuriesStore } from '@/training-log/health/injuries-store'
import { injuryWarningLabel } from './lists/injury-labels'
import { useSelectorLists } from './lists/use-selector-lists'
import { useConfirmSelection } from './picks/use-confirm-selection'
import { useDrillSelection } from './picks/use-drill-selection'
import { useSelectionHome } from './picks/use-selection-home'
import { useSinglePickGuard } from './picks/use-single-pick-guard'
import { type BrowseState, useBrowseState } from './state/use-browse-state'
import { useDrillPools } from './state/use-drill-pools'
import { useFilterState } from './state/use-filter-state'
import { type SelectorContext, useSelectorContext } from './state/use-selector-context'
import { useSelectorHints } from './state/use-selector-hints'

export type DrillSelector = ReturnType<typeof useDrillSelector>

/**
 * What the surrounding page supplies. The day and the equipment come as functions, so that their
 * current values can be read later than setup.
 */
export interface DrillSelectorHost {
  dayId: () => string | null | undefined
  /** The equipment of the training location that is being edited, while one is. */
  editedEquipment: () => AvailableEquipment | null
  goBack: () => void
  selectDrill: (drillId: number) => void
  showDrillInfo: (drillId: number) => void
}

function useInjuryWarnings() {
  const auth = useAuthStore()
  const injuries = useInjuriesStore()
  const language = useLanguageStore()
  // Runs at once and again when the credential changes, so a later sign-in also loads the
  // injuries. A failed load is logged and goes no further.
  watch(
    () => auth.credential,
    (credential) => {
      if (credential)
        injuries.ensureLoaded().catch((error) => console.warn('[DrillSelector2] fetchInjuries failed', error))
    },
    { immediate: true },
  )
  // Injuries and language are read at each call, so a label worked out during rendering follows
  // later changes.
  return (...drills: DrillRecord[]) => injuryWarningLabel(drills, injuries.activeMuscleGroupIds, language.language)
}

/** The side trips from the selector. It is found as it was left. */
function useDetours(context: SelectorContext, browse: BrowseState) {
  const store = useDrillSelectorUiStore()
  const navigation = useTrainingNavigation()

  async function startCustomDrill() {
    if (context.route.programWizard) return
    // Set before the push, so that the mark is in place by the time the route changes.
    store.markPreserveNextSelectEntry()
    await ignoringFailure(navigation.pushRouteToNewDrill(context.pageRoute, { createBucket: browse.tab }))
  }

  async function openExerciseFinder() {
    store.markPreserveNextSelectEntry()
    await ignoringFailure(navigation.pushRouteToExerciseGuide({ openFinder: true }))
  }

  async function runAction(id: string) {
    if (id === 'exercise-guide') await openExerciseFinder()
    if (id === 'create-custom-drill') await startCustomDrill()
  }

  function clearGroupRestriction() {
    return ignoringFailure(navigation.replaceRouteToDrillSelect(context.pageRoute, { selectorGroupId: null }))
  }

  return { runAction, clearGroupRestriction }
}

/** Joins the selector's state, lists and picks for its components. */
export function useDrillSelector(host: DrillSelectorHost) {
  const context = useSelectorContext(host.dayId)
  // pick is a hoisted function, so it can be handed over before browse and filters exist. It reads
  // them when a drill is picked, which must not happen during this setup.
  const guard = useSinglePickGuard(pick)
  const browse = useBrowseState(context, guard.cancel)
  const selectedIds = useSelectionHome(context)
  const pools = useDrillPools(context, browse, selectedIds, host.editedEquipment)
  const filters = useFilterState(browse, pools)
  const lists = useSelectorLists(context, browse, pools, filters)
  const selection = useDrillSelection({ context, browse, lists, selectedIds, guard, pick })
  // The sync flush cancels during the path change itself; the default would wait for the next
  // flush and leave a moment in which a pending pick could still go through.
  watch(() => context.pageRoute.fullPath, guard.cancel, { flush: 'sync' })

  // A step back closes the top overlay instead of leaving, also when the app takes it. The guard keeps its pick.
  async function withdrawSheets() {
    browse.setOpenGroup(null)
    filters.setSheetOpen(false)
    // Gives watchers and the page time to react to the closed sheets before the caller moves on.
    await nextTick()
  }

  async function pick(drillId: number) {
    await withdrawSheets()
    host.selectDrill(drillId)
  }

  async function goBack() {
    await withdrawSheets()
    host.goBack()
  }

  return {
    context,
    browse,
    pools,
    filters,
    lists,
    selection,
    confirmation: useConfirmSelection({ context, selection, withdrawSheets, goBack }),
    hints: useSelectorHints(context, browse, pools),
    ...useDetours(context, browse),
    injuryWarningOf: useInjuryWarnings(),
    showDrillInfo: host.showDrillInfo,
    goBack,
  }
}
