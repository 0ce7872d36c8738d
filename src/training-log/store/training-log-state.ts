import { shallowReactive, shallowRef, toRaw } from 'vue'
import type { BodyMetricEntry } from '@/domain/health/body-metric'
import type { TovrikReadiness } from '@/domain/muscles/readiness'
import type { RecoverySummary } from '@/domain/muscles/recovery'
import type { RecommendationSnapshot } from '@/domain/plans/snapshot-types'
import type { LastChanges } from '@/domain/profile/last-changes'
import type { RecommendationStartupManifest } from '@/domain/profile/recommendation-startup-manifest'
import type { UserProfile } from '@/domain/profile/user-profile'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { DayLoadError } from '@/domain/training-days/day-load-error'
import { buildExerciseIndexes } from '@/domain/training-days/exercise-indexes'
import { installRevisionReactivity } from '@/domain/training-days/record-revisions'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { parseTrainingRouteContext, type TrainingRouteContext } from '@/services/route-context/training-route-context'
import type { PendingBodyMetricMutation } from '../queues/metric-queue'
import type {
  PendingDayMutation,
  PendingDrillMutation,
  PendingExerciseMutation,
  PendingSettingsMutation,
} from '../queues/queue-entries'
import { loadLastSetTimestamp } from './last-set-timestamp'
import { resetLogQueues } from './log-queues'

installRevisionReactivity({ createCounter: shallowRef, unwrap: toRaw })

/** Only `day-list.ts` and `set-indexes.ts` assign these, which is what keeps them in step. */
interface HeldDays {
  /** Latest first. While a start has yet to read some, the getters `allDays` and `recentDays` tell what is whole. */
  days: readonly TrainingDay[]
  /** The sets of all days, oldest date first; empty while the indexes are not built. */
  exercisesByDayId: ReadonlyMap<string, readonly LoggedSet[]> | null
  exercisesByDrill: ReadonlyMap<number, readonly LoggedSet[]> | null
  /** How many sets the days hold, indexed or not. */
  exercisesFullCount: number
}

interface DayReads {
  dayLoadErrors: Record<string, DayLoadError>
  /** The single-day reads in flight, by day id. An answer counts only while its entry is still there. */
  dayReadRequests: Map<string, Promise<TrainingDay | null>>
  /** Raised by every list read and home bundle: only the newest list read counts. */
  fetchAllRequestVersion: number
  hasFetchedDays: boolean
  /** The cached days that a start has yet to read. Until there are none, `days` is not the device's history. */
  unreadDayIds: readonly string[]
  /** The revision of every day that the backend holds; null until a bundle or the cache supplies it. */
  offlineDayRevisions: Record<string, number> | null
}

interface Guidance {
  /** The backend's summary, for when the held days give none. */
  recoverySummary: RecoverySummary | null
  tovrikReadiness: TovrikReadiness | null
  recommendationStartupManifest: RecommendationStartupManifest | null
  recommendationStartupManifestServerConfirmed: boolean
  homeRecommendationEvidence: RecommendationSnapshot | null
}

/** Each version counts the local changes of its setting, so that an older reply never undoes one. */
interface Settings {
  /** In kilograms. */
  currentOwnWeight: number | null
  userProfile: UserProfile | null
  pinnedFavoriteDrillIds: number[]
  hiddenDrillIds: number[]
  neverSuggestDrillIds: number[]
  drillNotes: Record<number, string>
  /** The backend's revision at which it last sent the settings; 0 when that is not known. */
  settingsRevision: number
  /** As the backend last sent them with the settings; null when it did not. */
  lastSettingChanges: LastChanges | null
  favoriteMutationVersion: number
  hiddenDrillMutationVersion: number
  neverSuggestDrillMutationVersion: number
  userProfileMutationVersion: number
  /** Counts the local changes of any setting. The backend may never take one, and then sees no reason to send its own. */
  settingChangeCount: number
}

interface Health {
  /**
   * The measurements, newest first, with their own queue applied. The weighings of queued day updates are not in it. Only
   * `metrics-state.ts` assigns it.
   */
  bodyMetrics: readonly BodyMetricEntry[]
  /** Their queue, which `metrics-state.ts` keeps too. */
  pendingBodyMetricMutations: readonly PendingBodyMetricMutation[]
}

/** Times are epoch milliseconds, and 0 for none. */
interface Rest {
  lastSetTimestamp: number
  lastSetDayId: string | null
  lastSetDrillId: number | null
  lastSetType: 'warmup' | 'work' | null
  elapsedSeconds: number
  lastCompletedRestSeconds: number | null
  lastCompletedRestRecordedAt: number
}

interface Queues {
  pendingExerciseMutations: readonly PendingExerciseMutation[]
  pendingDayMutations: readonly PendingDayMutation[]
  pendingSettingsMutations: readonly PendingSettingsMutation[]
  pendingDrillMutations: readonly PendingDrillMutation[]
  retryingPendingExerciseMutations: boolean
  retryingPendingDayMutations: boolean
  retryingPendingSettingsMutations: boolean
  retryingPendingDrillMutations: boolean
}

type AccountState = HeldDays & DayReads & Guidance & Settings & Health & Rest & Queues

/** Only the fields themselves are observed: a change is a new value assigned to its field. */
export interface TrainingLogState extends AccountState {
  /** Follows from `days`, so that a changed day is one change to whatever reads both. */
  readonly dayById: ReadonlyMap<string, TrainingDay>
  /** All sets, the oldest first, while the indexes are built. Listed when asked for: a logged set must not wait for it. */
  readonly exercises: readonly LoggedSet[]
  /** Where the user is, handed in by the app: the "current" day and drill are this route's. */
  routeContext: TrainingRouteContext
  /** Whether this tab keeps the stored diary, and so knows the queues as they are stored. The cache hands it in. */
  isDiaryKeeper: () => boolean
}

function emptyAccountState(): AccountState {
  return {
    days: [],
    exercisesByDayId: null,
    exercisesByDrill: null,
    exercisesFullCount: 0,

    dayLoadErrors: {},
    dayReadRequests: new Map(),
    fetchAllRequestVersion: 0,
    hasFetchedDays: false,
    unreadDayIds: [],
    offlineDayRevisions: null,

    recoverySummary: null,
    tovrikReadiness: null,
    recommendationStartupManifest: null,
    recommendationStartupManifestServerConfirmed: false,
    homeRecommendationEvidence: null,

    currentOwnWeight: null,
    userProfile: null,
    pinnedFavoriteDrillIds: [],
    hiddenDrillIds: [],
    neverSuggestDrillIds: [],
    drillNotes: {},
    settingsRevision: 0,
    lastSettingChanges: null,
    favoriteMutationVersion: 0,
    hiddenDrillMutationVersion: 0,
    neverSuggestDrillMutationVersion: 0,
    userProfileMutationVersion: 0,
    settingChangeCount: 0,

    bodyMetrics: [],
    pendingBodyMetricMutations: [],

    lastSetTimestamp: loadLastSetTimestamp(),
    lastSetDayId: null,
    lastSetDrillId: null,
    lastSetType: null,
    elapsedSeconds: 0,
    lastCompletedRestSeconds: null,
    lastCompletedRestRecordedAt: 0,

    pendingExerciseMutations: [],
    pendingDayMutations: [],
    pendingSettingsMutations: [],
    pendingDrillMutations: [],
    retryingPendingExerciseMutations: false,
    retryingPendingDayMutations: false,
    retryingPendingSettingsMutations: false,
    retryingPendingDrillMutations: false,
  }
}

const daysById = new WeakMap<readonly TrainingDay[], ReadonlyMap<string, TrainingDay>>()

function indexById(days: readonly TrainingDay[]): ReadonlyMap<string, TrainingDay> {
  const known = daysById.get(days)
  if (known) return known
  const index = new Map<string, TrainingDay>()
  // Without a pair for each day: every logged set brings a new list.
  for (const day of days) index.set(day.dayId, day)
  daysById.set(days, index)
  return index
}

const setsOfDays = new WeakMap<readonly TrainingDay[], readonly LoggedSet[]>()

function listSets(days: readonly TrainingDay[]): readonly LoggedSet[] {
  const sets = setsOfDays.get(days) ?? buildExerciseIndexes(days).allExercises
  setsOfDays.set(days, sets)
  return sets
}

export function createTrainingLogState(): TrainingLogState {
  return shallowReactive({
    ...emptyAccountState(),
    get dayById() {
      return indexById(this.days)
    },
    get exercises() {
      return this.exercisesByDayId ? listSets(this.days) : []
    },
    routeContext: parseTrainingRouteContext({}),
    isDiaryKeeper: () => true,
  })
}

/** Forgets everything but what was handed in. */
export function resetTrainingLogState(state: TrainingLogState): void {
  resetLogQueues(state)
  Object.assign(state, emptyAccountState())
}

/** Call before a wait; the test it gives tells afterwards whether the log is still the same, or was reset meanwhile. */
export function captureLogGeneration(state: TrainingLogState): () => boolean {
  const registry = state.dayReadRequests
  return () => state.dayReadRequests === registry
}
