/*
 * Turns the supports a drill needs into translated labels and joins them into one line.
 */
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog, NoEquipmentSupport } from '@/domain/catalog/equipment-catalog'
import { resolveNoEquipmentSupport } from '@/domain/equipment/drill-availability'
import type { Translate } from '@/locales/message-types'

/**
 * The satisfies clause makes a support without a label a type error, while as const keeps the
 * exact message keys for t.
 */
const labelKeyBySupport = {
  hanging: 'session.noEquipmentSupportHanging',
  parallel: 'session.noEquipmentSupportParallel',
  low_bar: 'session.noEquipmentSupportLowBar',
  raised_surface: 'session.noEquipmentSupportRaisedSurface',
  anchored_feet: 'session.noEquipmentSupportAnchoredFeet',
} as const satisfies Record<NoEquipmentSupport, string>

/** What the drill needs around it when it is done without equipment; empty when nothing. */
export function noEquipmentSupportLabel(drill: DrillRecord, catalog: EquipmentCatalog, t: Translate): string {
  // A missing result is treated as an empty list, which joins to the empty text.
  return (resolveNoEquipmentSupport(drill, catalog) ?? [])
    .map((support) => (support in labelKeyBySupport ? t(labelKeyBySupport[support]) : ''))
    .join(' · ')
}
