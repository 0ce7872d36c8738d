import { convertLoadSpace } from '@/domain/units/load-modes'
import { drillLoadingOf } from '../drill-loading'
import { snapLoadToEquipment } from '../load-snapping'
import { enteredLoadWindow, hasAnyLoad, mapLoadWindow, withEnteredLoads } from '../load-target'
import type { ExercisePrescriptionInput, InjuryContext } from '../prescription-input-types'
import type { LoadTarget, PrescriptionTarget, SafetyState } from '../prescription-types'

const severityByState: Readonly<Record<SafetyState, number>> = {
  clear: 0,
  reload_adjusted: 1,
  rest_blocked: 2,
  unknown: 2,
}
const stateByInjury = { clear: 'clear', reload: 'reload_adjusted', rest: 'rest_blocked' } as const

const reloadCeiling = { workSets: 1, rirMin: 5, rirMax: 7, loadFactor: 0.6, assistanceFactor: 1.5 } as const

export function safetyStateOf({ state, relevantState }: InjuryContext): SafetyState {
  return state === 'complete' ? stateByInjury[relevantState] : 'unknown'
}

export function isStricterSafety(state: SafetyState, than: SafetyState): boolean {
  return severityByState[state] > severityByState[than]
}

/** The load for a muscle that is being built up again: less weight, or more assistance. */
export function reduceLoadForReload(input: ExercisePrescriptionInput, load: LoadTarget | null): LoadTarget | null {
  if (!load) return null
  const { model, workingSpace, context } = drillLoadingOf(input)
  const factor = load.mode === 'assistance' ? reloadCeiling.assistanceFactor : reloadCeiling.loadFactor
  const reduced = mapLoadWindow(enteredLoadWindow(load), (kg) => {
    const currentTotalLoadKg = convertLoadSpace(kg * factor, 'input', workingSpace, model)
    const snapped = snapLoadToEquipment({ currentTotalLoadKg, targetLoadContext: context })
    return convertLoadSpace(snapped?.totalLoadKg, workingSpace, 'input', model)
  })
  return hasAnyLoad(reduced) ? withEnteredLoads(load, reduced) : null
}

/** One light set, far from failure. */
export function applyReloadCeiling(input: ExercisePrescriptionInput, target: PrescriptionTarget): PrescriptionTarget {
  const atLeast = (rir: number | null, least: number) => (rir === null ? null : Math.max(least, rir))
  const load = reduceLoadForReload(input, target.load)
  return {
    ...target,
    plannedWorkSetCount: Math.min(reloadCeiling.workSets, target.plannedWorkSetCount),
    targetRirMin: atLeast(target.targetRirMin, reloadCeiling.rirMin),
    targetRirMax: atLeast(target.targetRirMax, reloadCeiling.rirMax),
    load,
    manualStartLoadRequired: target.manualStartLoadRequired || (target.load !== null && load === null),
  }
}
