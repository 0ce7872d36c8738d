import type { DrillRecord } from '@/domain/catalog/drill-record'
import { resolveLoadMode } from '@/domain/units/load-modes'
import { trackedFieldsOf, trackingModeForUnit } from '@/domain/units/tracking-types'
import { translate } from '@/services/i18n/translate'
import type { RoundLoggingMode } from '@/training-day/set-logger/core/view-state'
import { allowsRoundWithoutTime } from '../core/round-mode'

export interface RoundModeOption {
  mode: RoundLoggingMode
  label: string
  description: string
}

type RoundDrill = Pick<DrillRecord, 'unitId' | 'loadModifier'>

/** What a round of the drill records, with and without its time. */
function recordsKeysOf(drill: RoundDrill) {
  const { load, distance, repetitions } = trackedFieldsOf(drill.unitId, resolveLoadMode(drill))
  if (load && repetitions) {
    return ['drill.liveDeckRoundRecordsWeightRepsTime', 'drill.liveDeckRoundRecordsWeightRepsWithoutTime'] as const
  }
  if (load) {
    return [
      'drill.liveDeckRoundRecordsWeightDistanceTime',
      'drill.liveDeckRoundRecordsWeightDistanceWithoutTime',
    ] as const
  }
  const withoutTime = 'drill.liveDeckRoundModeNoneBody'
  if (distance) return ['drill.liveDeckRoundRecordsDistanceTime', withoutTime] as const
  return [
    repetitions ? 'drill.liveDeckRoundRecordsRepsOrTime' : 'drill.liveDeckRoundRecordsTimeOnly',
    withoutTime,
  ] as const
}

export function roundModeOptions(drill: RoundDrill): RoundModeOption[] {
  const [recordsKey, withoutTimeKey] = recordsKeysOf(drill)
  const timed = (mode: RoundLoggingMode, name: 'Stopwatch' | 'Countdown' | 'Manual' | 'DistanceManual') => ({
    mode,
    label: translate(`drill.liveDeckRoundMode${name}`),
    description: `${translate(recordsKey)} ${translate(`drill.liveDeckRoundMode${name}Body`)}`,
  })
  const options = [
    timed('stopwatch', 'Stopwatch'),
    timed('countdown', 'Countdown'),
    timed('manual', trackedFieldsOf(drill.unitId).distance ? 'DistanceManual' : 'Manual'),
  ]
  if (!allowsRoundWithoutTime(trackingModeForUnit(drill))) return options
  return [
    ...options,
    { mode: 'none', label: translate('drill.liveDeckRoundModeNone'), description: translate(withoutTimeKey) },
  ]
}
