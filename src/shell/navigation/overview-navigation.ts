import type { Router } from 'vue-router'
import { exerciseGuideQuery, writeQuery } from '@/services/route-context/training-route-query'
import { type AppRouteName, namedRoute } from '../routes/route-names'
import { finishFlowOver } from './finish-flow'
import { type PrimaryTab, type PrimaryTabNavigation, primaryTabRoute } from './primary-tabs'
import { createRouteMakers, returnToPreviousOrReplace } from './route-moves'

const to = (name: AppRouteName) => () => namedRoute(name)
const home = to('training-home')
const summary = (dayId: string) => namedRoute('training-summary', { dayId })
const onboardingStep = (step: string | number) => namedRoute('training-onboarding', { step })

/** The ways to the tabs, the statistics, the account and the help pages. */
export function createOverviewNavigation(router: Router, tabs: PrimaryTabNavigation | null) {
  const { push, replace, replaceCancelling, goBack } = createRouteMakers(router)
  return {
    replaceRouteToTrainingHome: replaceCancelling(home),
    goBackToTrainingHome: goBack(home),
    returnToTrainingHome: () => finishFlowOver(router, 'tabOrigin', home()),
    replaceRouteToPrimaryTab: replaceCancelling((tab: PrimaryTab) => tabs?.target(tab) ?? primaryTabRoute(tab)),

    pushRouteToTrainingSummary: push(summary),

    pushRouteToTrainingGraph: push(to('training-graph')),
    pushRouteToTrainingRecords: push(to('training-records')),
    pushRouteToMuscleLoad: push(to('training-muscle-load')),
    replaceRouteToMuscleLoad: replace(to('training-muscle-load')),
    pushRouteToActivityStatus: push((category: string) => namedRoute('training-activity-status', { category })),
    pushRouteToLiftedVolume: push(to('training-lifted-volume')),
    pushRouteToExerciseProgress: push((period?: { startDate: string; endDate: string } | null) =>
      namedRoute('training-exercise-progress', {}, writeQuery({ from: period?.startDate, to: period?.endDate })),
    ),
    pushRouteToMostTrained: push(to('training-most-trained')),
    pushRouteToMuscleScoreEightWeeks: push(to('training-muscle-score-8w')),
    pushRouteToRecovery: push(to('training-recovery')),
    replaceRouteToRecovery: replace(to('training-recovery')),
    pushRouteToTrainingBody: push(to('training-body')),
    pushRouteToBodyweightGraph: push(to('training-body-weight-graph')),
    // Injuries have no pages yet; the route table leads this path home.
    pushRouteToInjuries: push(() => '/training/injuries'),

    pushRouteToTrainingProfile: push(to('training-profile')),
    pushRouteToProfileCompleteness: push(to('training-profile-completeness')),
    pushRouteToOnboardingStep: push(onboardingStep),
    replaceRouteToOnboardingStep: replace(onboardingStep),
    // After a reload the entries behind the first question are those of later ones, which would only lead back to it.
    goBackToOnboardingStep: (step: string) => returnToPreviousOrReplace(router, onboardingStep(step)),
    leaveOnboarding: () => finishFlowOver(router, 'onboardingOrigin', home()),
    pushRouteToDeleteAccount: push(to('delete-account')),
    pushRouteToPrivacy: push(to('privacy')),
    pushRouteToMuscleMapLab: push(to('muscle-map-lab')),
    pushRouteToMuscleMaskEditor: push(to('muscle-mask-editor')),

    pushRouteToTrainingExplanations: push(({ section }: { section?: string | null } = {}) =>
      namedRoute('training-explanations', {}, writeQuery({ section })),
    ),
    pushRouteToTrainingExplanationDetail: push((explanationId: string, section?: string) =>
      namedRoute('training-explanation-detail', { explanationId }, writeQuery({ section })),
    ),
    pushRouteToExerciseGuide: push((options?: { openFinder?: boolean }) =>
      namedRoute('training-exercise-guide', {}, exerciseGuideQuery(router.currentRoute.value.fullPath, options)),
    ),
    leaveExerciseGuide: (openerPath: string) => finishFlowOver(router, 'guideOrigin', openerPath),
  }
}
