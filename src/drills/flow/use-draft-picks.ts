import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { TemplateSelectorIntent } from '@/domain/plans/template-draft-types'
import type { Translate } from '@/locales/message-types'
import type { ProgramSelectorIntent } from '@/planning/drafts/program-draft'
import { isProgramDrill } from '@/planning/drafts/program-draft-sessions'
import { useProgramWizardStore } from '@/planning/stores/program-wizard-store'
import { useSessionTemplateEditorStore } from '@/planning/stores/session-template-editor-store'
import { drillDisplayName } from '@/services/catalog/presentation/catalog-labels'
import { useDrillSelectorUiStore } from '@/services/drill-selector/drill-selector-ui-store'
import { useLanguageStore } from '@/services/language/language-store'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { programSteps, savedWorkoutSteps } from '@/services/route-context/plan-wizard-steps'
import type { TrainingRouteContext } from '@/services/route-context/training-route-context'
import type { TrainingNavigation } from '@/shell/navigation/use-training-navigation'

const editDraftPrefix = 'edit:'
const refusalMs = 4000

/** Hands one drill to the draft of a program or a saved workout. */
export function useDraftPicks(
  nav: TrainingNavigation,
  t: Translate,
  returnToSelector: (chosen: DrillRecord) => Promise<unknown>,
) {
  const wizard = useProgramWizardStore()
  const editor = useSessionTemplateEditorStore()
  const selectorUi = useDrillSelectorUiStore()
  const languages = useLanguageStore()
  const notifications = useNotificationStore()

  const nameOf = (drill: DrillRecord) => drillDisplayName(drill, languages.drillLanguage)

  /** A draft may refuse the drill, so the switch is announced only when the slot shows it. */
  function replaceInSlot(drill: DrillRecord, drillIdInSlot: () => number | undefined, apply: () => void) {
    const formerId = drillIdInSlot()
    apply()
    if (formerId !== undefined && formerId !== drill.id && drillIdInSlot() === drill.id)
      notifications.showConfirmation(t('drill.exerciseChangedFeedback', { exercise: nameOf(drill) }))
    selectorUi.clearTransientUi()
  }

  /** A refused drill leaves the lifter where they are, to pick another. */
  function refuseRepeatedDrill() {
    notifications.show(t('drill.exerciseAlreadyAddedAction'), 'warning', refusalMs)
  }

  async function pickForProgram(drill: DrillRecord, intent: ProgramSelectorIntent, context: TrainingRouteContext) {
    if (!isProgramDrill(drill)) return
    if (wizard.wouldRepeatDrill(drill.id)) return refuseRepeatedDrill()
    if (intent.mode === 'add') {
      wizard.selectBatchDrillId(drill.id)
      return returnToSelector(drill)
    }
    const exercises = () =>
      wizard.preview?.sessions.find(({ sessionKey }) => sessionKey === intent.sessionKey)?.exercises ?? []
    const index = exercises().findIndex(({ drillId }) => drillId === intent.drillId)
    replaceInSlot(
      drill,
      () => exercises()[index]?.drillId,
      () => wizard.applySelectedDrill(drill),
    )
    if (context.programId) return nav.goBackToProgramEdit(context.programId)
    return nav.finishProgramEditorSelection(intent.returnStep ?? programSteps.exercises, context.programWizardOrigin)
  }

  /** The editor's intent; after a reload only the route still knows which exercise is being replaced. */
  function ensureTemplateIntent({ templateReplace, contextDrillId }: TrainingRouteContext) {
    if (!editor.selectorIntent && templateReplace) {
      const index = editor.draftExercises.findIndex(({ drillId }) => drillId === contextDrillId)
      if (index >= 0) editor.openSelectorForReplace(index)
    }
    return editor.selectorIntent
  }

  async function pickForTemplate(drill: DrillRecord, intent: TemplateSelectorIntent, context: TrainingRouteContext) {
    if (editor.wouldRepeatDrill(drill.id)) return refuseRepeatedDrill()
    if (intent.mode === 'add') {
      editor.selectBatchDrillId(drill.id)
      return returnToSelector(drill)
    }
    replaceInSlot(
      drill,
      () => editor.draftExercises[intent.index ?? -1]?.drillId,
      () => editor.applySelectedDrill(drill, nameOf(drill)),
    )
    const draftKey = editor.activeDraftKey
    if (draftKey?.startsWith(editDraftPrefix)) return nav.goBackToTemplateEdit(draftKey.slice(editDraftPrefix.length))
    return nav.goBackToTemplateCreateStep(context.templateReturnStep ?? savedWorkoutSteps.exercises)
  }

  /** Null when no draft waits for a drill; else the move that follows the pick. */
  return function pickForDraft(drill: DrillRecord, context: TrainingRouteContext): Promise<unknown> | null {
    if (context.programWizard && wizard.selectorIntent) return pickForProgram(drill, wizard.selectorIntent, context)
    const templateIntent = context.templateEditor && ensureTemplateIntent(context)
    return templateIntent ? pickForTemplate(drill, templateIntent, context) : null
  }
}
