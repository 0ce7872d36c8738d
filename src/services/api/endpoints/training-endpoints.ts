import type {
  AddDayReply,
  CompleteDayReply,
  DayCompletionPayload,
  DayReopenPayload,
  DayRuntimeMetaReply,
  DayUpdatePayload,
  DeleteDayOptions,
  DeleteDayReply,
  DeleteDayRequest,
  FetchAllQuery,
  FetchAllReply,
  FetchDayBatchReply,
  FetchDayReply,
  ReopenDayReply,
  TrainingStatsOptions,
  UpdateDayReply,
} from '@/domain/api/day-wire'
import type {
  AddExerciseReply,
  AddExerciseRequest,
  ChangeDrillReply,
  ChangeDrillRequest,
  ReorderSetsRequest,
  SetChangeReply,
  UpdateExerciseReply,
  UpdateExerciseRequest,
} from '@/domain/api/set-wire'
import type { DayCreatePayload } from '@/domain/training-days/training-day'
import type { SessionCredential } from '@/services/auth/credentials'
import { apiDelete, apiGet, apiPost } from '../transport'
import { mutation, withMutationId } from './request-parts'

export const trainingEndpoints = {
  fetchAll: (credential: SessionCredential, query: FetchAllQuery = {}) =>
    apiGet<FetchAllReply>('/fetch_exercises', credential, query),

  fetchDay: (credential: SessionCredential, dayId: string) =>
    apiGet<FetchDayReply>('/fetch_day', credential, { dayId }),

  fetchDayBatch: (credential: SessionCredential, dayIds: readonly string[]) =>
    apiPost<FetchDayBatchReply>('/fetch_day', credential, { dayIds }),

  fetchDayRuntimeMeta: (credential: SessionCredential, dayId: string) =>
    apiGet<DayRuntimeMetaReply>('/fetch_day_runtime_meta', credential, { dayId }),

  fetchTrainingStats: (credential: SessionCredential, options: TrainingStatsOptions = {}) =>
    apiGet<unknown>('/fetch_training_stats', credential, {
      includeSessions: options.includeSessions?.toString(),
      includeLiftedVolume: options.includeLiftedVolume?.toString(),
      includeProgress: options.includeProgress?.toString(),
      referenceDate: options.referenceDate || null,
      progressPeriodDays: options.progressPeriodDays?.toString(),
      progressStartDate: options.progressStartDate || null,
      progressEndDate: options.progressEndDate || null,
    }),

  addDay: mutation<DayCreatePayload, AddDayReply>('POST', '/add_day'),
  updateDay: mutation<DayUpdatePayload, UpdateDayReply>('PUT', '/update_day'),
  completeDay: mutation<DayCompletionPayload, CompleteDayReply>('POST', '/complete_day'),
  reopenDay: mutation<DayReopenPayload, ReopenDayReply>('POST', '/reopen_day'),

  deleteDay(credential: SessionCredential, dayId: string, clientMutationId?: string, options: DeleteDayOptions = {}) {
    const request: DeleteDayRequest = { dayId, clientMutationId, onlyIfEmpty: options.onlyIfEmpty || undefined }
    return apiDelete<DeleteDayReply>('/delete_day', credential, withMutationId(request))
  },

  addExercise: mutation<AddExerciseRequest, AddExerciseReply>('POST', '/add_exercise'),

  updateExercise(credential: SessionCredential, payload: UpdateExerciseRequest) {
    // An edit can come from a stored queue, where the id may be of any type.
    const clientMutationId = typeof payload.clientMutationId === 'string' ? payload.clientMutationId : undefined
    return apiPost<UpdateExerciseReply>(
      '/update_exercise',
      credential,
      withMutationId({ ...payload, clientMutationId }),
    )
  },

  deleteExercise: (credential: SessionCredential, exerciseId: string, clientMutationId?: string) =>
    apiDelete<SetChangeReply>('/remove_exercise', credential, withMutationId({ exerciseId, clientMutationId })),

  reorderExerciseSets: mutation<ReorderSetsRequest, SetChangeReply>('POST', '/reorder_exercise_sets'),
  changeExerciseDrill: mutation<ChangeDrillRequest, ChangeDrillReply>('POST', '/change_exercise_drill'),
}
