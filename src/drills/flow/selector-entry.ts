import { isConditioningCategory } from '@/domain/catalog/drill-categories'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { programSteps } from '@/services/route-context/plan-wizard-steps'
import { drillFlowModeOfRoute, type TrainingRouteContext } from '@/services/route-context/training-route-context'
import { programWizardSelectorIntent } from '@/shell/navigation/program-selector-intent'
import { useTrainingLogStore } from '@/training-log/training-log-store'
import { trainsResting } from '../selector/lists/list-filter'
import { browseTabOf } from '../selector/lists/listed-drills'

/** Whether a workout, a program or a saved workout waits for what is chosen. */
function hasSelectionTarget({ dayId, programId, freeSession, templateEditor, programWizard }: TrainingRouteContext) {
  return Boolean(dayId || programId || freeSession || templateEditor || programWizard)
}

/** Similar exercises that are only being browsed. */
export function isBareVariantsPicker(context: TrainingRouteContext): boolean {
  return context.variantsPicker && !hasSelectionTarget(context)
}

/** The wizard's intent lives in memory; after a reload the route brings it back. */
export function openProgramSelectorIntentFromRoute(context: TrainingRouteContext): void {
  const wizard = useProgramWizardStore()
  const intent =
    context.programWizard && !wizard.selectorIntent && programWizardSelectorIntent(context, programSteps.workouts)
  if (!intent) return
  const { mode: _, sessionKey, drillId, ...details } = intent
  if (drillId === null) wizard.openSelectorForAdd(sessionKey, details)
  else wizard.openSelectorForReplace(sessionKey, drillId, details)
}

/** A restart of the app brings back a saved plan with unsaved changes, but not every other draft. */
export function isDraftGone({ routeName, programWizard, templateEditor }: TrainingRouteContext): boolean {
  if (drillFlowModeOfRoute(routeName) !== 'select') return false
  if (programWizard) return useProgramWizardStore().preview === null
  return templateEditor && useSessionTemplateEditorStore().activeDraftKey === null
}

/** Without archived exercises and those of the other tab, and with resting muscles hidden, no favorite may be left. */
function hasFavoriteToShow({ readinessExcludedMuscleGroupIds }: TrainingRouteContext): boolean {
  const catalog = useCatalogStore()
  const log = useTrainingLogStore()
  const { browseTab } = useDrillSelectorUiStore()
  return log.pinnedFavoriteDrillIds.some((id) => {
    const drill = catalog.getDrillById(id)
    if (log.isDrillHidden(id)) return false
    return !drill || (browseTabOf(drill) === browseTab && !trainsResting(drill, readinessExcludedMuscleGroupIds))
  })
}

/** A replacement is looked for among all drills, not just the favorites. */
function isReplacing({ templateEditor, contextDrillId, programWizardSelectorMode }: TrainingRouteContext): boolean {
  return (templateEditor && contextDrillId !== null) || programWizardSelectorMode === 'replace'
}

function startSelectorFresh(context: TrainingRouteContext): void {
  const selectorUi = useDrillSelectorUiStore()
  selectorUi.resetForSelectEntry()

  if (context.contextDrillId !== null) {
    const categoryId = useCatalogStore().getDrillById(context.contextDrillId)?.categoryId
    selectorUi.setBrowseTab(isConditioningCategory(categoryId) ? 'cardio' : 'strength')
  }

  const opensOnFavorites = hasSelectionTarget(context) && !isReplacing(context) && hasFavoriteToShow(context)
  selectorUi.setBrowseVisibilityMode(opensOnFavorites ? 'favorites' : 'grouped')
}

/**
 * An entry into the selector starts fresh, unless the screen before it asked to keep things as they were. From there the
 * lifter may have gone on to another workout instead.
 */
export function resetSelectorOnSelectEntry(context: TrainingRouteContext): void {
  if (drillFlowModeOfRoute(context.routeName) !== 'select') return
  const selectorUi = useDrillSelectorUiStore()
  const isKept = selectorUi.consumePreserveNextSelectEntry() && !selectorUi.wasOpenedForAnother(context)
  if (!isKept) startSelectorFresh(context)
  selectorUi.keepTicksFor(context)
}
