/*
 * Tests each weighted drill by asking which load the location's equipment can reach for an empty
 * barbell's weight, and collects the ids of those that fall short.
 */
import { roundToAchievableLoad } from '@/domain/equipment/loads/achievable-loads'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { loadToleranceKg } from '@/domain/units/load-value'
import { type LocationLoadOptions, programLoadContext } from '@/planning/progression/load-steps'
import type { ProgramDrill } from '../program-drill'
import { exerciseFieldsOf } from '../session-exercise'

const emptyBarbellKg = 20

/** The drills whose weights end so early that a pair of them is lighter than an empty barbell. */
export function findLightDrillIds(drills: readonly ProgramDrill[], options: LocationLoadOptions): Set<number> {
  const isLight = (drill: ProgramDrill) => {
    if (resolveLoadMode(drill) !== 'weight') return false
    // The count comes after the spread so that it overrides the context's own.
    const context = { ...programLoadContext(exerciseFieldsOf(drill), options), defaultEquipmentCount: 2 }
    // Rounding up should reach 20 kg or more, so a lower result, say 16, means that the weights
    // end there. Null does not count as light.
    const kg = roundToAchievableLoad(emptyBarbellKg, context, 'up')
    return kg !== null && kg < emptyBarbellKg - loadToleranceKg
  }
  return new Set(drills.filter(isLight).map(({ id }) => id))
}
