import type { RouteRecordRaw } from 'vue-router'
import { appLocales } from '@/locales/manifest'
import type { AppRouteName } from '@/shell/routes/route-names'
import { wrapTrainingRoutes } from '@/shell/routes/training-routes'
import { awaitHomeScreen, HomeScreen } from './home-screen'
import { redirectCompletedOnboarding, requireActivityCategory, requireOwnerAccount } from './route-guards'
import { screens } from './screens'

type AppRoute = RouteRecordRaw & { name?: AppRouteName }

const primary = { primary: true }
const wide = { wide: true }

/** A redirect keeps the query and the hash of the address that led to it. */
const home = { name: 'training-home' } as const
const firstStepOf = (name: AppRouteName) => ({ name, params: { step: '1' } })

const outerRoutes: AppRoute[] = [
  { path: '/', redirect: home },
  // The start has read the language by then.
  { path: `/:locale(${appLocales.join('|')})`, redirect: { ...home, params: {} } },
  {
    path: '/privacy',
    alias: '/privacy-policy',
    name: 'privacy',
    component: screens.LegalDocumentView,
    props: { kind: 'privacy' },
  },
  {
    path: '/account-deletion',
    alias: '/delete-account-help',
    name: 'account-deletion-help',
    component: screens.LegalDocumentView,
    props: { kind: 'account-deletion' },
  },
  { path: '/clear', name: 'clear', component: screens.AuthActionView, props: { action: 'clear' } },
  {
    path: '/delete-account',
    name: 'delete-account',
    component: screens.AuthActionView,
    props: { action: 'delete-account' },
  },
  {
    path: '/muscle-map-lab',
    name: 'muscle-map-lab',
    component: screens.MuscleMapLabView,
    meta: wide,
    beforeEnter: requireOwnerAccount,
  },
  { path: '/muscle-map-editor', redirect: { name: 'muscle-mask-editor' } },
  {
    path: '/muscle-mask-editor',
    name: 'muscle-mask-editor',
    component: screens.MuscleMaskEditorView,
    meta: wide,
    beforeEnter: requireOwnerAccount,
  },
  { path: '/training/injuries', redirect: home },
  { path: '/training/injuries/info', redirect: home },
]

const tabRoutes: AppRoute[] = [
  { path: '', name: 'training-home', component: HomeScreen, meta: primary, beforeEnter: awaitHomeScreen },
  { path: 'all', name: 'training-all', component: screens.SessionList, meta: primary },
  { path: 'stats', name: 'training-stats', component: screens.StatsOverviewScreen, meta: primary },
]

const workoutRoutes: AppRoute[] = [
  { path: 'new', name: 'training-new', component: screens.NewSessionView },
  {
    path: 'day/new',
    name: 'training-historical-session-new',
    component: screens.NewSessionView,
    props: { historicalEntry: true },
  },
  { path: 'day/:dayId', name: 'training-day', component: screens.TrainingDayView, meta: wide, props: true },
  {
    path: 'day/:dayId/drill/:drillId/log',
    name: 'training-day-drill',
    component: screens.TrainingDayView,
    props: true,
  },
  {
    path: 'day/:dayId/drill/:drillId/progress',
    name: 'training-day-drill-progress',
    component: screens.TrainingDayView,
    props: true,
  },
  {
    path: 'summary/:dayId',
    name: 'training-summary',
    component: screens.HomeWorkoutSummaryScreen,
    meta: wide,
    props: true,
  },
]

const drillRoutes: AppRoute[] = [
  { path: 'drill/select', name: 'training-drill-select', component: screens.TrainingDrillView, meta: wide },
  { path: 'drill/search', name: 'training-drill-search', component: screens.TrainingDrillView, meta: wide },
  { path: 'drill/hidden', name: 'training-drill-hidden', component: screens.HiddenDrillsScreen },
  { path: 'drill/:drillId/info', name: 'training-drill-info', component: screens.DrillLandingScreen },
  { path: 'drill/:drillId/preferences', name: 'training-drill-preferences', component: screens.DrillPreferencesScreen },
  {
    path: 'drill/new/:step(details|[1-7])?',
    name: 'training-drill-new',
    component: screens.TrainingDrillView,
    props: true,
  },
  { path: 'drill/:drillId/edit', name: 'training-drill-edit', component: screens.TrainingDrillView, props: true },
  { path: 'equipment', name: 'training-equipment', component: screens.TrainingDrillView },
  {
    path: 'equipment/:equipmentProfileId',
    name: 'training-equipment-detail',
    component: screens.TrainingDrillView,
    meta: wide,
  },
  { path: 'exercise-guide', name: 'training-exercise-guide', component: screens.ExerciseGuideScreen },
]

const statisticsRoutes: AppRoute[] = [
  {
    path: 'graph',
    name: 'training-graph',
    component: screens.TrainingGraphScreen,
    meta: wide,
    props: { initialMetric: 'muscle-score' },
  },
  {
    path: 'lifted-volume',
    name: 'training-lifted-volume',
    component: screens.TrainingGraphScreen,
    meta: wide,
    props: { initialMetric: 'volume' },
  },
  {
    path: 'muscle-load',
    name: 'training-muscle-load',
    component: screens.MuscleStatusScreen,
    meta: wide,
    props: { view: 'load' },
  },
  {
    path: 'activity-status/:category',
    name: 'training-activity-status',
    component: screens.ActivityStatusLandingScreen,
    props: true,
    beforeEnter: requireActivityCategory,
  },
  { path: 'most-trained', name: 'training-most-trained', component: screens.MostTrainedLandingScreen, meta: wide },
  {
    path: 'exercise-progress',
    name: 'training-exercise-progress',
    component: screens.ExerciseProgressLandingScreen,
    meta: wide,
  },
  {
    path: 'muscle-score-8w',
    name: 'training-muscle-score-8w',
    component: screens.MuscleScoreEightWeeksScreen,
    meta: wide,
  },
  {
    path: 'recovery',
    name: 'training-recovery',
    component: screens.MuscleStatusScreen,
    meta: wide,
    props: { view: 'recovery' },
  },
  { path: 'records', name: 'training-records', component: screens.RecordsScreen, meta: wide },
  { path: 'body', name: 'training-body', component: screens.BodyMetricsScreen, meta: wide },
  {
    path: 'body/weight/graph',
    name: 'training-body-weight-graph',
    component: screens.BodyweightGraphScreen,
    meta: wide,
  },
]

const planRoutes: AppRoute[] = [
  { path: 'templates', name: 'training-templates', component: screens.SessionTemplatesAdmin },
  { path: 'templates/new', redirect: firstStepOf('training-template-create') },
  {
    path: 'templates/new/:step([1-6])',
    name: 'training-template-create',
    component: screens.SessionTemplateCreateView,
    props: true,
  },
  {
    path: 'templates/:templateId/edit',
    name: 'training-template-edit',
    component: screens.SessionTemplateEditView,
    props: true,
  },
  { path: 'program/list', name: 'training-program-list', component: screens.ProgramListView },
  { path: 'program/new', name: 'training-program-new', redirect: firstStepOf('training-program-new-step') },
  {
    path: 'program/new/:step(2b|\\d+)',
    name: 'training-program-new-step',
    component: screens.ProgramWizardView,
    props: true,
  },
  { path: 'program/:programId/edit', name: 'training-program-edit', component: screens.ProgramWizardView, props: true },
]

const accountRoutes: AppRoute[] = [
  { path: 'profile', name: 'training-profile', component: screens.ProfileSettingsScreen },
  {
    path: 'profile-completeness',
    name: 'training-profile-completeness',
    component: screens.TovrikProfileCompletenessScreen,
  },
  { path: 'onboarding', redirect: firstStepOf('training-onboarding') },
  {
    path: 'onboarding/:step([1-8])',
    name: 'training-onboarding',
    component: screens.OnboardingWizard,
    props: true,
    beforeEnter: redirectCompletedOnboarding,
  },
  { path: 'explanations', name: 'training-explanations', component: screens.ExplanationsScreen },
  {
    path: 'explanations/:explanationId',
    name: 'training-explanation-detail',
    component: screens.ExplanationsScreen,
    props: true,
  },
]

export const appRoutes: RouteRecordRaw[] = [
  ...outerRoutes,
  ...wrapTrainingRoutes([
    ...tabRoutes,
    ...workoutRoutes,
    ...drillRoutes,
    ...statisticsRoutes,
    ...planRoutes,
    ...accountRoutes,
  ]),
  { path: '/:address(.*)*', component: screens.PageNotFound },
]
