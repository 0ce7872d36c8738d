import type { DrillRecord } from '@/domain/catalog/drill-record'
import { defaultStrengthPrescription, strengthPrescriptionOf } from '@/domain/plans/default-prescription'
import { freeInstanceOf } from '@/domain/plans/free-segments'
import type {
  ActiveProgramExercise,
  ActiveTemplateExercise,
  FreeSessionSegment,
} from '@/domain/plans/planned-exercise-types'
import type { DrillHistorySummary } from '@/domain/plans/snapshot-types'
import type { FreeSessionSuggestion, SuggestedExercise } from '@/domain/plans/suggestion-types'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import type { TrainingDay } from '@/domain/training-days/training-day'
import { buildSingleDrillSuggestion } from '@/planning/suggestion/generator/suggested-exercise'
import { isPureBodyweightDrill } from '../drill-loading'
import type { FreePlanSource, OptionalLoadChoice, PrescriptionSource } from '../prescription-input-types'
import {
  mergeDerivedSuggestion,
  shouldDeriveFromDrillHistory,
  stretchSetTargets,
  suggestionHasLoad,
} from './load-repair'

type PlanIdentity = Pick<PrescriptionSource, 'sourceExerciseInstanceId' | 'sourceRevision'>

export interface PlanSourceRequest {
  day: TrainingDay
  drill: DrillRecord
  optionalLoadMode: OptionalLoadChoice['mode']
  /** An earlier workout with the drill was reopened after the suggestion was made. */
  isHistoryCorrected: boolean
  /** Null without usable evidence. It is costly, and asked for only when the plan may need it. */
  summarizeHistory: () => DrillHistorySummary | null
  /** The sets that the lifter was shown of this plan, before they changed the equipment. */
  findFrozenSetCount: (plan: PlanIdentity) => number | null
}

export interface PlanSource {
  source: PrescriptionSource
  optionalLoadEquipmentKey: string | null
}

interface FreePlan {
  exercise: SuggestedExercise | null
  derivedForDrill: boolean
}

const noSuggestion = 'no-source'

function suggestionRevisionOf(suggestion: FreeSessionSuggestion | null): string {
  const suggestionId = suggestion?.suggestionId.trim()
  const generatedAt = suggestion?.generatedAt.trim()
  return suggestionId && generatedAt ? `${suggestionId}:${generatedAt}` : noSuggestion
}

/**
 * The suggested exercise, repaired from the drill's history when it has no load or one from sets that were corrected since,
 * or one from history alone.
 */
function freePlanOf(request: PlanSourceRequest, direct: SuggestedExercise | null): FreePlan {
  const asSuggested = { exercise: direct, derivedForDrill: false }
  const isAutomatic = request.optionalLoadMode === 'automatic'
  const directSuggestionHasLoad = suggestionHasLoad(direct) && !request.isHistoryCorrected
  if (isAutomatic && directSuggestionHasLoad) return asSuggested

  const history = request.summarizeHistory()
  const followsHistory = shouldDeriveFromDrillHistory({
    sessionMode: request.day.sessionMode,
    hasDirectSuggestion: direct !== null,
    hasExactDrillHistory: history !== null,
    directSuggestionHasLoad,
    exactDrillHistoryHasLoad: history?.historyStatus === 'ready_with_load',
  })
  const derived = followsHistory || !isAutomatic ? buildSingleDrillSuggestion(request.drill, history) : null
  if (!derived) return asSuggested
  return { exercise: direct ? mergeDerivedSuggestion(direct, derived) : derived, derivedForDrill: true }
}

/** What the lifter planned for the drill on this day goes before what was suggested. */
function freePlannedExercise(
  drill: DrillRecord,
  plan: SuggestedExercise | null,
  segment: FreeSessionSegment | undefined,
  frozenSetCount: number | null,
): SessionTemplateExercise | null {
  const segmentSets = segment?.sets ?? null
  const sets = segmentSets ?? frozenSetCount ?? plan?.sets
  if (sets === undefined) return null
  const setTargets = plan?.setTargets ?? []
  return {
    drillId: drill.id,
    optionalLoadEquipmentKey: isPureBodyweightDrill(drill) ? null : (plan?.optionalLoadEquipmentKey ?? null),
    drillLabel: drill.desc,
    unitId: drill.unitId,
    sets,
    repMin: segment?.repMin ?? plan?.repMin ?? null,
    repMax: segment?.repMax ?? plan?.repMax ?? null,
    targetRir: segment?.targetRir ?? plan?.targetRir ?? null,
    suggestedWeight: plan?.suggestedWeight ?? null,
    suggestedWeightMin: plan?.suggestedWeightMin ?? null,
    suggestedWeightMax: plan?.suggestedWeightMax ?? null,
    setTargets: stretchSetTargets(setTargets, segmentSets ?? frozenSetCount ?? 0).slice(0, segmentSets ?? undefined),
    suggestedRepetitions: null,
    suggestedMeter: null,
    suggestedMinute: null,
    suggestedSecond: null,
    loadConfidence: plan?.loadConfidence ?? 'none',
    historyStatus: plan?.historyStatus ?? 'new_to_user',
    recoveryStatus: plan?.recoveryStatus,
    reasonCodes: plan?.reasonCodes ?? [],
  }
}

function freeSessionSource(request: PlanSourceRequest): FreePlanSource {
  const { day, drill } = request
  const held = day.freeSessionExerciseSegments.findLast(({ drillId }) => drillId === drill.id)
  const segment = held && withFittingReps(held, drill)
  const suggestion = day.freeSessionSuggestion
  const direct = suggestion?.exercises.find(({ drillId }) => drillId === drill.id) ?? null
  const { exercise, derivedForDrill } = freePlanOf(request, direct)
  const sourceExerciseInstanceId = freeInstanceOf(day, drill.id)
  const suggestionRevision = suggestionRevisionOf(suggestion)
  const frozenSetCount = request.findFrozenSetCount({ sourceExerciseInstanceId, sourceRevision: suggestionRevision })
  const isRepaired = derivedForDrill && suggestionRevision !== noSuggestion
  return {
    kind: 'free_session',
    sourceExerciseInstanceId,
    sourceRevision: isRepaired ? `${suggestionRevision}:drill:${drill.id}:load-repair-v2` : suggestionRevision,
    suggestionId: suggestion?.suggestionId ?? null,
    plannedExercise: freePlannedExercise(drill, exercise, segment, frozenSetCount),
  }
}

const { repMax: mostOfFewReps } = strengthPrescriptionOf({ restProfileKey: 'few_reps' })

/**
 * A drill that took another's place keeps the repetitions that its slot was planned with, but not where they are far from what
 * suits it: ten Nordic curls in the place of leg curls, or four leg curls in the place of Nordic ones. What the other one had
 * come to since, as three pull-ups, says nothing of it.
 */
function withFittingReps<Exercise extends ActiveProgramExercise | ActiveTemplateExercise | FreeSessionSegment>(
  exercise: Exercise,
  drill: DrillRecord,
): Exercise {
  const usual = exercise.drillId === exercise.plannedDrillId ? null : defaultStrengthPrescription(drill)
  if (!usual) return exercise
  const isTooFew = usual.profile === 'isolation' && (exercise.repMax ?? usual.repMax) <= mostOfFewReps
  const isFarOff = usual.profile === 'few_reps' || isTooFew
  const { repMin, repMax } = isFarOff ? usual : exercise
  const reserve = isFarOff && { targetRir: usual.targetRir }
  return { ...exercise, ...reserve, repMin, repMax, nextRepMin: repMin, nextRepMax: repMax }
}

function plannedDaySource({ day, drill }: PlanSourceRequest): PrescriptionSource | null {
  const session = day.activeProgramSession
  const programExercise = session?.exercises.find(({ drillId }) => drillId === drill.id)
  if (session && programExercise) {
    const { sourceExerciseInstanceId, sourceRevision, loadTargetState } = programExercise
    return {
      kind: 'program',
      sourceExerciseInstanceId,
      sourceRevision,
      loadTargetState,
      session,
      plannedExercise: withFittingReps(programExercise, drill),
    }
  }
  const templateExercise = day.activeTemplateSession?.exercises.find(({ drillId }) => drillId === drill.id)
  if (!templateExercise) return null
  const { sourceExerciseInstanceId, sourceRevision, loadTargetState } = templateExercise
  const plannedExercise = withFittingReps(templateExercise, drill)
  return { kind: 'template', sourceExerciseInstanceId, sourceRevision, loadTargetState, plannedExercise }
}

/** The plan that the drill follows: the program's, the saved workout's, else the free session's. */
export function resolvePlanSource(request: PlanSourceRequest): PlanSource {
  const { drill, optionalLoadMode } = request
  const source = plannedDaySource(request) ?? freeSessionSource(request)
  const isAutomatic = optionalLoadMode === 'automatic'
  const followsPlannedKey = isAutomatic && source.kind !== 'program' && !isPureBodyweightDrill(drill)
  const optionalLoadEquipmentKey = followsPlannedKey ? (source.plannedExercise?.optionalLoadEquipmentKey ?? null) : null

  // Another optional load is another exercise to the anchors and the drafts.
  const optionalLoad = isAutomatic ? optionalLoadEquipmentKey : optionalLoadMode
  const sourceRevision = optionalLoad ? `${source.sourceRevision}:optional-load:${optionalLoad}` : source.sourceRevision
  return { source: { ...source, sourceRevision }, optionalLoadEquipmentKey }
}
