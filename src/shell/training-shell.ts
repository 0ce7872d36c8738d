import { type InjectionKey, inject, type Ref } from 'vue'
import type { DayUpdatePayload } from '@/domain/api/day-wire'
import type { CustomDrillDraft } from '@/domain/api/drill-wire'
import type { AddExerciseRequest } from '@/domain/api/set-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { FreeSessionSuggestion } from '@/domain/plans/suggestion-types'
import type { UserProfilePayload } from '@/domain/profile/user-profile'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { SetChanges } from '@/domain/sets/set-change'
import type { FreeSessionSource, TrainingDay } from '@/domain/training-days/training-day'
import type { DayRefreshResult } from '@/training-log/sync/explicit-refresh'
import type { ClientReplicaSyncPresentation } from '@/ui/status/client-replica-sync-status'

export interface HistoryOptions {
  /** The screen that opens takes the place of the current history entry. */
  replaceHistory?: boolean
}

interface FreeDayRequest {
  /** "YYYY-MM-DD". */
  date: string
  /** The body weight in kilograms. */
  weight: number | null
  equipmentProfileId: string | null
  freeSessionSource?: FreeSessionSource | null
  freeSessionSuggestion?: FreeSessionSuggestion | null
}

export interface NewDayRequest extends FreeDayRequest {
  historicalEntry?: boolean
  startedAt?: string | null
}

export interface PendingDrillsDayRequest extends FreeDayRequest, HistoryOptions {
  pendingDrillIds: readonly number[]
}

export interface OnboardingCompletion {
  profile: UserProfilePayload
  nextAction: 'session' | 'program' | 'later'
}

export interface ReplicaRefreshResult {
  status: 'updated' | 'offline' | 'deferred' | 'failed'
  recommendationRefreshPending: boolean
}

/** What changes the training log from a screen, and then moves on to the next screen. */
export interface TrainingActions {
  /** The drill chosen in the selector. A call while another runs is ignored. */
  setDrillId(drillId: number | null, options?: HistoryOptions): Promise<void>
  openDrillSelect(contextDrillId?: number | null, options?: HistoryOptions): void
  selectExercise(set: LoggedSet | null): void
  addExercise(payload: AddExerciseRequest): Promise<LoggedSet | null>
  removeExercise(setId: string): Promise<boolean>
  saveExercise(setId: string, changes: SetChanges): Promise<boolean>
  /** False when no drill was made; the reason is only logged. */
  addNewDrill(draft: CustomDrillDraft): Promise<boolean>
  patchDrill(patch: Partial<DrillRecord> & { id: number }): Promise<void>
  /** False when the edits were not saved; the reason is only logged. */
  updateDrills(drills: readonly DrillRecord[]): Promise<boolean>
  selectEditDrillMode(drillId: number): void
  createVariant(drillId: number): void
  /** Opens the day, or with a drill id in the second place that drill of the day. */
  selectDayId(dayId: string, drillIdOrOptions?: number | HistoryOptions | null, options?: HistoryOptions): Promise<void>
  clearDrill(): void
  updateDay(payload: DayUpdatePayload): void
  deleteDay(dayId: string): Promise<void>
  /** Gives the new day's id and does not open it. */
  createNewDay(request: NewDayRequest): Promise<string>
  /** Gives the new day's id and opens its overview. */
  createFreeSessionWithPendingDrills(request: PendingDrillsDayRequest): Promise<string>
  handleOnboardingComplete(completion: OnboardingCompletion): Promise<void>
  selectGraphPerWeight(perWeight: string): void
}

/** What the training root gives to the screens under it. */
export interface TrainingShellContext extends TrainingActions {
  /** Empty when signed out. */
  credential: Readonly<Ref<string>>
  /** The same value as `credential`. */
  idToken: Readonly<Ref<string>>
  clientReplicaSyncPresentation: Readonly<Ref<ClientReplicaSyncPresentation>>
  getCurrentDay: Readonly<Ref<TrainingDay | null>>
  onboardingFirstName: Readonly<Ref<string>>
  onboardingProfileImageUrl: Readonly<Ref<string>>
  retryClientReplicaSync(): Promise<unknown>
  synchronizeClientReplica(): Promise<ReplicaRefreshResult>
  /** Synchronises, then reads the day anew. */
  refreshDayFromBackend(dayId: string): Promise<DayRefreshResult>
  /** Asks first while changes are unsent. */
  logout(): Promise<void>
  /** A sign-out sends what is unsent first, and may take half a minute. */
  isSigningOut: Readonly<Ref<boolean>>
}

export const trainingShellKey: InjectionKey<TrainingShellContext> = Symbol('training-shell')

export function useTrainingShell(): TrainingShellContext {
  const shell = inject(trainingShellKey, null)
  if (!shell) throw new Error('Training shell context mangler')
  return shell
}
