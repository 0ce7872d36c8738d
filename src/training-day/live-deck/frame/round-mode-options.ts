import type { DrillRecord } from '@/domain/catalog/drill-record'
import { translate } from '@/services/i18n/translate'
import type { RoundLoggingMode } from '../core/deck-types'
import { allowsRoundWithoutTime } from '../core/round-mode'

export interface RoundModeOption {
  mode: RoundLoggingMode
  label: string
  description: string
}

interface RoundDrill {
  drill: Pick<DrillRecord, 'unitId' | 'loadModifier'> | null
  distanceBased: boolean
  timeOnlyBased: boolean
  allowNoTime: boolean
}

/** What a round of the drill records, with and without its time. */
function recordsKeysOf({ drill, distanceBased, timeOnlyBased }: RoundDrill) {
  if (drill?.unitId === 6 && drill.loadModifier === 'weighted') {
    return ['drill.liveDeckRoundRecordsWeightRepsTime', 'drill.liveDeckRoundRecordsWeightRepsWithoutTime'] as const
  }
  if (drill?.unitId === 3) {
    return [
      'drill.liveDeckRoundRecordsWeightDistanceTime',
      'drill.liveDeckRoundRecordsWeightDistanceWithoutTime',
    ] as const
  }
  const withoutTime = 'drill.liveDeckRoundModeNoneBody'
  if (distanceBased) return ['drill.liveDeckRoundRecordsDistanceTime', withoutTime] as const
  return [
    timeOnlyBased ? 'drill.liveDeckRoundRecordsTimeOnly' : 'drill.liveDeckRoundRecordsRepsOrTime',
    withoutTime,
  ] as const
}

export function roundModeOptions(round: RoundDrill): RoundModeOption[] {
  const [recordsKey, withoutTimeKey] = recordsKeysOf(round)
  const timed = (mode: RoundLoggingMode, name: 'Stopwatch' | 'Countdown' | 'Manual' | 'DistanceManual') => ({
    mode,
    label: translate(`drill.liveDeckRoundMode${name}`),
    description: `${translate(recordsKey)} ${translate(`drill.liveDeckRoundMode${name}Body`)}`,
  })
  const options = [
    timed('stopwatch', 'Stopwatch'),
    timed('countdown', 'Countdown'),
    timed('manual', round.distanceBased ? 'DistanceManual' : 'Manual'),
  ]
  if (!allowsRoundWithoutTime(round)) return options
  return [
    ...options,
    { mode: 'none', label: translate('drill.liveDeckRoundModeNone'), description: translate(withoutTimeKey) },
  ]
}
