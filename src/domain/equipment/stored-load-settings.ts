import { isRecord, listOrEmpty, recordOrEmpty } from '../basics/unknown-values'
import { cloneEquipmentLoadSettings, type EquipmentLoadSettings } from './load-settings'

/**
 * Copies stored settings without judging their values, so that one bad weight doesn't cost a location all the
 * others. Only entries too broken to be read at all are left out.
 */
export function copyStoredLoadSettings(value: unknown): EquipmentLoadSettings {
  const raw = recordOrEmpty(value)
  const readable: Record<string, unknown> = {
    ...raw,
    setups: listOrEmpty(raw.setups).filter(hasSetupShape),
    setupSelections: listOrEmpty(raw.setupSelections).filter(isRecord),
    plateWeights: listOrEmpty(raw.plateWeights).filter(isRecord),
    plateInventory: listOrEmpty(raw.plateInventory).filter((item) => holdsRecords(item, 'weight')),
  }
  return cloneEquipmentLoadSettings(readable)
}

function hasSetupShape(value: unknown): boolean {
  const { kind, values, secondaryScale } = recordOrEmpty(value)
  if (kind === 'bar') return holdsRecords(value, 'emptyWeight')
  if (kind === 'selectable_values') return Array.isArray(values) && values.every(isRecord)
  const hasReadableScale = !secondaryScale || holdsRecords(secondaryScale, 'minimum', 'maximum', 'increment')
  return kind === 'fixed_increment' && holdsRecords(value, 'minimum', 'increment') && hasReadableScale
}

function holdsRecords(value: unknown, ...fields: string[]): boolean {
  return isRecord(value) && fields.every((field) => isRecord(value[field]))
}
