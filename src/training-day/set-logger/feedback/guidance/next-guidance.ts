import { clamp } from '@/domain/basics/numbers'
import { repetitionsText } from '@/domain/naming/counted-words'
import { warmupRir } from '@/domain/sets/rir-scale'
import { formatBodyweightRelativeLoad, type RelativeLoadKind } from '@/domain/units/bodyweight-load-labels'
import type { LoadMode } from '@/domain/units/load-modes'
import { roundToHundredths } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { formatRange } from '@/domain/units/range-format'
import type { ExercisePrescription } from '@/planning/prescription/prescription-types'
import { currentLocale, currentWording, translate } from '@/services/i18n/translate'
import { rirMidpoint } from '@/widgets/sets/rir-labels'
import type { SetLoggerDraft, SuggestionKind } from '../../drafts/draft-types'
import { confirmedValue, isFieldConfirmed } from '../../drafts/draft-values'
import type { LoggerSuggestionRow, SetLoggerRow } from '../../rows/row-types'
import { stepGuidance } from '../../rows/step-guidance'

interface NextGuidanceSummary {
  /** Such as "80 kg · 6–8 reps"; may be empty. */
  target: string
  targetRir: number | null
  kind: SuggestionKind | null
  /** The lifter has already entered something for the set. */
  userEntered: boolean
}

export interface NextGuidance extends NextGuidanceSummary {
  exerciseId: string
  /** The suggestion was worked out anew after the previous set. */
  adjusted: boolean
}

/** How the logger writes loads. */
export interface NextLoadContext {
  supportsLoad: boolean
  loadMode: LoadMode
  itemCount: number
  unitLabel: string
  suggestedLoadText: (row: LoggerSuggestionRow) => string
}

function nextSuggestionTargetRir(row: LoggerSuggestionRow): number | null {
  return row.suggestionKind === 'warmup' ? warmupRir : rirMidpoint(row.guidance.targetRirMin, row.guidance.targetRirMax)
}

function enteredLoadOf(draft: SetLoggerDraft | null, { supportsLoad, loadMode }: NextLoadContext): number | null {
  return supportsLoad ? confirmedValue(draft, loadMode === 'bodyweight' ? 'addonWeight' : 'weight') : null
}

function loadTextOf(row: LoggerSuggestionRow, context: NextLoadContext): string {
  const relative = (kind: RelativeLoadKind, text: string, load: number | null) =>
    formatBodyweightRelativeLoad(translate, kind, context.itemCount > 1 ? `${context.itemCount} × ${text}` : text, load)

  const entered = enteredLoadOf(row.draft, context)
  if (entered !== null) {
    const text = `${formatNumber(roundToHundredths(entered), currentLocale.value)} ${context.unitLabel}`
    if (context.loadMode === 'assisted') return relative('assistance', text, entered)
    return relative(context.loadMode === 'bodyweight' ? 'bodyweight_addon' : 'external_load', text, entered)
  }
  const { load } = stepGuidance(row.guidance, row.suggestionKind)
  if (!load) return ''
  const suggested = context.suggestedLoadText(row)
  return suggested === '–' ? '' : relative(load.mode, suggested, load.max)
}

function repetitionsTextOf(row: LoggerSuggestionRow): string {
  const { min, max } = stepGuidance(row.guidance, row.suggestionKind).repetitions
  const reps = confirmedValue(row.draft, 'repetitions') ?? formatRange(min, max, currentLocale.value)
  return reps === '' ? '' : repetitionsText(reps, currentWording())
}

function nextGuidanceSummary(row: LoggerSuggestionRow | null, context: NextLoadContext): NextGuidanceSummary {
  if (!row) return { target: '', targetRir: null, kind: null, userEntered: false }
  const { draft } = row
  return {
    target: [loadTextOf(row, context), repetitionsTextOf(row)].filter(Boolean).join(' · '),
    targetRir: nextSuggestionTargetRir(row),
    kind: row.suggestionKind,
    userEntered:
      enteredLoadOf(draft, context) !== null ||
      isFieldConfirmed(draft, 'repetitions') ||
      isFieldConfirmed(draft, 'rir'),
  }
}

export function nextGuidanceOf(
  prescription: ExercisePrescription | null,
  row: LoggerSuggestionRow | null,
  context: NextLoadContext,
): NextGuidance | null {
  if (prescription?.projectionState !== 'ready') return null
  const summary = nextGuidanceSummary(row, context)
  if (!summary.target && summary.targetRir === null) return null
  const adjusted = prescription.reasonCodes.some(
    (code) => code === 'in_session_load_adjusted' || code === 'in_session_repetitions_adjusted',
  )
  return { ...summary, exerciseId: `next:${row?.key ?? 'suggestion'}`, adjusted }
}

/** The step that a row's effort is judged against: its own, or the plan's next one for a set of the lifter's own. */
export function effortTargetStep(row: SetLoggerRow | null, prescription: ExercisePrescription | null) {
  if (row?.rowType === 'suggestion') return row.suggestionKind === 'work' ? row.guidance : null
  const { plannedWorkSteps: steps = [], completedWorkSetCount = 0 } = prescription ?? {}
  return steps[clamp(completedWorkSetCount, 0, steps.length - 1)] ?? null
}
