import { isShownInFeedback } from '@/domain/activity/strength-volume'
import { isPresent } from '@/domain/basics/lists'
import { positiveOrZero } from '@/domain/basics/unknown-values'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { MuscleGroupRecord } from '@/domain/catalog/muscle-group-record'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { toIntlLocale } from '@/domain/units/number-format'
import { useCatalogStore } from '@/services/catalog/catalog-store'
import { muscleGroupLabel } from '@/services/catalog/presentation/catalog-labels'
import { currentLocale } from '@/services/i18n/translate'

const roleOrder = ['primary', 'secondary', 'stabilizer', 'unspecified'] as const

export interface InvolvedMuscle {
  /** Of the muscle group. */
  id: number
  name: string
  anatomicalPercentage: number
  role: (typeof roleOrder)[number]
}

export function compareMuscleNames(first: InvolvedMuscle, second: InvolvedMuscle): number {
  return first.name.localeCompare(second.name, toIntlLocale(currentLocale.value))
}

function compareByRoleAndName(first: InvolvedMuscle, second: InvolvedMuscle): number {
  return roleOrder.indexOf(first.role) - roleOrder.indexOf(second.role) || compareMuscleNames(first, second)
}

/** Empty for a group that lacks its key or its name. */
function usableName(group: MuscleGroupRecord): string {
  return group.muscleKey?.trim() ? muscleGroupLabel(group, currentLocale.value, group.label).trim() : ''
}

/** All or nothing: one muscle that can't be named empties the list, since a partial one would mislead. */
export function involvedMusclesOfDrill(drill: DrillRecord | null | undefined): InvolvedMuscle[] {
  const catalog = useCatalogStore()
  const muscles = new Map<number, InvolvedMuscle>()
  for (const { muscleGroupId: id, percentage, stimulusRole } of drill?.muscleGroups ?? []) {
    const group = catalog.getMuscleGroupById(id)
    if (group && !isShownInFeedback(group)) continue
    const name = group && usableName(group)
    if (!name) return []
    muscles.set(id, { id, name, anatomicalPercentage: positiveOrZero(percentage), role: stimulusRole ?? 'unspecified' })
  }
  return [...muscles.values()].sort(compareByRoleAndName)
}

export function musclesFromIds(ids: readonly number[]): InvolvedMuscle[] {
  const catalog = useCatalogStore()
  return ids
    .map((id): InvolvedMuscle | null => {
      const group = catalog.getMuscleGroupById(id)
      const name = group && isShownInFeedback(group) && usableName(group)
      return name ? { id, name, anatomicalPercentage: 0, role: 'unspecified' } : null
    })
    .filter(isPresent)
}

export interface MuscleWork {
  rounds: readonly LoggedSet[]
  involvedMuscles: readonly InvolvedMuscle[]
}

/** Shares each drill's amount out among its muscles by their percentages. Muscles that get nothing are left out. */
export function amountsByMuscle(
  entries: readonly MuscleWork[],
  amountOf: (rounds: readonly LoggedSet[]) => number,
): { muscle: InvolvedMuscle; amount: number }[] {
  const sums = new Map<number, { muscle: InvolvedMuscle; weighted: number }>()
  for (const { rounds, involvedMuscles } of entries) {
    const amount = amountOf(rounds)
    for (const muscle of involvedMuscles) {
      const sum = sums.get(muscle.id) ?? { muscle, weighted: 0 }
      sum.weighted += amount * muscle.anatomicalPercentage
      if (sum.weighted > 0) sums.set(muscle.id, sum)
    }
  }
  // Divided last, so that equal work stays exactly equal.
  return [...sums.values()].map(({ muscle, weighted }) => ({ muscle, amount: weighted / 100 }))
}
