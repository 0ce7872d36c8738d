import type { TrainingDay } from '@/domain/training-days/training-day'
import { typedSetsOf } from '@/training-log/store/typed-sets'
import { hasKeptEdit } from '../set-logger/editor/kept-edits'
import type { DayDrillGroup } from './day-types'

/** The first exercise with something in its set editor. A live deck's open card is no such set. */
export function findUnsavedDrillId(day: TrainingDay | null, drillGroups: readonly DayDrillGroup[]): number | null {
  if (!day) return null
  const typedSets = typedSetsOf(day).filter((set) => set.editorOnly || day.entryMode === 'historical')
  const unsavedIds = [...typedSets, ...day.exercises.filter(hasKeptEdit)].map(({ drillId }) => drillId)
  return drillGroups.find(({ drillId }) => unsavedIds.includes(drillId))?.drillId ?? null
}
