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
import type { SuccessReply } from '@/domain/api/shared-wire'
import type { DayCreatePayload } from '@/domain/training-days/training-day'
import type { SessionCredential } from '@/services/auth/credentials'
import { apiDelete, apiGet, apiPost } from '../transport'
import { mutation, withMutationId } from './request-parts'

export const trainingEndpoints = {
  fetchAll: (credential: SessionCredential, query: FetchAllQuery = {}) =>
    apiGet<FetchAllReply>('/fetch_exercises', ['favorite_drill_ids'], credential, query),

  fetchDay: (credential: SessionCredential, dayId: string) =>
    apiGet<FetchDayReply>('/fetch_day', ['day'], credential, { dayId }),

  fetchDayBatch: (credential: SessionCredential, dayIds: readonly string[]) =>
    apiPost<FetchDayBatchReply>('/fetch_day', ['success', 'days'], credential, { dayIds }),

  fetchDayRuntimeMeta: (credential: SessionCredential, dayId: string) =>
    apiGet<DayRuntimeMetaReply>('/fetch_day_runtime_meta', ['dayState'], credential, { dayId }),

  fetchTrainingStats: (credential: SessionCredential, options: TrainingStatsOptions = {}) =>
    apiGet<SuccessReply>('/fetch_training_stats', ['success'], credential, {
      includeSessions: options.includeSessions?.toString(),
      includeLiftedVolume: options.includeLiftedVolume?.toString(),
      includeProgress: options.includeProgress?.toString(),
      referenceDate: options.referenceDate || null,
      progressPeriodDays: options.progressPeriodDays?.toString(),
      progressStartDate: options.progressStartDate || null,
      progressEndDate: options.progressEndDate || null,
    }),

  addDay: mutation<DayCreatePayload, AddDayReply>('POST', '/add_day', ['success']),
  updateDay: mutation<DayUpdatePayload, UpdateDayReply>('PUT', '/update_day', ['success', 'revision']),
  completeDay: mutation<DayCompletionPayload, CompleteDayReply>('POST', '/complete_day', ['success']),
  reopenDay: mutation<DayReopenPayload, ReopenDayReply>('POST', '/reopen_day', ['success']),

  deleteDay(credential: SessionCredential, dayId: string, clientMutationId?: string, options: DeleteDayOptions = {}) {
    const { onlyIfEmpty, expectedRevision } = options
    const request: DeleteDayRequest = { dayId, clientMutationId, onlyIfEmpty, expectedRevision }
    // Of two flags, either will do, and the caller asks for both.
    return apiDelete<DeleteDayReply>('/delete_day', [], credential, withMutationId(request))
  },

  addExercise: mutation<AddExerciseRequest, AddExerciseReply>('POST', '/add_exercise', ['success']),

  updateExercise(credential: SessionCredential, payload: UpdateExerciseRequest) {
    // An edit can come from a stored queue, where the id may be of any type.
    const clientMutationId = typeof payload.clientMutationId === 'string' ? payload.clientMutationId : undefined
    return apiPost<UpdateExerciseReply>(
      '/update_exercise',
      ['success'],
      credential,
      withMutationId({ ...payload, clientMutationId }),
    )
  },

  deleteExercise: (credential: SessionCredential, exerciseId: string, clientMutationId?: string) =>
    apiDelete<SetChangeReply>(
      '/remove_exercise',
      ['success'],
      credential,
      withMutationId({ exerciseId, clientMutationId }),
    ),

  reorderExerciseSets: mutation<ReorderSetsRequest, SetChangeReply>('POST', '/reorder_exercise_sets', ['success']),
  changeExerciseDrill: mutation<ChangeDrillRequest, ChangeDrillReply>('POST', '/change_exercise_drill', ['success']),
}
