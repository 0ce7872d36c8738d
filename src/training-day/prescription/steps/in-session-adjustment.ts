import { clamp } from '@/domain/basics/numbers'
import { isPositiveNumber } from '@/domain/basics/unknown-values'
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import { pickAchievableLoad, pickAchievableLoadByMode } from '@/domain/equipment/loads/load-picking'
import type { CapacityBand, RepRange, ResponsibleLoad, TargetRir } from '@/domain/prescription/prescription-types'
import { repsToFailure } from '@/domain/prescription/reps-at-load'
import { buildRepLoadSuggestions } from '@/domain/prescription/set-load-target'
import { equipmentSlackReps } from '@/domain/prescription/set-target-reps'
import { weightForRepMax } from '@/domain/sets/one-rep-max'
import { isWarmupSet, maxAskedRepetitions, maxTellingRir, warmupRir } from '@/domain/sets/rir-scale'
import { convertLoadSpace, resolveLoadMode } from '@/domain/units/load-modes'
import { loadToleranceKg, typedToleranceKg } from '@/domain/units/load-value'
import { midpointReps } from '@/planning/programs/program-loads'
import { type DrillLoading, drillLoadingOf } from '../drill-loading'
import { snapLoadForRepetitions } from '../load-snapping'
import { convertLoadWindow, enteredLoadWindow, hasAnyLoad, loadTargetRange } from '../load-target'
import { completedWorkSetsOf, effectiveLoadKg, performedSetsOfExercise } from '../performed-sets'
import type { DayObservation, ExercisePrescriptionInput } from '../prescription-input-types'
import type { CapacityState, LoadTarget, SafetyState, WorkStep } from '../prescription-types'
import { isSameLoadWindow } from '../targets/equipment-fit'
import { completeRirRange, isDeload, plannedLoadWindow } from '../targets/planned-exercise'
import { choosesAddedLoad, repeatAddedLoad, repetitionsWithAddedLoad } from './added-load'
import { bandAround, rangeForRepetitions, rangeInProportion, usualRepRange } from './step-rep-ranges'
import { leastLoadKg, type TodaysStrength } from './todays-strength'

const latestFirst = (sets: readonly DayObservation[]) =>
  sets.toSorted((first, second) => second.setNumber - first.setNumber)

/**
 * History's band, widened to hold what today has shown. Without such a set it is the one that the plan was scaled to, and
 * only a settled capacity moves a plan.
 */
function todaysCapacityBand(
  today: TodaysStrength | null,
  { state, summary }: CapacityState,
  loadShare: number,
  hasPlannedLoad: boolean,
): CapacityBand | null {
  if (today === null) {
    return summary && (state === 'ready' || !hasPlannedLoad)
      ? bandAround(loadShare * summary.capacityOneRm, summary)
      : null
  }
  return {
    capacityOneRm: today.oneRepMax,
    capacityOneRmMin: Math.min(today.oneRepMax, summary?.capacityOneRmMin ?? Infinity),
    capacityOneRmMax: Math.max(today.oneRepMaxUpTo, summary?.capacityOneRmMax ?? 0),
  }
}

const singleLoad = (kg: number): ResponsibleLoad => ({
  suggestedWeight: kg,
  responsibleWeightMin: kg,
  responsibleWeightMax: kg,
})

/** The load that the equipment has nearest to the wanted one, and the next below that. */
function loadsInstead(
  repetitions: number,
  targetRir: number,
  { capacityOneRm }: CapacityBand,
  { snapEquipment, workingSpace, model, context, prescribedDrill }: DrillLoading,
): number[] {
  const nearest = snapLoadForRepetitions({ ...snapEquipment, capacityOneRm, repetitions, targetRir })
  const wantedKg = weightForRepMax(repetitions + targetRir, capacityOneRm)
  return [
    convertLoadSpace(nearest?.totalLoadKg, workingSpace, 'effective', model),
    pickAchievableLoadByMode(wantedKg, prescribedDrill.minimumSuggestedWeight, wantedKg, context, model),
  ].filter(isPositiveNumber)
}

/** As many as the capacity allows at the load with that reserve. */
function repetitionsToAsk(kg: number, targetRir: number, { capacityOneRm }: CapacityBand): number {
  const possible = repsToFailure(capacityOneRm, kg, maxAskedRepetitions + warmupRir)
  return clamp(Math.round(possible - targetRir), 0, maxAskedRepetitions)
}

/** The next load that the equipment has above one, if it still allows so many repetitions. */
function nextLoadAllowing(
  repetitions: number,
  aboveKg: number,
  targetRir: number,
  { capacityOneRm }: CapacityBand,
  { context, model }: DrillLoading,
): number | null {
  const leastKg = aboveKg + typedToleranceKg
  const mostKg = weightForRepMax(repetitions + targetRir, capacityOneRm)
  return mostKg > leastKg ? pickAchievableLoadByMode(leastKg, leastKg, mostKg, context, model) : null
}

/**
 * A responsible load for the repetitions. After a set that was weaker than ever, only loads above the wanted one count
 * as responsible, and where the next dumbbell is much heavier, that would leave two repetitions of eight. Then a lighter
 * one is taken. It asks for as many as it allows, unless that is more than twice the repetitions, and the heavier one
 * allows more than half. The load in hand is only put down for a lighter one that comes nearer to the repetitions, and for
 * a heavier one that allows what is asked. Where a load allows more than the range holds, the next one is taken if it fits
 * the range.
 */
function suggestLoad(
  repetitions: number,
  range: RepRange,
  usualRepMin: number,
  targetRir: number,
  band: CapacityBand,
  loading: DrillLoading,
  inHandKg: number | null,
): ResponsibleLoad | null {
  const repsAt = (kg: number) => repetitionsToAsk(kg, targetRir, band)
  const isStepUp = (kg: number) => inHandKg !== null && kg > inHandKg + typedToleranceKg
  const isEnough = (kg: number) =>
    repsAt(kg) >= Math.min(repetitions - (isStepUp(kg) ? 0 : equipmentSlackReps), usualRepMin)

  const [responsible] = buildRepLoadSuggestions({
    ...loading.prescribedDrill,
    summary: band,
    repetitions: [repetitions],
    targetRir,
  })
  const isFitting = responsible !== undefined && isEnough(responsible.suggestedWeight)
  const allowedRepetitions = isFitting ? repsAt(responsible.suggestedWeight) : 0
  const heavierInRangeKg =
    allowedRepetitions > range.repMax + equipmentSlackReps
      ? nextLoadAllowing(range.repMin, responsible?.suggestedWeight ?? 0, targetRir, band, loading)
      : null
  if (heavierInRangeKg !== null) return singleLoad(heavierInRangeKg)
  if (isFitting && allowedRepetitions <= 2 * repetitions) return responsible

  const others = loadsInstead(repetitions, targetRir, band, loading)
  const all = responsible ? [responsible.suggestedWeight, ...others] : others
  const lighterKg = all.find(isEnough)
  const heavierKg = (isFitting ? others : all)[0] ?? lighterKg
  if (heavierKg === undefined) return null
  const isInHand = inHandKg !== null && Math.abs(heavierKg - inHandKg) <= typedToleranceKg
  const isTooLight =
    lighterKg === undefined ||
    (repsAt(lighterKg) > 2 * repetitions && repsAt(heavierKg) > repetitions / 2) ||
    (isInHand && repsAt(lighterKg) / repetitions >= repetitions / repsAt(heavierKg))
  return singleLoad(isTooLight ? heavierKg : lighterKg)
}

/** A window as wide as the step's own around the suggested load, within the responsible loads. */
function recentreLoad(load: LoadTarget | null, suggestion: ResponsibleLoad, loading: DrillLoading): LoadTarget | null {
  const responsible = convertLoadWindow(
    {
      minimumKg: suggestion.responsibleWeightMin,
      maximumKg: suggestion.responsibleWeightMax,
      suggestedKg: suggestion.suggestedWeight,
    },
    'effective',
    loading.workingSpace,
    loading.model,
  )
  const wantedKg = responsible.suggestedKg
  if (wantedKg === null) return null
  // An assistance in pounds comes back from the effective load a little off the stack's own, which then seems to lie below.
  const nearestKg = roundToAchievableLoad(wantedKg, loading.context)
  const isAchievable = nearestKg !== null && Math.abs(nearestKg - wantedKg) <= typedToleranceKg
  const centreKg = isAchievable ? nearestKg : wantedKg

  const old = loadTargetRange(load)
  const reach = old ? (old.max - old.min) / 2 : 0
  const minimumKg = pickAchievableLoad(centreKg - reach, responsible.minimumKg, centreKg, loading.context) ?? centreKg
  const maximumKg = pickAchievableLoad(centreKg + reach, centreKg, responsible.maximumKg, loading.context) ?? centreKg
  const recentred = loading.targetOf({ minimumKg, maximumKg, suggestedKg: centreKg })
  const isUnchanged = load && recentred && isSameLoadWindow(enteredLoadWindow(load), enteredLoadWindow(recentred))
  return isUnchanged ? load : recentred
}

/**
 * A plan's load is that for the middle of its range. Otherwise the sets go on from what the telling one was like, as far as
 * is asked for. After a set that was broken off, its own few repetitions would ask for a heavier load.
 */
function aimedRepetitions({ repMin, repMax }: RepRange, strength: TodaysStrength | null, isPlanned: boolean): number {
  return strength && !isPlanned ? clamp(strength.repetitions, repMin, repMax) : midpointReps(repMin, repMax)
}

/** A reserve anywhere in the asked range is right, and is counted on for the next set. */
function reserveToKeep({ targetRirMin, targetRirMax, targetRirCenter }: TargetRir, strength: TodaysStrength | null) {
  const isAsAsked = strength && strength.reserve >= targetRirMin && strength.reserve <= targetRirMax
  return isAsAsked ? strength.reserve : targetRirCenter
}

/** A set to the last repetition leaves about two fewer for the next one. */
const lostToLastRepetition = 2

/**
 * What the next load must leave. Where a set used up a reserve that was to be kept, the same load would fall short. The
 * repetitions to ask for don't follow this: they would sink set by set for who always says "0 left".
 */
function reserveForLoad(targetRir: number, strength: TodaysStrength | null): number {
  const isUsedUp = strength?.reserve === 0 && targetRir > 0
  return isUsedUp ? Math.max(targetRir, lostToLastRepetition) : targetRir
}

/**
 * The lightest load that left less than asked today. One with more repetitions than usual was too long, not too heavy. As
 * soon as a set leaves more than asked, nothing is too heavy any more.
 */
function tooHeavyToday(
  input: ExercisePrescriptionInput,
  { targetRirMax, targetRirCenter }: TargetRir,
  strength: TodaysStrength | null,
  loading: DrillLoading,
): number {
  if (strength && strength.reserve > targetRirMax) return Infinity
  const mostReps = usualRepRange(input)?.repMax ?? Infinity
  const tooHeavy = completedWorkSetsOf(input).filter(
    ({ rir, repetitions }) => rir !== null && rir < targetRirCenter && (repetitions ?? 0) <= mostReps,
  )
  return Math.min(...tooHeavy.map((set) => effectiveLoadKg(set, input, loading)))
}

function hasRepRange(step: WorkStep): step is WorkStep & RepRange {
  return step.repMin !== null && step.repMax !== null
}

/**
 * Whether no plan holds the lifter to a load. A program names no weight for a drill that has taken another's place, and a
 * saved workout none for several locations: what they ask for at first is worked out from history. In an easier week less
 * than planned will do.
 */
function isLoadLeftOpen(input: ExercisePrescriptionInput, step: WorkStep | undefined): boolean {
  const { drill, source } = input
  if (source.kind === 'free_session' || step?.load === null || choosesAddedLoad(input)) return true
  return (
    resolveLoadMode(drill) !== 'bodyweight' &&
    (isDeload(source) || !hasAnyLoad(plannedLoadWindow(source.plannedExercise)))
  )
}

/**
 * In a free session, after a far too easy or a failed set, and where the plan knows no load, what is still to do follows
 * today's sets. Any other plan is held on to.
 */
export function followsTodaysSets(
  input: ExercisePrescriptionInput,
  [first]: readonly WorkStep[],
  completedCount: number,
  strength: TodaysStrength | null,
): boolean {
  if (strength?.outgrewPlan || strength?.failedPlan) return true
  return completedCount > 0 && isLoadLeftOpen(input, first)
}

/** The steps after the completed ones. */
export function adjustRemainingStepsInSession(
  input: ExercisePrescriptionInput,
  steps: readonly WorkStep[],
  completedCount: number,
  capacity: CapacityState,
  safetyState: SafetyState,
  strength: TodaysStrength | null,
): WorkStep[] {
  const remaining = steps.slice(completedCount)
  if (!followsTodaysSets(input, steps, completedCount, strength) || safetyState !== 'clear') return remaining
  const rir = remaining[0] && completeRirRange(remaining[0])
  if (!rir || !remaining.every(hasRepRange)) return remaining

  const loading = drillLoadingOf(input)
  const band = todaysCapacityBand(strength, capacity, input.loadShare, remaining[0]?.load !== null)
  if (!band) return remaining
  // An easier week leaves much in reserve on purpose: the weight stays light, and the repetitions only follow what was shown.
  const isEasierWeek = isDeload(input.source)
  const shown = isEasierWeek && strength ? { ...band, capacityOneRm: strength.shownOneRepMax } : band
  const [lastSet] = latestFirst(completedWorkSetsOf(input))
  const inHandKg = lastSet ? effectiveLoadKg(lastSet, input, loading) : null
  // A far too easy set counts as a warm-up, but what hung on the body in it is there to be taken again.
  const [latest] = latestFirst(performedSetsOfExercise(input))
  const addedLoad = (lastSet ?? latest)?.addonLoad
  const targetRir = reserveToKeep(rir, strength)
  const loadRir = reserveForLoad(targetRir, strength)
  const latestKg = latest ? effectiveLoadKg(latest, input, loading) : 0
  const possibleAgain = repetitionsToAsk(latestKg, targetRir, band)
  // It didn't count, so the same must not be asked for again.
  const tooEasyKg = strength?.outgrewPlan && isWarmupSet(latest) ? latestKg : null
  const usualRepMin = usualRepRange(input)?.repMin ?? Infinity
  const tooHeavyKg = tooHeavyToday(input, rir, strength, loading)
  // A light set to warm up, say.
  const showsNothing = strength === null && latest !== undefined && (latest.rir ?? 0) > maxTellingRir
  return remaining.map((step) => {
    const isPlanned = !isLoadLeftOpen(input, step)
    const aimed = aimedRepetitions(step, strength, isPlanned)
    // The latest load needs no lighter one as long as it allows the least that the exercise asks for as a rule.
    const isEnoughAgain = possibleAgain >= Math.min(step.repMin, usualRepMin)
    const repetitions = isEnoughAgain ? Math.min(possibleAgain, aimed) : aimed
    // Only for a plan's own load its range has a middle to keep to. Otherwise any repetitions of the range will do.
    const aim = isPlanned ? { repMin: repetitions, repMax: repetitions } : step
    const rangeFor = (possible: number, kg: number) => {
      const range = rangeForRepetitions(possible, step, aim)
      const isSameAgain = range === step && tooEasyKg !== null && Math.abs(kg - tooEasyKg) <= typedToleranceKg
      if (!isSameAgain) return range
      const more = Math.max(possible, midpointReps(step.repMin, step.repMax) + 1)
      return rangeInProportion({ repMin: more, repMax: more }, step)
    }
    const fewest = repetitionsWithAddedLoad(input, step)
    const repeated = repeatAddedLoad(input, addedLoad, fewest, targetRir, shown, loading)
    if (repeated) return { ...step, ...rangeFor(repeated.repetitions, latestKg), load: repeated.load }
    const suggested = suggestLoad(repetitions, step, usualRepMin, loadRir, band, loading, inHandKg)
    const nextKg = suggested?.suggestedWeight ?? 0
    // Nothing heavier follows a set that left less than asked, and its load isn't gone back to from a lighter one.
    const isTooHeavy =
      inHandKg !== null && nextKg > inHandKg + typedToleranceKg && nextKg >= tooHeavyKg - typedToleranceKg
    // After a much lighter set there is room below the load that was too heavy.
    const mostKg = Math.max(inHandKg ?? 0, tooHeavyKg - 2 * typedToleranceKg)
    const wanted = isTooHeavy
      ? singleLoad(pickAchievableLoadByMode(mostKg, inHandKg, mostKg, loading.context, loading.model) ?? inHandKg)
      : suggested
    const plannedKg = leastLoadKg(step, loading) ?? Infinity
    // Only who has outgrown a plan gets more than it asks for. After a failed set it holds where nothing lighter exists.
    const isLighter = wanted !== null && wanted.suggestedWeight < plannedKg - loadToleranceKg
    if ((isPlanned || (isEasierWeek && step.load)) && !strength?.outgrewPlan && !(strength && isLighter)) return step
    if (step.load && showsNothing) return step
    if (!wanted) return { ...step, load: null }
    const keepsPlannedLoad = isEasierWeek && !isLighter
    const suggestion = keepsPlannedLoad ? singleLoad(plannedKg) : wanted
    const kg = suggestion.suggestedWeight
    const possible = keepsPlannedLoad
      ? Math.max(repetitions, repetitionsToAsk(kg, targetRir, shown))
      : repetitionsToAsk(kg, targetRir, band)
    return { ...step, ...rangeFor(possible, kg), load: recentreLoad(step.load, suggestion, loading) }
  })
}
