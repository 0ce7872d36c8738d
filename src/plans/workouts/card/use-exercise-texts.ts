/*
 * Puts an exercise's targets into one line of text. The tracking mode of its unit decides whether
 * the line speaks only of a range of repetitions or joins several parts. The pure function takes
 * the wording and the weight texts as arguments, and the composable supplies both, along with the
 * title, each time its returned function is called.
 */
import { isPresent } from '@/domain/basics/lists'
import { repetitionsText } from '@/domain/naming/counted-words'
import type { SessionTemplateExercise } from '@/domain/plans/template-types'
import { durationSecondsOf } from '@/domain/sets/logged-set'
import { formatDurationSeconds } from '@/domain/time/duration-format'
import { formatNumber } from '@/domain/units/number-format'
import { formatRange } from '@/domain/units/range-format'
import { trackingModeForUnit } from '@/domain/units/tracking-types'
import type { Wording } from '@/locales/message-types'
import { currentWording } from '@/services/i18n/translate'
import {
  createDrillWeightTexts,
  type DrillWeightTexts,
  useDrillWeightTextsOf,
} from '@/widgets/drills/drill-weight-texts'
import { useExerciseTitles } from '../../use-exercise-titles'

interface SummaryOptions {
  /** A new workout shows a distance as soon as there is one; of a saved one, 0 m says nothing. */
  showsZeroDistance?: boolean
  /** In kilograms unless given. */
  weights?: DrillWeightTexts | null
}

/** "8–12 reps", or "10 reps · 1:30 · 2×20 kg". Null without targets. */
export function templateSummaryDetail(
  exercise: SessionTemplateExercise,
  wording: Wording,
  { showsZeroDistance = false, weights }: SummaryOptions = {},
): string | null {
  const { repMin, repMax, suggestedRepetitions, suggestedMinute, suggestedSecond } = exercise
  const { suggestedMeter, suggestedWeight } = exercise
  const mode = trackingModeForUnit(exercise)
  const range = formatRange(repMin, repMax, wording.locale)
  // A strength exercise stops here, so a weight stored with it is not mentioned: 8–12 with 60 kg
  // reads "8–12 reps".
  if (mode === 'weight_reps') return range ? repetitionsText(range, wording) : null
  const isCounted = mode === 'reps_only' || mode === 'reps_time'
  // One suggested number goes before the range. In the modes that do not count, this is false and
  // drops out below.
  const repetitions = isCounted && (suggestedRepetitions ?? range)
  const seconds = durationSecondsOf({ minute: suggestedMinute, second: suggestedSecond })
  const hasDistance = isPresent(suggestedMeter) && (suggestedMeter > 0 || showsZeroDistance)
  // Each part is either a text or something falsy, and their order here is the order in the line:
  // 40 m with 20.41 kg reads "40 m · 20.5 kg".
  const parts = [
    repetitions && repetitionsText(repetitions, wording),
    seconds > 0 && formatDurationSeconds(seconds),
    hasDistance && `${formatNumber(suggestedMeter, wording.locale)} m`,
    isPresent(suggestedWeight) &&
      (weights ?? createDrillWeightTexts(null, 'kg', wording.locale)).roundedOrZero(suggestedWeight),
  ]
  // With no parts the joined text is empty, which becomes null so that callers have one sign for
  // "no targets".
  return parts.filter(Boolean).join(' · ') || null
}

/** Gives the function that says all that an exercise's card shows. */
export function useExerciseTexts(options?: Pick<SummaryOptions, 'showsZeroDistance'>) {
  const titleOf = useExerciseTitles()
  const weightsOf = useDrillWeightTextsOf()
  return (exercise: SessionTemplateExercise) => {
    const title = titleOf(exercise)
    // A drill that was not found gives null here, and the summary then falls back to kilograms.
    // The weight texts are read at each call, so they stay current.
    const weights = title.drill && weightsOf.value(title.drill)
    return {
      ...title,
      exercise,
      trackingMode: trackingModeForUnit(exercise),
      summaryDetail: templateSummaryDetail(exercise, currentWording(), { ...options, weights }),
    }
  }
}
