import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import { currentLocale } from '@/services/i18n/translate'

export type GoalMuscle = MuscleGroupRecord & { muscleKey: string }

/** Muscles that stand side by side, down the body. */
const neighbours: readonly (readonly string[])[] = [
  ['skulder', 'ovreRygg'],
  ['bryst', 'lats'],
  ['biceps', 'triceps'],
  ['underarmer'],
  ['mage', 'skraMage'],
  ['nedreRygg', 'rompe'],
  ['fremreLar', 'bakreLar'],
  ['adduktorer', 'abduktorer'],
  ['tibialis', 'legger'],
]

const positionOf = ({ sortOrder, id }: MuscleGroupRecord) => sortOrder ?? id

function isGoalMuscle(group: MuscleGroupRecord): group is GoalMuscle {
  const { muscleKey, selectableAsGoal, visibleInSelector, scoringEnabled } = group
  return Boolean(muscleKey) && ![selectableAsGoal, visibleInSelector, scoringEnabled].includes(false)
}

/** The muscles that a lifter can prioritise, in the catalogue's order. */
export function goalMuscles(groups: readonly MuscleGroupRecord[]): GoalMuscle[] {
  return groups
    .filter(isGoalMuscle)
    .sort((first, second) => positionOf(first) - positionOf(second) || first.id - second.id)
}

/** One or two muscles a row: first those with a place of their own, then all others in their order. */
export function muscleRows(muscles: readonly GoalMuscle[]): GoalMuscle[][] {
  const placed = neighbours.map((keys) => keys.flatMap((key) => muscles.filter(({ muscleKey }) => muscleKey === key)))
  const others = muscles.filter((muscle) => !placed.flat().includes(muscle))
  const pairs = others.flatMap((_, index) => (index % 2 === 0 ? [others.slice(index, index + 2)] : []))
  return [...placed, ...pairs].filter((row) => row.length > 0)
}

/** In the language of the app, also where exercises have another. */
export function muscleName(muscle: GoalMuscle): string {
  return muscleGroupLabel(muscle, currentLocale.value, muscle.label)
}
