import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import { isPositiveSafeInteger } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { weightReps } from '@/domain/units/unit-ids'
import { drillIdsOfDay } from '@/planning/day-plans/day-drill-switch'
import type { ProgramSelectorIntent } from '@/planning/drafts/program-draft'
import { isProgramDrill } from '@/planning/drafts/program-draft-sessions'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { captureClientError } from '@/services/errors/capture-client-error'
import { programSteps, savedWorkoutSteps } from '@/services/route-context/plan-wizard-steps'
import type { TrainingRouteContext } from '@/services/route-context/training-route-context'
import { ignoringFailure } from '@/shell/navigation/ignoring-failure'
import { programWizardSelectorIntent } from '@/shell/navigation/program-selector-intent'
import type { ActionContext } from './action-context'
import { drillNameOf, switchDayDrill } from './choose-drill'
// At hand before anybody saves: fetched then, a failure would cost what was typed.
import '@/training-log/own-drills/create-drill'

const editedTemplatePrefix = 'edit:'

/** The selector was opened on its own: not for a day, a program or a saved workout. */
function isStandaloneDrillFlow(route: TrainingRouteContext): boolean {
  return !route.dayId && !route.programId && !route.templateEditor && !route.programWizard
}

function replacementSeedOf({ seedDrillId }: TrainingRouteContext): number | null {
  return isPositiveSafeInteger(seedDrillId) ? seedDrillId : null
}

function storePayloadOf(draft: CustomDrillDraft): CustomDrillDraft {
  const { desc, categoryId, calisthenics, machine, percentOwnWeight, groupTarget } = draft
  return {
    desc,
    categoryId,
    calisthenics,
    machine,
    percentOwnWeight,
    groupTarget,
    unitId: draft.unitId ?? weightReps,
    image: draft.image ?? null,
    defaultEquipmentCount: draft.defaultEquipmentCount ?? null,
    equipmentVisualKey: draft.equipmentVisualKey ?? null,
    customEquipment: draft.customEquipment ?? null,
    loadModifier: draft.loadModifier ?? null,
    movementPattern: draft.movementPattern ?? null,
    fulldesc: draft.fulldesc ?? null,
    groupedDisplayNameEn: draft.groupedDisplayNameEn ?? null,
    groupedDisplayNameNo: draft.groupedDisplayNameNo ?? null,
    baseLabelEn: draft.baseLabelEn ?? null,
    baseLabelNo: draft.baseLabelNo ?? null,
    equipmentDetails: draft.equipmentDetails ?? [],
    nameModifiers: draft.nameModifiers ?? [],
    titleBadges: draft.titleBadges ?? [],
    muscleGroups: (draft.muscleGroups ?? []).map(({ muscleGroupId, percentage, stimulusFactor }) => ({
      muscleGroupId,
      percentage,
      stimulusFactor,
    })),
  }
}

/** The selector opens on the new drill, ticked for the workout that it was made for. */
function showInSelector(drill: DrillRecord, route: TrainingRouteContext): void {
  const selectorUi = useDrillSelectorUiStore()
  const isMadeInGuide = isStandaloneDrillFlow(route) && route.exerciseGuideGroupId !== null
  // The guide may have been opened from a selector, which then waits. Otherwise nobody does.
  if (isMadeInGuide && !selectorUi.preserveNextSelectEntry) return
  if (!isMadeInGuide) selectorUi.keepTicksFor(route)
  selectorUi.showSelectedDrill(drill)
}

function finishNewDrillFlow({ navigation, currentRoute }: ActionContext): Promise<unknown> {
  useDrillSelectorUiStore().markPreserveNextSelectEntry()
  return navigation.finishNewDrillFlowToSelect(currentRoute(), { contextDrillIdOverride: null, variantsPicker: false })
}

/** The drill has its place, so the next search begins afresh. */
const endSelectorVisit = () => useDrillSelectorUiStore().clearTransientUi()

function handToTemplateEditor(context: ActionContext, drill: DrillRecord): Promise<unknown> {
  const { navigation } = context
  const editor = useSessionTemplateEditorStore()
  if (editor.selectorIntent?.mode === 'add') {
    editor.selectBatchDrillId(drill.id)
    return finishNewDrillFlow(context)
  }
  editor.applySelectedDrill(drill, drillNameOf(context, drill.id))
  endSelectorVisit()
  return editor.activeDraftKey?.startsWith(editedTemplatePrefix)
    ? navigation.goBackToTemplateEdit(editor.activeDraftKey.slice(editedTemplatePrefix.length))
    : navigation.goBackToTemplateCreateStep(context.log.routeContext.templateReturnStep ?? savedWorkoutSteps.exercises)
}

function handToProgramWizard(
  context: ActionContext,
  drill: DrillRecord,
  intent: ProgramSelectorIntent,
): Promise<unknown> {
  const { navigation } = context
  const wizard = useProgramWizardStore()
  const { programId, programWizardOrigin } = context.log.routeContext
  wizard.restoreSelectorIntent(intent)
  if (intent.mode === 'add') {
    if (isProgramDrill(drill)) wizard.selectBatchDrillId(drill.id)
    return finishNewDrillFlow(context)
  }
  wizard.applySelectedDrill(drill)
  endSelectorVisit()
  return programId
    ? navigation.goBackToProgramEdit(programId)
    : navigation.finishProgramEditorSelection(intent.returnStep ?? programSteps.exercises, programWizardOrigin)
}

/** The drill takes its seed's place or carries on from it. Where it can't, it waits in the selector, ticked. */
async function handToDay(context: ActionContext, drill: DrillRecord, dayId: string): Promise<void> {
  const seedDrillId = replacementSeedOf(context.log.routeContext)
  if (seedDrillId === drill.id) return context.finishDrillChange(dayId, drill.id)
  const isSeedInDay = seedDrillId !== null && drillIdsOfDay(context.log.getDayById(dayId)).includes(seedDrillId)
  const isInDay =
    isSeedInDay && (await switchDayDrill(context, { dayId, oldDrillId: seedDrillId, newDrillId: drill.id }))
  if (!isInDay) await finishNewDrillFlow(context)
}

/** Takes the new drill to whoever asked for one. Gives the move back there. */
function handOver(
  context: ActionContext,
  drill: DrillRecord,
  wizardIntent: ProgramSelectorIntent | null,
): Promise<unknown> {
  const { navigation } = context
  const route = context.log.routeContext
  if (route.templateEditor && useSessionTemplateEditorStore().selectorIntent)
    return handToTemplateEditor(context, drill)
  if (wizardIntent) return handToProgramWizard(context, drill, wizardIntent)
  if (route.dayId) return handToDay(context, drill, route.dayId)
  if (route.exerciseGuideGroupId)
    return navigation.finishDrillCreationInGuide(route.createGroupId ?? route.exerciseGuideGroupId)
  if (isStandaloneDrillFlow(route)) return finishNewDrillFlow(context)
  // The catalogue had such a variant already, which nobody can edit.
  return drill.system
    ? navigation.finishDrillCreationAtInfo(drill.id, context.currentRoute())
    : navigation.replaceRouteToEditDrill(context.currentRoute(), drill.id)
}

/** The drill itself is stored. Called a failure, it would be made twice. */
const reportUnstoredFavorite = (error: unknown) =>
  captureClientError(error, { source: 'new-drill.favorite', notifyUser: true })

async function createAndHandOver(
  context: ActionContext,
  draft: CustomDrillDraft,
  wizardIntent: ProgramSelectorIntent | null,
): Promise<boolean> {
  const { log } = context
  const route = log.routeContext
  const isCurrent = context.replica.captureAccount()
  const drill = await log.addNewDrill(storePayloadOf(draft))
  if (!drill || !isCurrent()) return false
  if (isStandaloneDrillFlow(route) && !route.freeSession && draft.groupTarget?.kind === 'new_group') {
    await log.ensurePinnedFavorite(drill.id).catch(reportUnstoredFavorite)
  }
  showInSelector(drill, route)
  await ignoringFailure(handOver(context, drill, wizardIntent))
  return true
}

/** Makes an own drill and returns with it to where it was wanted. False when that did not succeed. */
export async function addNewDrill(context: ActionContext, draft: CustomDrillDraft): Promise<boolean> {
  if (!draft.desc.trim()) return false
  if (!Number.isFinite(draft.categoryId)) throw new Error('Missing category for new exercise.')
  const wizard = useProgramWizardStore()
  const route = context.log.routeContext
  const intent = route.programWizard ? (wizard.selectorIntent ?? programWizardSelectorIntent(route)) : null
  if (intent && !wizard.selectorIntent) wizard.restoreSelectorIntent(intent)
  return (await context.api.runApi('addNewDrill', () => createAndHandOver(context, draft, intent))) === true
}
