import { textOrNull } from '../basics/unknown-values'
import type { EquipmentProfileSnapshot } from '../equipment/equipment-profile'
import { parsePlannedExercises } from '../plans/free-segments'
import { defaultTrainingGuidance, parseTrainingGuidance } from '../plans/training-guidance'
import { defaultTimeZone } from '../time/time-zones'
import { normalizeDrillNotes, parseDayFreeSessionSuggestion, requireRegisteredAt } from './day-fields'
import { isEntryMode } from './lifecycle/day-lifecycle'
import { applyDayLifecycleEvent } from './lifecycle/lifecycle-events'
import { normalizePendingDrillIds } from './lifecycle/pending-drills'
import { copySessionForDay, deriveFreeSessionSource, deriveSessionMode } from './session-mode'
import type { DayCreatePayload, TrainingDay } from './training-day'

/** What the new day follows; null when its suggestion or its guidance is invalid. */
function planOf(payload: DayCreatePayload) {
  const sessionMode = deriveSessionMode(payload)
  const freeSessionSource = deriveFreeSessionSource({ sessionMode, freeSessionSource: payload.freeSessionSource })
  const isSuggested = freeSessionSource === 'suggestion'
  const freeSessionSuggestion = isSuggested ? parseDayFreeSessionSuggestion(payload.freeSessionSuggestion) : null
  const guidance = parseTrainingGuidance(payload.trainingGuidance)
  if ((isSuggested && !freeSessionSuggestion) || guidance === 'invalid') return null
  return {
    sessionMode,
    trainingGuidance: defaultTrainingGuidance({ sessionMode }, guidance?.defaultMode),
    freeSessionSource,
    freeSessionSuggestion,
    freeSessionExerciseSegments:
      sessionMode === 'free' ? (parsePlannedExercises(payload.freeSessionExerciseSegments) ?? []) : [],
    activeProgramSession:
      sessionMode === 'program' ? copySessionForDay(payload.activeProgramSession, payload.dayId) : null,
    activeTemplateSession:
      sessionMode === 'template' ? copySessionForDay(payload.activeTemplateSession, payload.dayId) : null,
  }
}

/**
 * A new day without sets, or null when the payload describes none. Throws for impossible times.
 * The own weight is not checked here but by `normalizeTrainingDay`.
 */
export function createLocalTrainingDay(
  payload: DayCreatePayload,
  equipmentProfileSnapshot: EquipmentProfileSnapshot | null,
  timeZone: string = defaultTimeZone,
): TrainingDay | null {
  const { dayId, entryMode, date, startedAt } = payload
  if (!dayId || !isEntryMode(entryMode)) return null
  const lifecycle = applyDayLifecycleEvent(null, {
    type: 'create',
    registeredAt: requireRegisteredAt(payload.registeredAt),
    entryMode,
    date,
    timeZone,
    ...(startedAt ? { startedAt } : {}),
  })
  const plan = planOf(payload)
  if (!plan) return null
  return {
    dayId,
    revision: 0,
    detailLoaded: true,
    ownWeight: payload.ownWeight,
    note: textOrNull(payload.note),
    drillNotes: normalizeDrillNotes(payload.drillNotes),
    ...lifecycle,
    equipmentProfileSnapshot,
    ...plan,
    supersets: [],
    guidedDrillPreload: {},
    exercises: [],
    pendingDrillIds: normalizePendingDrillIds(payload.pendingDrillIds),
    reopenPendingDrillIds: [],
    muscleScoresV2: {},
    v2Sets: [],
    cardMetrics: { durationMinutes: null, exerciseCount: 0, workSetCount: 0, warmupSetCount: 0 },
  }
}
