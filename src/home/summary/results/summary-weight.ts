import { primaryEquipmentKey } from '@/domain/catalog/drill-equipment'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import { resolveLoadInputUnit } from '@/domain/equipment/setup-resolution'
import type { LoggedSet } from '@/domain/sets/logged-set'
import { totalLoadKg } from '@/domain/units/load-value'
import {
  displayModeDivisor,
  drillWeightDisplayMode,
  type WeightDisplayMode,
  weightPerDisplayItem,
} from '@/domain/units/weight-display'
import { resolveWeightDisplayMode } from '@/domain/units/weight-display-choice'
import { formatWeight, formatWeightExact } from '@/domain/units/weight-format'
import { translate } from '@/services/i18n/translate'
import type { ResultContext } from './result-context'

/** A "registration" weight is written as the lifter will enter it next time. */
export type SummaryWeightPurpose = 'performance' | 'registration' | 'one_rm'

export interface SummaryWeight {
  /** "2×" for a pair of dumbbells. */
  itemCountLabel: string | null
  weightLabel: string
}

function displayModeOf(
  drill: DrillRecord | null,
  purpose: SummaryWeightPurpose,
  context: ResultContext,
): WeightDisplayMode {
  if (purpose !== 'registration') return drillWeightDisplayMode(drill)
  return resolveWeightDisplayMode({
    equipmentKey: primaryEquipmentKey(drill),
    catalogWeightDisplayMode: drill?.weightDisplayMode,
    profileWeightDisplayMode: context.profile?.weightDisplayMode,
    equipmentCatalog: context.equipmentCatalog,
  }).mode
}

export function formatSummaryWeight(
  weightKg: number,
  drillId: number,
  purpose: SummaryWeightPurpose,
  context: ResultContext,
): SummaryWeight {
  const drill = context.drillOf(drillId)
  const mode = displayModeOf(drill, purpose, context)
  const itemCount = displayModeDivisor(mode, drill?.defaultEquipmentCount)
  const { unit } = resolveLoadInputUnit({
    profileWeightUnit: context.profile?.preferredWeightUnit,
    equipmentLoadSettings: context.loadSettings,
    equipmentKey: primaryEquipmentKey(drill),
    drillId,
    groupId: drill?.groupId,
    variantFamilyId: drill?.variantFamilyId,
    equipmentCatalog: context.equipmentCatalog,
  })
  const format = purpose === 'one_rm' ? formatWeightExact : formatWeight
  return {
    itemCountLabel: itemCount > 1 ? `${itemCount}×` : null,
    weightLabel: format(weightPerDisplayItem(weightKg || 0, mode, itemCount), unit, context.locale),
  }
}

/** "2×20 kg". */
export function summaryWeightText({ itemCountLabel, weightLabel }: SummaryWeight): string {
  return `${itemCountLabel ?? ''}${weightLabel}`
}

function repetitionsText(set: LoggedSet, { locale }: ResultContext): string {
  const repetitions = Math.round(set.repetitions ?? 0)
  return repetitions > 0 ? `${repetitions} ${translate('records.reps').toLocaleLowerCase(locale)}` : ''
}

/** "100 kg × 8 reps". */
export function recordSetLabel(set: LoggedSet, context: ResultContext): string {
  const weight = summaryWeightText(formatSummaryWeight(totalLoadKg(set), set.drillId, 'performance', context))
  return [weight, repetitionsText(set, context)].filter(Boolean).join(' × ')
}

/** As a record is written, but without a weight for work that is not tracked by one. */
export function finaleSetLabel(set: LoggedSet | null, context: ResultContext): string {
  if (set?.unitId === 1 || set?.unitId === 3) return recordSetLabel(set, context)
  return (set && repetitionsText(set, context)) || translate('day.summary.programFinale.notLogged')
}
