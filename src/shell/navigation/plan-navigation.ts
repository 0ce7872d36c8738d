import type { Router } from 'vue-router'
import { savedWorkoutSteps } from '@/services/route-context/plan-wizard-steps'
import { parseTrainingRouteContext, type TrainingRouteContext } from '@/services/route-context/training-route-context'
import { writeQuery } from '@/services/route-context/training-route-query'
import { namedRoute, type RouteTarget } from '../routes/route-names'
import { finishFlow, finishFlowAt } from './finish-flow'
import { previousEntryPath } from './history-entry'
import { type PrimaryTabNavigation, primaryTabOfRoute } from './primary-tabs'
import { readHistoryOrigin, templateEditorOriginNow, wizardKind } from './return-origins'
import { createRouteMakers, replaceRoute } from './route-moves'

type Step = string | number
type WizardOrigin = TrainingRouteContext['programWizardOrigin']

const programList = () => namedRoute('training-program-list')
const programEdit = (programId: string, origin?: WizardOrigin) =>
  namedRoute('training-program-edit', { programId }, writeQuery({ origin }))
const programStep = (step: Step, origin?: WizardOrigin) =>
  namedRoute('training-program-new-step', { step }, writeQuery({ origin }))
const templateList = () => namedRoute('training-templates')
const templateStep = (step: Step, sourceDayId?: string | null) =>
  namedRoute('training-template-create', { step }, writeQuery({ sourceDayId }))
const firstTemplateStep = () => templateStep(savedWorkoutSteps.kind)
const templateStepFromDay = (sourceDayId: string, step: Step = savedWorkoutSteps.exercises) =>
  templateStep(step, sourceDayId)
const templateEdit = (templateId: string) => namedRoute('training-template-edit', { templateId })

/** The ways through the wizards and editors of programs and saved workouts. */
export function createPlanNavigation(router: Router, tabs: PrimaryTabNavigation | null) {
  const { push, replace } = createRouteMakers(router)
  const currentContext = () => parseTrainingRouteContext(router.currentRoute.value)
  const isSamePage = (path: string, target: RouteTarget) => router.resolve(path).path === router.resolve(target).path

  /**
   * Back to the page that opened the wizard when that is the target. Home takes the place of the tab below, lest a step back
   * from it leads to the finished workout that was saved; any other target takes the wizard's.
   */
  function finishWizard(target: RouteTarget) {
    const origin = readHistoryOrigin(router, 'wizardOrigin')
    const kind = wizardKind(router.currentRoute.value)
    if (!origin || !kind || wizardKind(router.resolve(origin.path)) !== kind) return replaceRoute(router, target)
    const opener = readHistoryOrigin(router, 'wizardReturnOrigin')
    const returnsToOpener = opener && opener.position < origin.position && isSamePage(opener.path, target)
    if (returnsToOpener) return finishFlowAt(router, opener)
    const tab = primaryTabOfRoute(router.resolve(target)) && readHistoryOrigin(router, 'tabOrigin')
    return finishFlowAt(router, tab || origin, target)
  }

  /** Home from its top, where the new plan waits to be started. */
  function finishWizardWithNewPlan() {
    tabs?.startAtTop('start')
    return finishWizard(namedRoute('training-home'))
  }

  /** One step back where that leads to the target; after a reload or a guard's redirection it need not. */
  function returnToPage(target: RouteTarget) {
    const previous = previousEntryPath(router)
    return previous && isSamePage(previous, target) ? finishFlow(router, previous, 1) : replaceRoute(router, target)
  }

  function returnToProgramEditor(target: RouteTarget) {
    const origin = readHistoryOrigin(router, 'programEditorOrigin')
    const cameFromEditor = origin && currentContext().programWizard && isSamePage(origin.path, target)
    return cameFromEditor ? finishFlowAt(router, origin) : replaceRoute(router, target)
  }

  function returnToTemplateEditor(target: RouteTarget) {
    const origin = templateEditorOriginNow(router)
    if (origin && currentContext().templateEditor && isSamePage(origin.path, target))
      return finishFlowAt(router, origin)
    return returnToPage(target)
  }

  return {
    finishWizard,
    finishWizardWithNewPlan,

    pushRouteToProgramList: push(programList),
    goBackToProgramList: () => returnToPage(programList()),
    pushRouteToProgramEdit: push(programEdit),
    goBackToProgramEdit: (programId: string) => returnToProgramEditor(programEdit(programId)),
    pushRouteToProgramWizardStep: push(programStep),
    replaceRouteToProgramWizardStep: replace(programStep),
    goBackToProgramWizardStep: (step: Step, origin?: WizardOrigin) => returnToPage(programStep(step, origin)),
    finishProgramEditorSelection: (step: Step, origin?: WizardOrigin) =>
      returnToProgramEditor(programStep(step, origin)),

    pushRouteToTemplateList: push(templateList),
    pushRouteToTemplateCreate: push(firstTemplateStep),
    pushRouteToTemplateCreateStep: push(templateStep),
    replaceRouteToTemplateCreateStep: replace(templateStep),
    goBackToTemplateCreateStep: (step: Step) =>
      returnToTemplateEditor(templateStep(step, currentContext().templateSourceDayId)),
    pushRouteToTemplateCreateFromDayStep: push(templateStepFromDay),
    pushRouteToTemplateEdit: push(templateEdit),
    goBackToTemplateEdit: (templateId: string) => returnToTemplateEditor(templateEdit(templateId)),
  }
}
