import type { Component } from 'vue'
import { type Portion, withMessages } from '@/services/i18n/message-loading'

type ScreenLoader = () => Promise<{ default: Component }>

/** For a screen with code that must be at hand later, whatever has become of the connection by then. */
async function bringing<Screen>(screen: Promise<Screen>, ...companions: Promise<unknown>[]): Promise<Screen> {
  const [fetched] = await Promise.all([screen, ...companions])
  return fetched
}

const loaders = {
  SessionStart: () => import('@/home/screen/session-start.vue'),
  SessionList: () => import('@/home/log/session-list.vue'),
  HomeWorkoutSummaryScreen: () => import('@/home/summary/home-workout-summary-screen.vue'),
  NewSessionView: () => import('@/home/start/screen/new-session-view.vue'),

  TrainingDayView: () =>
    bringing(
      import('@/training-day/training-day-view.vue'),
      import('@/ui/notices/celebration-card.vue'),
      import('../training-root/actions/choose-drill'),
      // The screen is mostly fetched ahead, while the home screen is looked at.
      withMessages('whole', import('@/training-day/prepare-workout-pages')).then(
        ({ prepareWorkoutPages }) => void prepareWorkoutPages(),
      ),
    ),

  // The saving comes with its form: fetched at the tap on "Save", a failure would cost what was typed.
  TrainingDrillView: () =>
    bringing(import('@/drills/flow/training-drill-view.vue'), import('../training-root/actions/new-drill')),
  DrillLandingScreen: () => import('@/drills/detail/page/drill-landing-screen.vue'),
  DrillPreferencesScreen: () => import('@/drills/preferences/drill-preferences-screen.vue'),
  HiddenDrillsScreen: () => import('@/drills/preferences/hidden-drills-screen.vue'),
  ExerciseGuideScreen: () => import('@/drills/guide/exercise-guide-screen.vue'),

  StatsOverviewScreen: () => import('@/stats/overview/stats-overview-screen.vue'),
  TrainingGraphScreen: () => import('@/stats/graph/training-graph-screen.vue'),
  MuscleStatusScreen: () => import('@/stats/muscle-status/muscle-status-screen.vue'),
  ActivityStatusLandingScreen: () => import('@/stats/activity/activity-status-landing-screen.vue'),
  MostTrainedLandingScreen: () => import('@/stats/rankings/most-trained-landing-screen.vue'),
  ExerciseProgressLandingScreen: () => import('@/stats/rankings/exercise-progress-landing-screen.vue'),
  MuscleScoreEightWeeksScreen: () => import('@/stats/muscle-score/muscle-score-eight-weeks-screen.vue'),
  RecordsScreen: () => import('@/stats/records/records-screen.vue'),
  BodyMetricsScreen: () => import('@/stats/body/measurements/body-metrics-screen.vue'),
  BodyweightGraphScreen: () => import('@/stats/body/weight/bodyweight-graph-screen.vue'),
  MuscleMapLabView: () => import('@/stats/muscle-map-tools/muscle-map-lab-view.vue'),
  MuscleMaskEditorView: () => import('@/stats/muscle-map-tools/muscle-mask-editor-view.vue'),

  SessionTemplatesAdmin: () => import('@/plans/workouts/list/workout-list-view.vue'),
  SessionTemplateCreateView: () => import('@/plans/workouts/wizard/workout-wizard-view.vue'),
  SessionTemplateEditView: () => import('@/plans/workouts/editor/workout-view.vue'),
  ProgramListView: () => import('@/plans/programs/list/program-list-view.vue'),
  ProgramWizardView: () => import('@/plans/programs/program-wizard-view.vue'),

  OnboardingWizard: () =>
    bringing(
      import('@/account/onboarding/onboarding-wizard.vue'),
      import('../training-root/actions/onboarding-completion'),
    ),
  ProfileSettingsScreen: () => import('@/account/profile/profile-settings-screen.vue'),
  TovrikProfileCompletenessScreen: () =>
    bringing(
      import('@/account/completeness/profile-completeness-screen.vue'),
      import('@/ui/notices/celebration-card.vue'),
    ),
  ExplanationsScreen: () => import('@/account/explanations/explanations-screen.vue'),
  LegalDocumentView: () => import('@/account/legal/legal-document-view.vue'),
  AuthActionView: () => import('@/account/actions/auth-action-view.vue'),
  PageNotFound: () => import('./page-not-found.vue'),
} satisfies Record<string, ScreenLoader>

type ScreenName = keyof typeof loaders

/** These show before the whole language is here. */
const excerpts: Partial<Record<string, Portion>> = { SessionStart: 'home', SessionList: 'log' }

/** Every screen that a route shows. Each is a piece of its own, fetched with its texts at its first use. */
export const screens = Object.fromEntries(
  Object.entries<ScreenLoader>(loaders).map(([name, load]) => [
    name,
    () => withMessages(excerpts[name] ?? 'whole', load()),
  ]),
) as Record<ScreenName, ScreenLoader>
