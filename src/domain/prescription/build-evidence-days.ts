import { groupBy } from '../basics/lists'
import { isPositiveNumber } from '../basics/unknown-values'
import type { LoggedSet } from '../sets/logged-set'
import { estimateSetOneRepMax } from '../sets/one-rep-max'
import { listWorkOfPlan } from '../sets/work-of-plan'
import { totalLoadKg } from '../units/load-value'
import { withoutLoneDoubts } from './doubted-sets'
import { compareEvidenceDays, type EvidenceDay } from './evidence-days'
import { setEvidenceWeight } from './evidence-weights'

export type EvidenceSet = Pick<
  LoggedSet,
  'dayId' | 'date' | 'repetitions' | 'load' | 'addonLoad' | 'setNumber' | 'rir' | 'hss' | 'anomalyReview'
>

type BestSet = Pick<EvidenceDay, 'repetitions' | 'totalWeightKg' | 'rir' | 'hss' | 'capacityOneRm'>

/** The most trustworthy set, which need not be the heaviest. */
function pickBestSet(workSets: readonly EvidenceSet[]): BestSet {
  let best: BestSet = { repetitions: null, totalWeightKg: null, rir: null, hss: null, capacityOneRm: null }
  let bestWeight = 0
  const lifts = workSets.map((set) => {
    const { repetitions, rir, hss, anomalyReview } = set
    const totalWeightKg = totalLoadKg(set)
    const oneRepMax = estimateSetOneRepMax({ repetitions, totalWeightKg, rir })
    return { repetitions, totalWeightKg, rir, hss, anomalyReview, oneRepMax }
  })
  for (const lift of withoutLoneDoubts(lifts)) {
    const weight = setEvidenceWeight(lift)
    if (weight <= bestWeight || lift.oneRepMax === null) continue
    const { repetitions, totalWeightKg, rir, hss, oneRepMax: capacityOneRm } = lift
    best = { repetitions, totalWeightKg, rir, hss, capacityOneRm }
    bestWeight = weight
  }
  return best
}

/** One drill's sets as evidence days, most recent first. Leave out sets whose synchronisation failed. */
export function buildEvidenceDays(
  sets: readonly EvidenceSet[],
  dayRevisions?: ReadonlyMap<string, number>,
): EvidenceDay[] {
  const loadedSets = sets.filter((set) => set.date && isPositiveNumber(set.repetitions) && totalLoadKg(set) > 0)
  const days: EvidenceDay[] = []
  for (const [dayId, setsOfDay] of groupBy(loadedSets, (set) => set.dayId)) {
    setsOfDay.sort((first, second) => first.setNumber - second.setNumber)
    const date = setsOfDay[0]?.date
    const workSets = listWorkOfPlan(setsOfDay)
    if (!dayId || !date || workSets.length === 0) continue
    const sourceDayRevision = Math.max(0, dayRevisions?.get(dayId) ?? 0)
    days.push({ dayId, date, sourceDayRevision, ...pickBestSet(workSets), workSetCount: workSets.length })
  }
  return days.sort(compareEvidenceDays)
}
