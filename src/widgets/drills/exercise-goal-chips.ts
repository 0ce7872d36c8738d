import { isFiniteNumber } from '@/domain/basics/unknown-values'
import { formatRange } from '@/domain/units/range-format'
import { currentLocale } from '@/services/i18n/translate'
import { formatRirLabel } from '../sets/rir-labels'

export type ExerciseGoalChip = { kind: 'text'; label: string } | { kind: 'rir'; label: string; rir: number }

/** A pill after an exercise's title; a "modifier" stands out from the other kinds. */
export interface ExerciseTitleBadge {
  kind: string
  label: string
}

interface ExerciseGoal {
  goalText?: string | null
  sets?: number | null
  repMin?: number | null
  repMax?: number | null
  targetRir?: number | null
}

/** "3 sett · 8–12 reps · RIR 2" as chips, unless a goal text stands for the whole line. */
export function exerciseGoalChips({ goalText, sets, repMin, repMax, targetRir }: ExerciseGoal): ExerciseGoalChip[] {
  if (goalText) return [{ kind: 'text', label: goalText }]
  const chips: ExerciseGoalChip[] = []
  const range = formatRange(repMin, repMax, currentLocale.value)
  if (isFiniteNumber(sets) && sets > 0) chips.push({ kind: 'text', label: `${sets} sett` })
  if (range) chips.push({ kind: 'text', label: `${range} reps` })
  if (isFiniteNumber(targetRir)) {
    chips.push({ kind: 'rir', label: formatRirLabel(targetRir, { variant: 'standard' }), rir: targetRir })
  }
  return chips
}
