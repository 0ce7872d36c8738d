import {
  isNonEmptyText,
  isNonNegativeNumber,
  isOneOf,
  isRecord,
  isWholeNumber,
  recordOrEmpty,
} from '@/domain/basics/unknown-values'
import type { FrozenPrescriptionAnchor } from '../prescription-types'
import { targetEngineVersion } from '../targets/frozen-anchor'

const frozenSafetyStates = ['clear', 'reload_adjusted', 'rest_blocked'] as const

const figuresByLoadMode: ReadonlyMap<unknown, readonly string[]> = new Map([
  ['external_load', ['loggedLoadMinKg', 'loggedLoadMaxKg', 'suggestedLoggedLoadKg']],
  ['assistance', ['assistanceMinKg', 'assistanceMaxKg', 'suggestedAssistanceKg']],
  ['bodyweight_addon', ['baseLoadKg', 'addonLoadMinKg', 'addonLoadMaxKg', 'suggestedAddonLoadKg']],
])

function hasFigures(record: Record<string, unknown>, fields: readonly string[]): boolean {
  return fields.every((field) => record[field] === null || isNonNegativeNumber(record[field]))
}

function isLoad(value: unknown): boolean {
  if (!isRecord(value)) return false
  const fields = figuresByLoadMode.get(value.mode)
  return fields !== undefined && hasFigures(value, fields)
}

function isTarget(value: unknown): boolean {
  return (
    isRecord(value) &&
    isNonEmptyText(value.kind) &&
    isWholeNumber(value.plannedWorkSetCount) &&
    hasFigures(value, ['plannedWorkSetCount', 'repMin', 'repMax', 'targetRirMin', 'targetRirMax']) &&
    (value.load === null || isLoad(value.load))
  )
}

function isCurrentAnchor(value: unknown): value is FrozenPrescriptionAnchor {
  return (
    isRecord(value) &&
    value.targetEngineVersion === targetEngineVersion &&
    [value.dayId, value.sourceExerciseInstanceId, value.baseTargetId, value.effectiveTargetId, value.frozenAt].every(
      isNonEmptyText,
    ) &&
    isWholeNumber(value.drillId) &&
    isOneOf(frozenSafetyStates, value.safetyState) &&
    isTarget(value.baseTarget) &&
    isTarget(value.effectiveTarget)
  )
}

/** The stored anchors that can still apply. One that can't would keep its exercise from being frozen anew. */
export function parseStoredAnchors(stored: unknown): Map<string, FrozenPrescriptionAnchor> {
  const anchors = new Map<string, FrozenPrescriptionAnchor>()
  for (const [key, value] of Object.entries(recordOrEmpty(stored))) {
    if (isCurrentAnchor(value)) anchors.set(key, value)
  }
  return anchors
}
