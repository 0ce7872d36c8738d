import { computed, nextTick } from 'vue'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { withBarsLoadedIn } from '@/domain/equipment/edits/setup-replacement'
import { cloneEquipmentLoadSettings, type EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import {
  applyLoadUnitMode,
  currentLoadUnitMode,
  type LoadUnitMode,
  type LoadUnitTarget,
  loadUnitsInUse,
  unitsOfLoadUnitMode,
} from '@/domain/equipment/load-unit-mode'
import { loadSettingsLimits } from '@/domain/equipment/normalize-load-settings'
import { isSame } from '@/domain/profile/settings-change'
import type { WeightUnit } from '@/domain/units/load-value'
import { translate } from '@/services/i18n/translate'
import { useNotificationStore } from '@/services/notifications/notification-store'
import { unitTargetOf } from './load-equipment'

export interface LoadEditingProps {
  modelValue: EquipmentLoadSettings
  equipmentCatalog: EquipmentCatalog
  preferredWeightUnit: WeightUnit
}

export interface LoadEditingHost {
  update(settings: EquipmentLoadSettings): void
  commit(): void
  removeEquipment(equipmentKey: string): void
}

export type LoadEditing = ReturnType<typeof useLoadEditing>

const limitedLists = ['setups', 'plateWeights', 'plateInventory'] as const

/**
 * How every change reaches the editor's host. `settings` is stale until the next render, so a gesture builds one
 * new record and sends that.
 */
export function useLoadEditing(props: LoadEditingProps, host: LoadEditingHost) {
  const notifications = useNotificationStore()
  const settings = computed(() => props.modelValue)
  const catalog = computed(() => props.equipmentCatalog)
  const preferredUnit = computed(() => props.preferredWeightUnit)

  /** False for an addition past the limits: such settings would be refused by every later save of the location. */
  function send(next: EquipmentLoadSettings): boolean {
    const isTooLong = limitedLists.some(
      (list) => next[list].length > Math.max(loadSettingsLimits[list], settings.value[list].length),
    )
    if (isTooLong) notifications.show(translate('drill.equipmentLandingSaveError'), 'error', 3500)
    else host.update(next)
    return !isTooLong
  }

  /** A tick later, when the host holds the last settings that were sent. */
  function commit() {
    void nextTick(host.commit)
  }

  function sendAndCommit(next: EquipmentLoadSettings): boolean {
    const isSent = send(next)
    if (isSent) commit()
    return isSent
  }

  const unitModeOf = (target: LoadUnitTarget) => currentLoadUnitMode(settings.value, target, preferredUnit.value)

  /** The settings around the last choice of a unit, which drops the weights of the other one. */
  let lastChoice: { before: EquipmentLoadSettings; after: EquipmentLoadSettings } | null = null

  /** What a lifter had entered in that unit, if they only looked at the other one and changed nothing since. */
  function settingsTakenBack(target: LoadUnitTarget, mode: LoadUnitMode): EquipmentLoadSettings | null {
    if (!lastChoice || !isSame(cloneEquipmentLoadSettings(settings.value), lastChoice.after)) return null
    return currentLoadUnitMode(lastChoice.before, target, preferredUnit.value) === mode ? lastChoice.before : null
  }

  function settingsInUnit(target: LoadUnitTarget, mode: LoadUnitMode): EquipmentLoadSettings {
    const next = applyLoadUnitMode({ settings: settings.value, target, mode, catalog: catalog.value })
    return target.kind === 'plates' ? withBarsLoadedIn(next, unitsOfLoadUnitMode(mode)[0]) : next
  }

  /** False when the choice was refused. */
  function chooseUnitMode(target: LoadUnitTarget, mode: LoadUnitMode): boolean {
    if (unitModeOf(target) === mode) return true
    const next = settingsTakenBack(target, mode) ?? settingsInUnit(target, mode)
    lastChoice = { before: settings.value, after: cloneEquipmentLoadSettings(next) }
    return sendAndCommit(next)
  }

  return {
    settings,
    catalog,
    preferredUnit,
    send,
    commit,
    sendAndCommit,
    removeEquipment: host.removeEquipment,
    unitModeOf,
    chooseUnitMode,
    unitsOf: (equipmentKey: string) =>
      loadUnitsInUse(settings.value, unitTargetOf(equipmentKey, catalog.value), preferredUnit.value),
  }
}
