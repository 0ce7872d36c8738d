import { computed, type MaybeRefOrGetter, toValue } from 'vue'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { Translate } from '@/locales/message-types'
import { isProgramDrill } from '@/planning/drafts/program-draft-sessions'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useAuthStore } from '@/services/auth/auth-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { useModeStore } from '@/services/mode/mode-store'
import { parseTrainingRouteContext, type RouteSnapshot } from '@/services/route-context/training-route-context'
import type { TrainingNavigation } from '@/shell/navigation/use-training-navigation'
import type { TrainingShellContext } from '@/shell/training-shell'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { primaryActionKindOf } from './primary-action-kind'
import { useDraftPicks } from './use-draft-picks'

export interface DrillFlowServices {
  /** Reactive. */
  route: RouteSnapshot
  shell: TrainingShellContext
  nav: TrainingNavigation
  t: Translate
}

/** The one main command for a drill that the lifter is looking at; who opened the flow decides what it does. */
export function useDrillPrimaryAction({
  route,
  drill,
  shell,
  nav,
  t,
}: DrillFlowServices & { drill: MaybeRefOrGetter<DrillRecord | null> }) {
  const auth = useAuthStore()
  const catalog = useCatalogStore()
  const log = useTrainingLogStore()
  const mode = useModeStore()
  const selectorUi = useDrillSelectorUiStore()
  const wizard = useProgramWizardStore()
  const editor = useSessionTemplateEditorStore()
  const pickForDraft = useDraftPicks(nav, t, returnToSelector)
  let isRunning = false

  const context = computed(() => parseTrainingRouteContext(route))
  const primaryAction = computed(() => {
    const shown = toValue(drill)
    return primaryActionKindOf(context.value, {
      // A program that could not take the shown drill isn't waiting for it.
      programIntent: !shown || isProgramDrill(shown) ? wizard.selectorIntent : null,
      templateIntent: editor.selectorIntent,
      isSwitchingDayDrill: mode.drillSelectReplaceDrillId !== null,
    })
  })
  const isPinned = computed(() => {
    const shown = toValue(drill)
    return shown !== null && log.pinnedFavoriteDrillIds.includes(shown.id)
  })
  const label = computed(() => {
    if (primaryAction.value === 'replace') return t('drill.changeExercise')
    if (primaryAction.value === 'select') return t('drill.selectExerciseAction')
    return t(isPinned.value ? 'drill.removeFavoriteAction' : 'drill.addFavoriteAction')
  })

  function returnToSelector(chosen: DrillRecord) {
    // What was searched for in vain before the finder would hide it.
    if (context.value.exerciseGuideReturn) selectorUi.showSelectedDrill(chosen)
    else if (selectorUi.openGroupId !== null) {
      // A similar exercise can be of another group than the one that was left open, and no favourite.
      selectorUi.setOpenGroup(chosen.groupId)
      selectorUi.showAllVariants()
    }
    selectorUi.markPreserveNextSelectEntry()
    return nav.finishDrillInfoSelection(route, { contextDrillIdOverride: null, variantsPicker: false })
  }

  async function toggleFavorite(drillId: number): Promise<void> {
    if (catalog.getDrillById(drillId) && auth.credential) await log.togglePinnedFavorite(drillId)
  }

  function carryOut(chosen: DrillRecord): Promise<unknown> {
    const kind = primaryAction.value
    if (kind === 'favorite') return toggleFavorite(chosen.id)
    const draftMove = pickForDraft(chosen, context.value)
    if (draftMove !== null) return draftMove
    if (kind === 'replace') {
      // After a restart of the app the saved workout must be read anew, and the selector leads back to where it is.
      return context.value.templateEditor
        ? returnToSelector(chosen)
        : shell.setDrillId(chosen.id, { replaceHistory: true })
    }
    selectorUi.keepTicksFor(context.value)
    selectorUi.selectPendingDrillId(chosen.id)
    return returnToSelector(chosen)
  }

  /** The drill need not be the shown one. A call while another runs is ignored, so a double tap acts once. */
  async function execute(drillId: number): Promise<void> {
    const chosen = catalog.getDrillById(drillId)
    if (isRunning || !chosen) return
    isRunning = true
    try {
      await carryOut(chosen)
    } finally {
      isRunning = false
    }
  }

  return { primaryAction, label, isPinned, execute, toggleFavorite }
}
