import { canonicalHash } from '@/domain/basics/canonical-hash'
import { toAscendingIds } from '@/domain/basics/id-lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { InjuryContext } from '../prescription-input-types'

export interface InjuryStatus {
  hasLoaded: boolean
  hasLoadedFromBackend: boolean
  errorMessage: string | null
  restMuscleGroupIds: Iterable<number>
  reloadMuscleGroupIds: Iterable<number>
}

export function buildInjuryContext(drill: DrillRecord, injuries: InjuryStatus): InjuryContext {
  const worked = new Set(drill.muscleGroups.map((row) => row.muscleGroupId))
  const amongWorked = (ids: Iterable<number>) => toAscendingIds([...ids].filter((id) => worked.has(id)))
  const rest = amongWorked(injuries.restMuscleGroupIds)
  const reload = amongWorked(injuries.reloadMuscleGroupIds)
  const stateWithoutRest = reload.length > 0 ? 'reload' : 'clear'
  const relevantState = rest.length > 0 ? 'rest' : stateWithoutRest
  if (!injuries.hasLoaded) {
    return {
      state: injuries.errorMessage ? 'invalid' : 'missing',
      relevantState,
      relevantContextHash: null,
      freshness: 'partial',
    }
  }
  return {
    state: 'complete',
    relevantState,
    relevantContextHash: canonicalHash({ rest, reload }),
    freshness: injuries.hasLoadedFromBackend ? 'fresh' : 'cached',
  }
}
