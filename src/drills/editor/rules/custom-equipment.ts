/*
 * Turns the draft's equipment choices into the form a drill stores: a custom item built on a
 * catalogue key, and one detail row for each piece of equipment. customEquipmentName decides
 * whether a custom item exists at all, and the other functions rely on its blank result. Detail
 * rows are looked up in the edited drill before new ones are made.
 */
import { isOneOf } from '@/domain/basics/unknown-values'
import {
  type CustomEquipment,
  type DrillEquipmentDetail,
  type EquipmentRole,
  selectorModalityKeys,
} from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { getEquipmentMeta } from '@/domain/catalog/equipment-meta'
import type { DrillEditorDraft } from '../editor-draft'
import type { EditorSetting } from '../editor-setting'
import { isOpenKey } from './equipment-keys'

type ModalityKey = CustomEquipment['modalityKey']

const maxSlugLength = 64
const selectorModalityByModality: Readonly<Record<string, ModalityKey>> = {
  machine: 'machine',
  calisthenics: 'bodyweight',
  free: 'free_weights',
}

function equipmentModalityKey(key: string | null, catalog: EquipmentCatalog | null): ModalityKey {
  const meta = getEquipmentMeta(key, catalog)
  const stated = meta?.selectorModalityKey
  // A recognised selector modality is taken as it stands. Otherwise the general modality is
  // mapped, so 'free' becomes 'free_weights', and whatever has no mapping ends as 'other'.
  return isOneOf(selectorModalityKeys, stated)
    ? stated
    : (selectorModalityByModality[meta?.modalityKey ?? ''] ?? 'other')
}

function slugOf(name: string): string {
  // NFKD splits an accented letter into the letter and its mark, and the mark is then removed. A
  // letter that does not decompose, such as 'ø', becomes a hyphen: 'Blå Bøyle' gives 'bla-b-yle'.
  const plain = name
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
  // Each run of other characters collapses into one hyphen, so removing a single one at either end
  // is enough. A name with no usable characters falls back to 'custom'.
  return (
    plain
      .replace(/[^a-z0-9]+/g, '-')
      .replace(/^-|-$/g, '')
      .slice(0, maxSlugLength) || 'custom'
  )
}

export function customEquipmentName(draft: DrillEditorDraft): string {
  // A label may still be in the draft after the switch is turned off, and it must not count then.
  return draft.customEquipmentEnabled ? draft.customEquipmentLabel.trim() : ''
}

export function lacksCustomName(draft: DrillEditorDraft): boolean {
  return draft.customEquipmentEnabled && !customEquipmentName(draft)
}

export function buildCustomEquipment(
  draft: DrillEditorDraft,
  { equipment }: EditorSetting,
  key: string | null,
): CustomEquipment | null {
  const label = customEquipmentName(draft)
  // Both parts are required, since the filter key is made from the base key and the name.
  if (!label || !key) return null
  return {
    label,
    modalityKey: equipmentModalityKey(key, equipment),
    baseEquipmentKey: key,
    filterKey: `custom:${key}:${slugOf(label)}`,
  }
}

/** An edited drill's rows keep their counts and notes, and its optional loads, which no control shows, stay. */
export function buildEquipmentDetails(
  draft: DrillEditorDraft,
  setting: EditorSetting,
  primaryKey: string | null,
): DrillEquipmentDetail[] {
  const stored = setting.drill?.equipmentDetails ?? []
  // Key and role must both match, so a row stored as an attachment does not lend its count or
  // notes to the same equipment used as support.
  const rowOf = (equipmentKey: string, role: EquipmentRole): DrillEquipmentDetail =>
    stored.find((row) => row.equipmentKey === equipmentKey && row.role === role) ?? {
      equipmentKey,
      role,
      equipmentCount: null,
      usageEn: null,
      usageNo: null,
    }
  // The main equipment is left out here, as it already has its own row and would otherwise be
  // listed twice.
  const rowsOf = (keys: string[], role: EquipmentRole) =>
    keys.filter((key) => key !== primaryKey).map((key) => rowOf(key, role))
  // Support keys must also be open in this setting, while attachments are taken as the draft has
  // them.
  return [
    ...(primaryKey ? [rowOf(primaryKey, 'primary')] : []),
    ...rowsOf(
      draft.localRequiredSupportEquipmentKeys.filter((key) => isOpenKey(key, setting)),
      'required_support',
    ),
    ...rowsOf(draft.localAttachmentEquipmentKeys, 'attachment'),
    ...stored.filter(({ role }) => role === 'optional_load'),
  ]
}
