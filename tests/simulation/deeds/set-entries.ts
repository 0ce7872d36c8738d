import type { SetEntryFields } from '@/domain/api/set-wire'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { warmupRir } from '@/domain/sets/rir-scale'
import { resolveLoadMode } from '@/domain/units/load-modes'
import type { LoadValue } from '@/domain/units/load-value'
import { trackingModeForUnit, unitTracksRir } from '@/domain/units/tracking-types'
import type { Dice } from '../dice'

function loadEntry(dice: Dice, drill: DrillRecord): SetEntryFields | null {
  const load = (most: number): LoadValue => ({
    value: dice.between(1, most / 2.5) * 2.5,
    unit: dice.chance(0.8) ? 'kg' : 'lb',
  })
  const mode = resolveLoadMode(drill)
  if (mode === 'assisted') return { assistanceLoad: load(50) }
  if (mode === 'bodyweight') return { addonLoad: load(50) }
  return mode === 'weight' ? { load: load(150) } : null
}

/** One value for each field that the logger has for this drill. */
export function entriesFor(dice: Dice, drill: DrillRecord): SetEntryFields[] {
  const tracks = (measure: string) => trackingModeForUnit(drill).includes(measure)
  return [
    tracks('reps') && { repetitions: dice.between(1, 30) },
    tracks('time') && { minute: dice.between(0, 2), second: dice.between(1, 59) },
    tracks('distance') && { meter: dice.between(1, 100) * 10 },
    loadEntry(dice, drill),
    unitTracksRir(drill.unitId) && { rir: dice.chance(0.2) ? warmupRir : dice.between(0, 3) },
  ].flatMap((entry) => entry || [])
}
