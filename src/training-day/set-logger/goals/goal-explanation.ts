import { isPresent } from '@/domain/basics/lists'
import type { Translate } from '@/locales/message-types'
import type { ExercisePrescription, WorkSetGoal } from '@/planning/prescription/prescription-types'
import { rirTargetLabel } from '@/training-day/set-logger/rir/rir-target-label'
import { isPlanFullyLogged } from '@/training-day/set-logger/rows/logger-rows'
import type { SetLoggerRow } from '@/training-day/set-logger/rows/row-types'
import { formatRirMidpointLabel, goalReserveLabel, goalRirLabel, rirMidpoint } from '@/widgets/sets/rir-labels'

/** Today's suggestion in plain words. A text is empty when there is nothing to say. */
export interface GoalExplanation {
  /** Where the plan comes from, or why it is blocked or complete. */
  explanation: string
  warmupExplanation: string
  /** Why no load is suggested. */
  loadExplanation: string
  rirLabel: string
  rirInstruction: string
  /** How that effort feels in this movement. */
  rirExplanation: string
  /** How exactly the target is meant. */
  rirTargetExplanation: string
  progressionExplanation: readonly string[]
}

export interface GoalExplanationInput {
  rirGuidanceKey: string | null
  prescription: ExercisePrescription | null
  rows: readonly SetLoggerRow[]
  beforeExerciseStart: boolean
  warmupAvailable?: boolean
  supportsLoad: boolean
  suggestionsActive: boolean
  showCompletion: boolean
  blockedExplanation: string | null
  missingLoadExplanation: string
  deload: boolean
  translate: Translate
}

const nothingToExplain: GoalExplanation = {
  explanation: '',
  warmupExplanation: '',
  loadExplanation: '',
  rirLabel: '',
  rirInstruction: '',
  rirExplanation: '',
  rirTargetExplanation: '',
  progressionExplanation: [],
}

const progressionKeys = [
  'drill.setLoggerGoalProgressionReps',
  'drill.setLoggerGoalProgressionRir',
  'drill.setLoggerGoalProgressionSteps',
] as const

/** An easier set says too little about the lifter's strength to shape the next suggestion. */
const maxAdaptiveRir = 4

function nextGoalOf(prescription: ExercisePrescription, rows: readonly SetLoggerRow[]): WorkSetGoal {
  const steps = rows.flatMap((row) =>
    row.rowType === 'suggestion' && row.suggestionKind === 'work' ? [row.guidance] : [],
  )
  return (
    steps.find((step) => isPresent(step.targetRirMin)) ??
    prescription.remainingWorkSteps[0] ??
    prescription.continuationWorkStep ??
    prescription.effectiveTarget
  )
}

function freeSessionKey(prescription: ExercisePrescription, goal: WorkSetGoal, isLoadMissing: boolean) {
  const { reasonCodes, confidence } = prescription
  const hasWorkSets = prescription.completedWorkSetCount > 0
  const isAdjusted =
    reasonCodes.includes('in_session_load_adjusted') || reasonCodes.includes('in_session_repetitions_adjusted')
  if (rirMidpoint(goal.targetRirMin, goal.targetRirMax) === null) return 'drill.setLoggerGoalFreeSuggestion'
  if (isLoadMissing)
    return hasWorkSets ? 'drill.setLoggerGoalFreeSuggestionRir' : 'drill.setLoggerGoalFreeSuggestionRirNoLoad'
  if (hasWorkSets && isAdjusted) return 'drill.setLoggerGoalFreeSuggestionRirAdjusted'
  if (!hasWorkSets && confidence === 'low') return 'drill.setLoggerGoalFreeSuggestionRirLowConfidence'
  return (goal.targetRirMax ?? Infinity) <= maxAdaptiveRir
    ? 'drill.setLoggerGoalFreeSuggestionRirAdaptive'
    : 'drill.setLoggerGoalFreeSuggestionRir'
}

function sourceKey(prescription: ExercisePrescription, goal: WorkSetGoal, isLoadMissing: boolean, isDeload: boolean) {
  if (prescription.source === 'free_session') return freeSessionKey(prescription, goal, isLoadMissing)
  if (prescription.source === 'template') return 'drill.setLoggerGoalSavedWorkout'
  return isDeload ? 'drill.setLoggerGoalProgramDeload' : 'drill.setLoggerGoalProgram'
}

function warmupExplanationOf(prescription: ExercisePrescription, input: GoalExplanationInput): string {
  const { translate, warmupAvailable = true } = input
  if (!warmupAvailable || prescription.remainingWarmupSteps.length === 0) return ''
  const isFirstOfPattern = prescription.reasonCodes.includes('warmup:first_loaded_pattern_today')
  const reason = translate(
    isFirstOfPattern ? 'drill.setLoggerGoalWarmupFirstPattern' : 'drill.setLoggerGoalWarmupRecommended',
  )
  const hasLoggedSet = input.rows.some((row) => row.rowType === 'logged' && row.syncState !== 'failed')
  return input.beforeExerciseStart && !hasLoggedSet
    ? `${reason} ${translate('drill.setLoggerGoalWarmupStart')}`
    : reason
}

function rirInstructionOf({ source }: ExercisePrescription, rir: string, translate: Translate): string {
  if (!rir) return ''
  return translate(
    source === 'program' ? 'drill.setLoggerGoalEffortInstruction' : 'drill.setLoggerGoalEffortInstructionFlexible',
    { reserve: goalReserveLabel(rir, translate) },
  )
}

export function buildGoalExplanation(input: GoalExplanationInput): GoalExplanation {
  const { prescription, rows, deload, translate } = input
  if (!prescription || !input.suggestionsActive) return nothingToExplain
  if (input.blockedExplanation !== null) return { ...nothingToExplain, explanation: input.blockedExplanation }
  if (input.showCompletion && isPlanFullyLogged(prescription, rows)) {
    return { ...nothingToExplain, explanation: translate('drill.setLoggerSuggestionsComplete') }
  }

  const goal = nextGoalOf(prescription, rows)
  const { targetRirMin: min, targetRirMax: max } = goal
  const midpoint = rirMidpoint(min, max)
  const rirLabel = formatRirMidpointLabel(min, max)
  const isLoadMissing = input.supportsLoad && !goal.load
  return {
    explanation: translate(sourceKey(prescription, goal, isLoadMissing, deload)),
    warmupExplanation: warmupExplanationOf(prescription, input),
    loadExplanation: isLoadMissing ? input.missingLoadExplanation : '',
    rirLabel,
    rirInstruction: rirInstructionOf(prescription, rirLabel, translate),
    rirExplanation: rirTargetLabel(input.rirGuidanceKey, midpoint, midpoint, translate),
    rirTargetExplanation: goalRirLabel(min, max, translate),
    progressionExplanation:
      prescription.source === 'program' && !deload ? progressionKeys.map((key) => translate(key)) : [],
  }
}

const missingLoadKeys = {
  free_session: 'drill.setLoggerGoalLoadHistoryMissing',
  template: 'drill.setLoggerGoalLoadTemplateMissing',
  program: 'drill.setLoggerGoalLoadProgramMissing',
} as const

export function missingLoadExplanation(prescription: ExercisePrescription | null, translate: Translate): string {
  if (!prescription) return ''
  const { reasonCodes, source } = prescription
  if (reasonCodes.includes('machine_load_setup_missing')) return translate('drill.setLoggerGoalLoadSetupMissing')
  if (reasonCodes.includes('source_load_snapped_to_equipment'))
    return translate('drill.setLoggerGoalLoadNoEquipmentMatch')
  return translate(missingLoadKeys[source])
}

export function liveDeckSuggestionTitle(
  prescription: Pick<ExercisePrescription, 'source'> | null | undefined,
  isDeload: boolean,
  translate: Translate,
): string {
  if (prescription?.source === 'template') return translate('drill.liveDeckSuggestionTitleSavedWorkout')
  if (prescription?.source !== 'program') return translate('drill.liveDeckSuggestionsEnabled')
  return translate(isDeload ? 'drill.liveDeckSuggestionTitleDeload' : 'drill.liveDeckSuggestionTitleProgram')
}
