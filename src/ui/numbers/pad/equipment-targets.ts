import { clamp } from '@/domain/basics/numbers'
import { isFiniteNumber } from '@/domain/basics/unknown-values'

/** A ready value that the screen offers for the equipment. */
export interface EquipmentTarget {
  value: number
  label: string
  /** "suggested" marks the load that the app suggests. */
  role?: string
}

export const visibleTargetCount = 4

export const isSuggestedTarget = (target: EquipmentTarget) => target.role === 'suggested'

export function isCurrentTarget(target: EquipmentTarget, reference: number | null): boolean {
  return isFiniteNumber(reference) ? Math.abs(target.value - reference) < 1e-6 : isSuggestedTarget(target)
}

/** The strip starts one before the target nearest to the reference, so that a lighter load is in sight too. */
export function firstVisibleTargetIndex(targets: readonly EquipmentTarget[], reference: number | null): number {
  const anchor = isFiniteNumber(reference) ? reference : ((targets.find(isSuggestedTarget) ?? targets[0])?.value ?? 0)
  const distances = targets.map((target) => Math.abs(target.value - anchor))
  const nearest = distances.indexOf(Math.min(...distances))
  return clamp(nearest - 1, 0, Math.max(0, targets.length - visibleTargetCount))
}
