import type { Wording } from '@/locales/message-types'
import type { DrillRecord } from '../catalog/drill-record'
import { totalLoadKg, type WeightUnit } from '../units/load-value'
import { displayItemCount } from '../units/weight-display'
import { formatWeight, formatWeightExact } from '../units/weight-format'
import { bodyweightLoadText, loadBesideBody } from './bodyweight-load-text'
import { isLiftedOnBar, type LoggedSet } from './logged-set'
import { estimateOneRepMax } from './one-rep-max'

export type WeighedDrill = Pick<
  DrillRecord,
  'unitId' | 'calisthenics' | 'loadModifier' | 'defaultEquipmentCount' | 'weightDisplayMode'
>

/** A set's weight and 1RM in the unit that it was logged in. A pair of dumbbells is "2×20 kg". */
export function loggedWeightTexts(
  set: LoggedSet,
  drill: WeighedDrill | null | undefined,
  preferredUnit: WeightUnit | null | undefined,
  wording: Wording,
): { weight: string; oneRepMax: string } {
  const { locale } = wording
  const besideBody = loadBesideBody(set, drill)
  // Nobody has typed the body's share, which is stored in kilograms.
  const typedLoad = besideBody ? besideBody.load : (set.assistanceLoad ?? set.addonLoad ?? set.load)
  const unit = typedLoad?.unit ?? preferredUnit ?? 'kg'
  const itemCount = displayItemCount(set, drill)
  const countPrefix = itemCount > 1 ? `${itemCount}×` : ''
  const totalKg = totalLoadKg(set)
  const oneRepMaxKg = estimateOneRepMax(set.repetitions ?? 0, totalKg)
  return {
    weight:
      bodyweightLoadText(set, drill, preferredUnit, wording) ??
      countPrefix + formatWeight(totalKg / itemCount, unit, locale, isLiftedOnBar(set) ? { roundToQuarter: true } : {}),
    oneRepMax: countPrefix + formatWeightExact(oneRepMaxKg / itemCount, unit, locale),
  }
}
