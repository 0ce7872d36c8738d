import { scoreSetHss } from '@/domain/muscles/hard-set-score'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { resolveRecordedLoad } from '@/domain/sets/recorded-load'
import { normalizeBodyweightKg, parseOwnWeight } from '@/domain/units/body-weight'
import { resolveLoadMode } from '@/domain/units/load-modes'
import type { LoadValue } from '@/domain/units/load-value'
import { totalLoadKg } from '@/domain/units/load-value'
import { useCatalogStore } from '@/services/catalog/catalog-store'

/** A day holds its own weight to a tenth of a kilogram. Null when no body weighs that. */
export function roundedOwnWeight(weight: LoadValue): LoadValue | null {
  const kg = normalizeBodyweightKg(weight)
  return parseOwnWeight(weight) ?? (kg === null ? null : { value: kg, unit: 'kg' })
}

/** The set as it would have been recorded at that own weight. Throws when its load can't be computed. */
export function setAtOwnWeight(set: LoggedSet, ownWeight: LoadValue): LoggedSet {
  const drill = useCatalogStore().getDrillById(set.drillId)
  if (!drill) throw new Error(`Missing drill ${set.drillId} for bodyweight correction`)
  const load = resolveRecordedLoad({
    ...set,
    ownWeight,
    loadMode: resolveLoadMode(drill),
    percentOwnWeight: drill.percentOwnWeight,
  })
  const { performedOneRm, hss } = scoreSetHss({
    unitId: set.unitId,
    repetitions: set.repetitions ?? 0,
    totalWeightKg: totalLoadKg({ load, addonLoad: set.addonLoad }),
    rir: set.rir,
  })
  return { ...set, ownWeight, load, performedOneRm, hss }
}
