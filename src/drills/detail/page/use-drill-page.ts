/*
 * Joins the route, the catalogue, the training log and the primary action into the state and
 * commands of a drill's page. The drill id in the address is the source: it decides which drill is
 * sought, and title, header buttons and actions follow from that. A header or menu choice arrives
 * in runAction as an id and is carried out on the current drill, by saving, navigating, or setting
 * the ref that opens a dialog or sheet. The dialogs' answers come back through functions that
 * close the dialog before they act.
 */
import { computed, ref, watch } from 'vue'
import { useRoute } from 'vue-router'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { useDrillPrimaryAction } from '@/drills/flow/use-drill-primary-action'
import type { DrillActionMode } from '@/drills/variants/variant-list-types'
import { drillTitleParts } from '@/services/catalog/presentation/drill-title-parts'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { currentLocale, translate } from '@/services/i18n/translate'
import { useLanguageStore } from '@/services/language/language-store'
import { parseTrainingRouteContext } from '@/services/route-context/training-route-context'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { useTrainingNavigation } from '@/shell/navigation/use-training-navigation'
import { namedRoute } from '@/shell/routes/route-names'
import { useTrainingShell } from '@/shell/training-shell'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { buildDrillHeaderActions } from './drill-header-actions'
import { useCatalogDrill } from './use-catalog-drill'

/**
 * Takes the description first and returns the handler for a catch, so a failure ends in the
 * console and the promise still resolves.
 */
const logFailure = (what: string) => (error: unknown) => console.error(`[DrillLandingScreen] ${what}:`, error)

/** What a drill's page shows in its header, and everything that the lifter can do from it. */
export function useDrillPage() {
  const route = useRoute()
  const nav = useTrainingNavigation()
  const log = useTrainingLogStore()
  const languages = useLanguageStore()
  const selectorUi = useDrillSelectorUiStore()

  const context = computed(() => parseTrainingRouteContext(route))
  const drillId = computed(() => context.value.drillId)
  const { drill, isLoading } = useCatalogDrill(drillId)
  const primary = useDrillPrimaryAction({ route, drill, shell: useTrainingShell(), nav, t: translate })

  const isSavingFavorite = ref(false)
  // Keeps the drill's id and name as they were when the sheet was opened. With exclude true the
  // sheet is about stopping suggestions, with false about allowing them again.
  const suggestionSheet = ref<{ drillId: number; exerciseLabel: string; exclude: boolean } | null>(null)
  const openDialog = ref<'archive' | 'variants' | null>(null)

  // There is a title even while the drill is loading or when the catalogue lacks it: the fallback
  // names the id if the address has one.
  const titleParts = computed(() => {
    const id = drillId.value
    return drillTitleParts({
      drill: drill.value,
      drillLanguage: languages.drillLanguage,
      language: currentLocale.value,
      fallbackTitle: id ? translate('drill.unknownExerciseWithId', { id }) : translate('drill.unknownExercise'),
    })
  })

  // No buttons before the drill is known, and none for a visitor from the program wizard.
  const headerActions = computed(() => {
    if (!drill.value || context.value.programWizardOrigin) return []
    return buildDrillHeaderActions({
      isSystem: drill.value.system,
      isPinned: primary.isPinned.value,
      isSavingFavorite: isSavingFavorite.value,
      isExcluded: log.isDrillNeverSuggested(drill.value.id),
      isHidden: log.isDrillHidden(drill.value.id),
    })
  })

  /** A selector that led here comes next or after that, and shall still have the lifter's filters. Any other starts fresh. */
  function leave(navigate: () => Promise<unknown>) {
    // Marked before navigating, so that the selector finds the mark when it is entered.
    if (context.value.drillFlowInternal) selectorUi.markPreserveNextSelectEntry()
    void ignoringFailure(navigate())
  }

  // The keys are the ids given out by buildDrillHeaderActions.
  const actions: Readonly<Record<string, (drill: DrillRecord) => unknown>> = {
    async 'toggle-favorite'({ id }) {
      if (isSavingFavorite.value) return
      isSavingFavorite.value = true
      // The catch also makes sure that the next line is reached: after a rejected save the star
      // would otherwise stay disabled.
      await primary.toggleFavorite(id).catch(logFailure('Failed to update favorite'))
      isSavingFavorite.value = false
    },
    'edit-custom'({ id }) {
      leave(() => nav.pushRouteToEditDrill(route, id))
    },
    'never-suggest'({ id }) {
      const exerciseLabel = [titleParts.value.title, titleParts.value.subtitle].filter(Boolean).join(' · ')
      suggestionSheet.value = { drillId: id, exerciseLabel, exclude: !log.isDrillNeverSuggested(id) }
    },
    'toggle-hidden'({ id }) {
      // Showing a drill again takes effect at once, while hiding waits for the dialog, whose
      // answer comes in through archive.
      if (log.isDrillHidden(id)) log.setDrillHidden(id, false)
      else openDialog.value = 'archive'
    },
    'create-variant'({ id, groupId }) {
      // A variant needs a group to belong to, so nothing happens for a drill without one.
      if (groupId) leave(() => nav.pushRouteToNewDrill(route, { createGroupId: groupId, seedDrillId: id }))
    },
    'open-variants'({ id, groupId }) {
      // Without a group there are no variants to list, and similar exercises are opened instead.
      if (groupId) openDialog.value = 'variants'
      else leave(() => nav.openSimilarExercisesFromDrillInfo(route, id))
    },
  }

  // Closes first, so the dialog is gone even if the action fails or leads to another drill.
  const afterClosing = (action: (id: number) => unknown) => (id: number) => {
    openDialog.value = null
    action(id)
  }

  function goBack() {
    // The way back to the guide does not pass through leave, so it never marks the selector's
    // filters.
    if (!context.value.exerciseGuideReturn) return leave(() => nav.goBackToDrillSelect(route))
    void ignoringFailure(nav.goBackOneStep(namedRoute('training-exercise-guide', {}, { exerciseFinderReturn: '1' })))
  }

  // The page can move from one drill to another, as when a variant is opened, and a sheet left
  // open would still act on the earlier drill.
  watch(drillId, () => {
    suggestionSheet.value = null
  })

  return {
    drill,
    isLoading,
    titleParts,
    headerActions,
    suggestionSheet,
    openDialog,
    isFromGuide: computed(() => context.value.exerciseGuideReturn),
    actionMode: computed<DrillActionMode>(() => (primary.primaryAction.value === 'favorite' ? 'favorite' : 'select')),
    primaryLabel: primary.label,
    goBack,
    // Does nothing while there is no drill, or for an id without an action.
    runAction: (id: string) => drill.value && actions[id]?.(drill.value),
    runPrimaryAction: (id: number) => primary.execute(id).catch(logFailure('Primary drill action failed')),
    archive: afterClosing((id) => log.setDrillHidden(id, true)),
    openVariant: afterClosing((id) => ignoringFailure(nav.pushRouteToDrillInfo(id, route))),
    chooseVariant: afterClosing((id) => primary.execute(id).catch(logFailure('Variant selection failed'))),
    // Leaves the dialog open, unlike the two choices above.
    toggleVariantFavorite: (id: number) =>
      primary.toggleFavorite(id).catch(logFailure('Failed to update variant favorite')),
  }
}
