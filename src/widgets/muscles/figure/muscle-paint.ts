/*
 * Turns amounts per muscle into the fill, opacity and outline of each shape on the figure. Amounts
 * are first summed under the muscle that shows them, then reduced to one strength per muscle,
 * which picks a colour on the score ramp. Highlights go through the same aliases and can replace
 * the colour or strengthen the outline. Names passed to `paintMuscle` must already be those of the
 * figure's shapes.
 */
import { addCount } from '@/domain/basics/lists'
import { clamp, sumOf } from '@/domain/basics/numbers'
import type { DayMuscleScore, DayMuscleScores } from '@/domain/muscles/muscle-scores'
import { scoreRampColor, scoreRampEndColor, scoreRampStartColor } from '@/domain/sets/scores/score-ramp'

const muscleOverlayOpacity = 0.74
const figureRampExponent = 1.28

/** Muscles that have no shape of their own, and the one that shows them. */
const muscleKeyAliases: ReadonlyMap<string, string> = new Map([['traps', 'ovreRygg']])

export function figureMuscleOf(muscleKey: string): string {
  return muscleKeyAliases.get(muscleKey) ?? muscleKey
}

export type MuscleAmounts = Readonly<Record<string, number | null | undefined>>

export interface MuscleValues {
  loads: ReadonlyMap<string, number>
  scores: ReadonlyMap<string, number>
  stimuli: ReadonlyMap<string, number>
  /** The whole of which `loads` are shares. */
  totalHss: number
}

/**
 * Amounts that share a shape are added: traps 10 and ovreRygg 5 give ovreRygg 15. A null amount
 * counts as 0, while NaN and infinite ones are skipped, so that they can't spoil a sum.
 */
function sumByMuscle(amounts: MuscleAmounts = {}): Map<string, number> {
  const sums = new Map<string, number>()
  for (const [muscleKey, amount] of Object.entries(amounts)) {
    if (Number.isFinite(amount ?? 0)) addCount(sums, figureMuscleOf(muscleKey), amount ?? 0)
  }
  return sums
}

/**
 * Without `totalHss` the whole is 0, and `strengthOf` then takes a load as it stands instead of as
 * a share.
 */
export function muscleValuesOf(given: {
  loads?: MuscleAmounts
  scores?: MuscleAmounts
  stimuli?: MuscleAmounts
  totalHss?: number
}): MuscleValues {
  return {
    loads: sumByMuscle(given.loads),
    scores: sumByMuscle(given.scores),
    stimuli: sumByMuscle(given.stimuli),
    totalHss: given.totalHss ?? 0,
  }
}

/**
 * The whole is the sum of the loads kept here, so the shares of one session add up to 100 percent
 * when there is any load. A missing session gives empty maps and a whole of 0.
 */
export function muscleValuesOfSession(muscleScores: DayMuscleScores | null | undefined): MuscleValues {
  const sumsOf = (amountOf: (score: DayMuscleScore) => number) =>
    sumByMuscle(Object.fromEntries(Object.entries(muscleScores ?? {}).map(([key, score]) => [key, amountOf(score)])))
  const loads = sumsOf((score) => score.sessionHss)
  return {
    loads,
    scores: sumsOf((score) => score.normalizedScore),
    stimuli: sumsOf((score) => score.sessionStimulus),
    totalHss: sumOf(loads.values(), (load) => load),
  }
}

/** A score, even one of 0, beats the stimulus, and that beats the share of the load. */
function strengthOf(muscle: string, { loads, scores, stimuli, totalHss }: MuscleValues): number {
  // A load of 30 in a whole of 120 gives 25; with a whole of 0 it stays 30.
  const load = loads.get(muscle) ?? 0
  return scores.get(muscle) ?? stimuli.get(muscle) ?? (totalHss > 0 ? (load / totalHss) * 100 : load)
}

/** The muscles that are painted strongest, the strongest first. */
export function strongestMuscles(values: MuscleValues, count: number): string[] {
  // The set counts a muscle once even when several maps hold it. Sorting is stable, so equally
  // strong muscles keep this order: those with scores first, then stimuli, then loads.
  const muscles = new Set([values.scores, values.stimuli, values.loads].flatMap((amounts) => [...amounts.keys()]))
  // A muscle whose score is 0 is left out here, even if it has a load, because the score decides
  // its strength.
  return [...muscles]
    .map((muscle) => ({ muscle, strength: strengthOf(muscle, values) }))
    .filter(({ strength }) => strength > 0)
    .sort((a, b) => b.strength - a.strength)
    .slice(0, count)
    .map(({ muscle }) => muscle)
}

export interface MuscleHighlights {
  muscles: ReadonlySet<string>
  colors: ReadonlyMap<string, string>
}

export type MuscleColors = Readonly<Record<string, string | null | undefined>>

/**
 * Empty colours are dropped, so that the ramp colour still applies. When two keys lead to the same
 * shape, the later colour wins.
 */
export function muscleHighlightsOf(muscleKeys: readonly string[] = [], colors: MuscleColors = {}): MuscleHighlights {
  return {
    muscles: new Set(muscleKeys.map(figureMuscleOf)),
    colors: new Map(Object.entries(colors).flatMap(([key, color]) => (color ? [[figureMuscleOf(key), color]] : []))),
  }
}

export interface MusclePaint {
  fill: string
  fillOpacity: number
  outlineWidth: number
}

export function paintMuscle(muscle: string, values: MuscleValues, highlights: MuscleHighlights): MusclePaint {
  // One positive amount of any kind is enough. A muscle with a score of 0 and some load is
  // therefore painted, with the ramp colour for strength 0.
  const hasData = [values.stimuli, values.scores, values.loads].some((amounts) => (amounts.get(muscle) ?? 0) > 0)
  // Summed scores can pass 100, as 60 and 70 on one shape give 130, so the strength is held within
  // the ramp's range.
  const rampColor = hasData
    ? scoreRampColor(
        clamp(strengthOf(muscle, values), 0, 100),
        scoreRampStartColor,
        scoreRampEndColor,
        figureRampExponent,
      )
    : 'transparent'
  // A given colour beats the ramp, but it shows only for a muscle that has data or is highlighted:
  // otherwise the opacity below is 0.
  const fill = highlights.colors.get(muscle) ?? rampColor
  // Comes before the check for data, so a highlighted muscle without any still gets its wider
  // outline; unless a colour was given, its fill is transparent.
  if (highlights.muscles.has(muscle)) return { fill, fillOpacity: muscleOverlayOpacity, outlineWidth: 1.25 }
  return hasData
    ? { fill, fillOpacity: muscleOverlayOpacity, outlineWidth: 0.8 }
    : { fill, fillOpacity: 0, outlineWidth: 0 }
}
