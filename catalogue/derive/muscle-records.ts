import { type MuscleShare, type StimulusRole, stimulusRoles } from '@/domain/catalog/drill-record'
import { type MuscleGroupRecord, weeklyStatuses } from '@/domain/catalog/muscle-group-record'
import type { MovementTraits } from '../exercise-source'
import type { CatalogueSource } from '../source'
import { entryOf } from './source-tables'

export function muscleRecords(source: CatalogueSource): MuscleGroupRecord[] {
  return Object.entries(source.muscles).map(([muscleKey, muscle], index) => ({
    id: muscle.id,
    muscleKey,
    label: muscle.name[0],
    stimulusAreaRole: muscle.role,
    scoringEnabled: true,
    visibleInMainFeedback: true,
    selectableAsGoal: muscle.isGoal,
    visibleInSelector: true,
    displayGroupKey: muscle.region,
    sortOrder: index + 1,
    fatigueProfileKey: muscle.fatigue,
    sessionSmax: muscle.sessionSets,
    tonnagePerSet: null,
    reference1Rm: null,
    weeklyThresholds: weeklyStatuses.map((weeklyStatus, band) => ({
      weeklyStatus,
      maxWeeklySetEquivalent: muscle.weeklySets[band] ?? null,
      sortOrder: band + 1,
    })),
    translations: { en: { label: muscle.name[0] }, no: { label: muscle.name[1] } },
  }))
}

/** A set counts in full for the muscle that limits it, and about half for one that helps in earnest. */
function usualStimulus(role: StimulusRole, percentage: number, isLead: boolean): number {
  if (role === 'primary') return isLead ? 1 : 0.8
  if (role === 'secondary') return percentage >= 15 ? 0.5 : 0.3
  return 0.15
}

export function muscleShares(
  source: CatalogueSource,
  { muscles, stimulus = {} }: Pick<MovementTraits, 'muscles' | 'stimulus'>,
): MuscleShare[] {
  const factors = new Map(Object.entries(stimulus))
  return stimulusRoles.flatMap((stimulusRole) =>
    Object.entries(muscles[stimulusRole]).map(([key, percentage], index) => ({
      muscleGroupId: entryOf(source.muscles, key).id,
      percentage,
      stimulusFactor: factors.get(key) ?? usualStimulus(stimulusRole, percentage, index === 0),
      stimulusRole,
    })),
  )
}
