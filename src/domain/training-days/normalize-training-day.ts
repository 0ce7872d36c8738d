import { isRecord, listOrEmpty, recordOrEmpty, textOrNull } from '../basics/unknown-values'
import { parsePlannedExercises } from '../plans/free-segments'
import { parseSupersets } from '../plans/supersets'
import { parseTrainingGuidance } from '../plans/training-guidance'
import { compareLoggedSets } from '../sets/set-order'
import { requireOwnWeight } from '../units/body-weight'
import { toDayCounts } from './day-content'
import { normalizeDrillNotes, parseDayFreeSessionSuggestion, parseGuidedDrillPreload } from './day-fields'
import { DayContractError, normalizeDayRevision, underDayContract } from './day-load-error'
import { extractDayLifecycle } from './lifecycle/day-lifecycle'
import { normalizePendingDrillIds } from './lifecycle/pending-drills'
import { touchRecordRevision } from './record-revisions'
import { deriveFreeSessionSource, deriveSessionMode } from './session-mode'
import { applyServerMuscleScores, applySetScoresToSets, toDayMuscleScores } from './stored-scores'
import type { FiguredDay, TrainingDay } from './training-day'

type DayCopy = Record<string, unknown>

function readPlan(copy: DayCopy) {
  const sessionMode = deriveSessionMode(copy)
  const trainingGuidance = parseTrainingGuidance(copy.trainingGuidance)
  if (trainingGuidance === 'invalid') throw new DayContractError('invalid_training_guidance')
  const supersets = parseSupersets(copy.supersets)
  if (!supersets) throw new DayContractError('invalid_supersets')
  const freeSessionSource = deriveFreeSessionSource({ sessionMode, freeSessionSource: copy.freeSessionSource })
  const isSuggested = freeSessionSource === 'suggestion'
  const freeSessionSuggestion = isSuggested ? parseDayFreeSessionSuggestion(copy.freeSessionSuggestion) : null
  if (isSuggested && !freeSessionSuggestion) throw new DayContractError('invalid_free_session_suggestion')
  return {
    sessionMode,
    trainingGuidance,
    supersets,
    freeSessionSource,
    freeSessionSuggestion,
    freeSessionExerciseSegments: parsePlannedExercises(copy.freeSessionExerciseSegments) ?? [],
    pendingDrillIds: normalizePendingDrillIds(copy.pendingDrillIds),
    reopenPendingDrillIds: normalizePendingDrillIds(copy.reopenPendingDrillIds),
  }
}

function readFigures(copy: DayCopy) {
  const { cardMetrics, daySummary } = copy as Partial<FiguredDay>
  return {
    guidedDrillPreload: parseGuidedDrillPreload(copy.guidedDrillPreload),
    cardMetrics: toDayCounts(cardMetrics, daySummary),
    muscleScoresV2: toDayMuscleScores(copy.muscleScoresV2),
    v2Sets: listOrEmpty(copy.v2Sets),
  }
}

/** The sets stay the same records, because the indexes hold them too. */
function readSets(copy: DayCopy, dayId: string) {
  const exercises = listOrEmpty(copy.exercises).map(recordOrEmpty)
  for (const set of exercises) set.ownWeight = requireOwnWeight(set.ownWeight, `Exercise ${set.id} on day ${dayId}`)
  const detailLoaded = typeof copy.detailLoaded === 'boolean' ? copy.detailLoaded : exercises.length > 0
  return { detailLoaded, exercises: detailLoaded ? exercises : [] }
}

function readDayFields(copy: DayCopy) {
  const dayId = String(copy.dayId ?? '')
  const fields = {
    dayId,
    ownWeight: underDayContract('invalid_own_weight', () => requireOwnWeight(copy.ownWeight, `Day ${dayId}`)),
    revision: normalizeDayRevision(copy.revision),
    ...underDayContract('invalid_lifecycle', () => extractDayLifecycle(copy)),
    ...readPlan(copy),
    note: textOrNull(copy.note),
    drillNotes: normalizeDrillNotes(copy.drillNotes),
    ...readFigures(copy),
    ...readSets(copy, dayId),
  }
  if (!dayId) throw new Error('A day needs a dayId')
  return fields
}

/**
 * Checks and repairs a copy from the backend or the cache. Its sets are repaired in place, and fields that this doesn't
 * know are carried along; but not what the device works out itself for the day that it shows.
 * @throws DayContractError, or a plain error for a missing id or a set without a valid own weight.
 */
export function normalizeTrainingDay(value: unknown): TrainingDay {
  const copy = recordOrEmpty(value)
  const { muscleScoresRaw: raw, v2Weekly, drillProgress, daySummary, ...carried } = copy
  // Sets, sessions and the backend's figures are taken as they come.
  const day = Object.assign(carried, readDayFields(copy)) as unknown as TrainingDay
  if (!day.startTimeSource) delete day.startTimeSource
  day.exercises.sort(compareLoggedSets)

  if (isRecord(raw) && '_v2' in raw) applyServerMuscleScores(day, raw)
  else applySetScoresToSets(day, day.v2Sets)

  if (day.detailLoaded) day.detailRevision ??= day.revision
  else day.v2Sets = []
  touchRecordRevision(day)
  return day
}
