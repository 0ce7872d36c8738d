import { activityFormats } from '@/domain/activity/activity-formats'
import { windowTotals } from '@/domain/activity/activity-rounds'
import type { ActivityUnitId } from '@/domain/activity/activity-types'
import { currentWording, translate } from '@/services/i18n/translate'
import { amountsByMuscle, compareMuscleNames, type InvolvedMuscle, type MuscleWork } from './involved-muscles'

const bases = {
  duration: { labelKey: 'day.summary.activityTotalDuration', format: 'duration' },
  loadDistance: { labelKey: 'day.summary.activityLoadDistance', format: 'loadDistance' },
  distance: { labelKey: 'day.summary.activityTotalDistance', format: 'distance' },
  repetitions: { labelKey: 'day.summary.activityTotalRepetitions', format: 'repetitions' },
  rounds: { labelKey: 'drill.roundTargetLabel', format: 'count' },
} as const

/** The first that was recorded at all is ranked by; failing all, the rounds. */
const preferredBases: Record<ActivityUnitId, (keyof typeof bases)[]> = {
  2: ['duration', 'distance'],
  3: ['loadDistance', 'duration', 'distance'],
  4: ['repetitions'],
  5: ['duration'],
  6: ['duration', 'repetitions'],
}

export interface MuscleRanking {
  basisLabel: string
  muscles: { id: number; name: string; amount: string }[]
}

/** The muscles of one category by how much of the last seven days' work fell on them. */
function rankMuscles(unitId: ActivityUnitId, entries: readonly MuscleWork[]) {
  const totals = windowTotals(
    unitId,
    entries.flatMap(({ rounds }) => rounds),
  )
  const basis = preferredBases[unitId].find((quantity) => totals[quantity] > 0) ?? 'rounds'
  const muscles = amountsByMuscle(entries, (rounds) => windowTotals(unitId, rounds)[basis]).sort(
    (first, second) => second.amount - first.amount || compareMuscleNames(first.muscle, second.muscle),
  )
  return { basis, muscles }
}

export function rankLandingMuscles(unitId: ActivityUnitId, entries: readonly MuscleWork[]): MuscleRanking {
  const { basis, muscles } = rankMuscles(unitId, entries)
  const format = activityFormats(currentWording())[bases[basis].format]
  return {
    basisLabel: translate(bases[basis].labelKey),
    muscles: muscles.map(({ muscle: { id, name }, amount }) => ({ id, name, amount: format(amount) })),
  }
}

/** The first two of the landing's list, for the home screen. */
export function topCategoryMuscles(unitId: ActivityUnitId, entries: readonly MuscleWork[]): InvolvedMuscle[] {
  return rankMuscles(unitId, entries)
    .muscles.slice(0, 2)
    .map(({ muscle }) => muscle)
}
