import { finiteOrNull, recordOrEmpty } from '../basics/unknown-values'

export type DayContractReason =
  | 'invalid_own_weight'
  | 'invalid_lifecycle'
  | 'invalid_training_guidance'
  | 'invalid_supersets'
  | 'invalid_free_session_suggestion'

/** A copy of a day holds something that the app cannot work with. */
export class DayContractError extends Error {
  override readonly name = 'DayContractError'
  readonly reason: DayContractReason

  constructor(reason: DayContractReason, options?: ErrorOptions) {
    super(reason, options)
    this.reason = reason
  }
}

export interface DayLoadError {
  dayId: string
  code: 'invalid_day_contract' | 'runtime_snapshot_missing' | 'day_load_failed'
  reason: string
  retryable: boolean
  /** The day's revision at which the failure was seen. */
  revision: number
}

/** Runs a check, and reports its failure as a broken day contract. */
export function underDayContract<T>(reason: DayContractReason, check: () => T): T {
  try {
    return check()
  } catch (cause) {
    throw new DayContractError(reason, { cause })
  }
}

export function normalizeDayRevision(revision: unknown): number {
  return Math.max(0, finiteOrNull(revision) ?? 0)
}

/** The load error of a copy that failed `normalizeTrainingDay`. */
export function contractLoadError(copy: unknown, error: unknown): DayLoadError {
  const { dayId, revision } = recordOrEmpty(copy)
  return {
    dayId: String(dayId ?? ''),
    code: 'invalid_day_contract',
    reason: error instanceof DayContractError ? error.reason : 'invalid_day_contract',
    retryable: false,
    revision: normalizeDayRevision(revision),
  }
}

/** The load error of a failed day request; null for what the caller handles itself, a 404 or a lost network. */
export function classifyDayLoadError(error: unknown, dayId: string, revision?: number): DayLoadError | null {
  const { status, data } = recordOrEmpty(error)
  const { code, reason } = recordOrEmpty(data)
  const isLoadError =
    (status === 422 && code === 'invalid_day_contract') ||
    (status === 409 && code === 'runtime_snapshot_missing') ||
    Number(status) >= 500
  if (!isLoadError) return null
  return {
    dayId,
    code: code === 'invalid_day_contract' || code === 'runtime_snapshot_missing' ? code : 'day_load_failed',
    reason: typeof reason === 'string' ? reason : String(code ?? 'day_load_failed'),
    retryable: false,
    revision: normalizeDayRevision(revision),
  }
}
