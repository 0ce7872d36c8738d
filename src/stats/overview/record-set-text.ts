import type { DrillRecord } from '@/domain/catalog/drill-record'
import { repetitionsText } from '@/domain/naming/counted-words'
import type { LoggedSet } from '@/domain/sets/logged-set'
import type { LoadValue } from '@/domain/units/load-value'
import { formatNumber } from '@/domain/units/number-format'
import { trackingModeForUnit } from '@/domain/units/tracking-types'
import { currentLocale, currentWording, translate } from '@/services/i18n/translate'
import { loggedSetTexts } from '@/widgets/sets/logged-set-texts'

const asLogged = ({ value, unit }: LoadValue) => `${formatNumber(value, currentLocale.value)} ${unit}`

function loadText(set: LoggedSet, drill: DrillRecord | null, totalWeight: string): string | null {
  const { load, assistanceLoad, addonLoad } = set
  if (!['weight_reps', 'weight_distance_time'].includes(trackingModeForUnit(set))) return null
  if (assistanceLoad) return translate('session.programDeloadAssistance', { weight: asLogged(assistanceLoad) })
  if (drill?.calisthenics) {
    return addonLoad?.value
      ? translate('session.programDeloadBodyweightPlus', { weight: asLogged(addonLoad) })
      : translate('session.programDeloadBodyweight')
  }
  return load || addonLoad ? totalWeight : null
}

/** "2×22 kg · 8 reps" */
export function recordSetText(set: LoggedSet, drill: DrillRecord | null): string {
  const { weight, repetitions, distance, duration } = loggedSetTexts(set, drill, null, currentWording())
  return [
    loadText(set, drill, weight),
    repetitions && repetitionsText(repetitions, currentWording()),
    set.meter && set.meter > 0 ? distance : null,
    duration,
  ]
    .filter(Boolean)
    .join(' · ')
}
