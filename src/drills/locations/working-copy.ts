/*
 * Keeps two states of one location's equipment side by side: what was last loaded, in plain
 * variables, and what is being edited, in two shallow refs. `load` sets the first and copies it
 * into the second, and `discardEdits` repeats that copying. The caller compares `unedited` with
 * `edited` to find what to save, and asks `isCopyOf` first, since the copy may belong to another
 * location.
 */
import { shallowRef } from 'vue'
import { compareText } from '@/domain/basics/lists'
import type { DrillRecord } from '@/domain/catalog/drill-record'
import type { EquipmentCatalog } from '@/domain/catalog/equipment-catalog'
import { deriveAvailableVariantFamilyIds } from '@/domain/equipment/drill-availability'
import {
  type AvailableEquipment,
  type EquipmentProfile,
  equipmentProfilesEqual,
} from '@/domain/equipment/equipment-profile'
import { expandRequiredEquipmentKeys } from '@/domain/equipment/equipment-selection'
import { pruneEquipmentLoadSettings } from '@/domain/equipment/load-defaults'
import { cloneEquipmentLoadSettings, emptyEquipmentLoadSettings } from '@/domain/equipment/load-settings'

/**
 * The equipment of one location while it is being edited. Records are replaced, never changed. The loads stand
 * apart from the equipment, so that a key on the number pad rebuilds no cards.
 */
export function createWorkingCopy() {
  // Null until a location is loaded, and again after `load` is given null. No location matches it
  // then, so `isCopyOf` answers false.
  let locationId: string | null = null
  let savedEquipment: AvailableEquipment = { selectedEquipmentKeys: [], availableVariantFamilyIds: [] }
  let savedLoadSettings = emptyEquipmentLoadSettings
  // A shallow ref notices only a new value. Pushing a key into the list inside it would update no
  // card, and would also alter `savedEquipment`, which is the same object.
  const equipment = shallowRef(savedEquipment)
  const loadSettings = shallowRef(savedLoadSettings)

  function restoreLoadSettings() {
    // The edited loads are a clone, never the saved object itself.
    loadSettings.value = cloneEquipmentLoadSettings(savedLoadSettings)
  }

  function discardEdits() {
    equipment.value = savedEquipment
    restoreLoadSettings()
  }

  function load(location: EquipmentProfile | null, catalog: EquipmentCatalog, drills: readonly DrillRecord[]) {
    // The expanded keys come first, because both the variant families and the pruned loads are
    // worked out from them.
    const selectedEquipmentKeys = expandRequiredEquipmentKeys(catalog, location?.selectedEquipmentKeys ?? [])
    const availableVariantFamilyIds = deriveAvailableVariantFamilyIds({
      drills,
      selectedEquipmentKeys,
      requestedAvailableVariantFamilyIds: location?.availableVariantFamilyIds,
      catalog,
    })
    locationId = location?.id ?? null
    savedEquipment = { selectedEquipmentKeys, availableVariantFamilyIds }
    savedLoadSettings = pruneEquipmentLoadSettings(location?.equipmentLoadSettings, selectedEquipmentKeys, catalog)
    // Loading overwrites whatever was being edited. A caller that wants to keep the edits has to
    // check `hasEdits` before it calls `load`.
    discardEdits()
  }

  const unedited = () => ({ ...savedEquipment, equipmentLoadSettings: savedLoadSettings })
  // The keys are sorted into a new array, so the order in which equipment was ticked doesn't reach
  // the saved profile and the list on screen stays as it is.
  const edited = () => ({
    selectedEquipmentKeys: equipment.value.selectedEquipmentKeys.toSorted(compareText),
    availableVariantFamilyIds: equipment.value.availableVariantFamilyIds,
    equipmentLoadSettings: loadSettings.value,
  })

  return {
    equipment,
    loadSettings,
    load,
    unedited,
    edited,
    discardEdits,
    restoreLoadSettings,
    // Compares the id alone, so a newer state of the same location, from a synchronisation for
    // instance, still counts as the one being edited.
    isCopyOf: (location: EquipmentProfile) => location.id === locationId,
    hasEdits: () => !equipmentProfilesEqual(unedited(), edited()),
  }
}
