import { repetitionsText } from '@/domain/naming/counted-words'
import { bodyweightLoadText } from '@/domain/sets/bodyweight-load-text'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { totalLoadKg } from '@/domain/units/load-value'
import { weightDistanceTime, weightReps } from '@/domain/units/unit-ids'
import { drillAsEntered } from '@/domain/units/weight-display-choice'
import { translate } from '@/services/i18n/translate'
import {
  createDrillWeightTexts,
  type DrillWeightTexts,
  drillWeightUnit,
  isDoneOnBar,
} from '@/widgets/drills/drill-weight-texts'
import type { ResultContext } from './result-context'

/** In the unit of the summary's training location. */
export function summaryWeightTexts(drillId: number, context: ResultContext): DrillWeightTexts {
  const drill = context.drillOf(drillId)
  const shown = drillAsEntered(drill, context.profile?.weightDisplayMode, context.equipmentCatalog)
  return createDrillWeightTexts(shown, drillWeightUnit(drill, context), context.locale, isDoneOnBar(drill, context))
}

function loggedRepetitions(set: LoggedSet, { locale }: ResultContext): string {
  const repetitions = Math.round(set.repetitions ?? 0)
  return repetitions > 0 ? repetitionsText(repetitions, { locale, translate }) : ''
}

/** "100 kg × 8 reps", and for a dip "BW × 8 reps". */
export function recordSetLabel(set: LoggedSet, context: ResultContext): string {
  const weights = summaryWeightTexts(set.drillId, context)
  const wording = { locale: context.locale, translate }
  const weight =
    bodyweightLoadText(set, context.drillOf(set.drillId), weights.unit, wording) ??
    weights.roundedOrZero(totalLoadKg(set))
  return [weight, loggedRepetitions(set, context)].filter(Boolean).join(' × ')
}

/** As a record is written, but without a weight for work that is not tracked by one. */
export function finaleSetLabel(set: LoggedSet | null, context: ResultContext): string {
  if (set?.unitId === weightReps || set?.unitId === weightDistanceTime) return recordSetLabel(set, context)
  return (set && loggedRepetitions(set, context)) || translate('day.summary.programFinale.notLogged')
}
