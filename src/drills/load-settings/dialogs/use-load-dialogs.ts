/*
 * Holds the state of the load dialogs: the open section, the unit shown and the machine being
 * added. Changes go out through editing.send at once, while editing.commit saves them separately,
 * so cancelling means sending the settings from before. A new bar is handed to the numeric entry
 * together with those settings. A new machine has several fields, so it is tracked here in
 * addition until it is saved or cancelled.
 */
import { computed, ref, shallowRef } from 'vue'
import { catalogDefaultLoadRange } from '@/domain/equipment/catalog-defaults'
import { machineRangeFault } from '@/domain/equipment/edits/machine-range'
import { withSetup } from '@/domain/equipment/edits/setup-replacement'
import { keepSetups } from '@/domain/equipment/load-defaults'
import type {
  BarLoadSetup,
  EquipmentLoadSettings,
  EquipmentLoadSetup,
  FixedIncrementLoadSetup,
} from '@/domain/equipment/load-settings'
import { type LoadUnitMode, unitsOfLoadUnitMode } from '@/domain/equipment/load-unit-mode'
import { listEquipmentSetups } from '@/domain/equipment/setup-resolution'
import type { WeightUnit } from '@/domain/units/load-value'
import { platesTarget, unitTargetOf } from '../load-equipment'
import type { LoadSectionKey } from '../sections/load-summaries'
import type { LoadEditing } from '../use-load-editing'
import { newMachineInUnit, newSetupFields } from './load-edits'
import { useNumericEntry } from './use-numeric-entry'

export type LoadDialogsState = ReturnType<typeof useLoadDialogs>

/** The open dialog of the load settings editor, and the bars and machines that are added and deleted in it. */
export function useLoadDialogs(editing: LoadEditing) {
  const { settings, catalog } = editing
  const entry = useNumericEntry(editing)
  const opened = shallowRef<{ section: LoadSectionKey; equipmentKey: string } | null>(null)
  const unit = ref<WeightUnit>('kg')
  /** The entry keeps a copy of its own, so cancelling a field leaves the new machine in place. */
  const addition = shallowRef<{ setupId: string; settingsBefore: EquipmentLoadSettings } | null>(null)

  // Looked up by id in the current settings and not stored, so edits to its fields show at once;
  // undefined while no machine is being added.
  const newMachine = computed(() =>
    settings.value.setups
      .filter((setup) => setup.kind === 'fixed_increment')
      .find(({ id }) => id === addition.value?.setupId),
  )

  function unitInUse(equipmentKey: string, wanted: WeightUnit): WeightUnit {
    const units = editing.unitsOf(equipmentKey)
    // If only kg is in use and lb is wanted, the answer is kg. With no unit in use, the wanted one
    // stands.
    return units.includes(wanted) ? wanted : (units[0] ?? wanted)
  }

  function open(section: LoadSectionKey, equipmentKey: string) {
    opened.value = { section, equipmentKey }
    unit.value = unitInUse(equipmentKey, editing.preferredUnit.value)
  }

  function close() {
    opened.value = null
  }

  // The unit shown follows only when the editing accepts the mode, and then takes the first of the
  // mode's units.
  function chooseUnitMode(equipmentKey: string, mode: LoadUnitMode) {
    if (editing.chooseUnitMode(unitTargetOf(equipmentKey, catalog.value), mode))
      unit.value = unitsOfLoadUnitMode(mode)[0]
  }

  function addBar(equipmentKey: string) {
    // Taken before the send, which replaces settings.value; read later, it would contain the new
    // bar and Cancel would keep it.
    const settingsBefore = settings.value
    const [plateUnit] = unitsOfLoadUnitMode(editing.unitModeOf(platesTarget))
    const emptyWeight = { value: 0, unit: plateUnit }
    const bar: BarLoadSetup = { ...newSetupFields(settingsBefore, equipmentKey), kind: 'bar', emptyWeight, plateUnit }
    // The field opens only if the send went through, since there would be no bar to edit
    // otherwise.
    if (editing.send(withSetup(settingsBefore, bar).settings))
      entry.openField(bar, 'emptyWeight', { isNew: true, settingsBefore })
  }

  /** Without its last bar or machine the equipment itself is gone, which is the host's to decide and to save. */
  function deleteSetup({ id, kind, equipmentKey }: EquipmentLoadSetup) {
    const next = keepSetups(settings.value, (setup) => setup.id !== id)
    // Closes the number field if it is open on this setup, so that no later key writes to a setup
    // that is gone.
    entry.closeFor(id)
    editing.send(next)
    // Looks for setups of the same kind. With two machines, deleting the first commits and
    // deleting the second asks the host to remove the equipment.
    if (listEquipmentSetups(next, equipmentKey).some((setup) => setup.kind === kind)) editing.commit()
    else editing.removeEquipment(equipmentKey)
  }

  function addMachine(equipmentKey: string) {
    // One addition at a time: a second would overwrite settingsBefore, and cancelling it would
    // then leave the first machine behind.
    if (addition.value) return
    const settingsBefore = settings.value
    const machine: FixedIncrementLoadSetup = {
      ...newSetupFields(settingsBefore, equipmentKey),
      kind: 'fixed_increment',
      ...catalogDefaultLoadRange(equipmentKey, unitInUse(equipmentKey, unit.value), catalog.value),
    }
    if (editing.send(withSetup(settingsBefore, machine).settings))
      addition.value = { setupId: machine.id, settingsBefore }
  }

  function chooseNewMachineUnit(chosen: WeightUnit) {
    const machine = newMachine.value
    // The minimum's unit stands for the whole machine. Going on with the same unit would round
    // edited values to halves, so 51.3 would become 51.5.
    if (!machine || machine.minimum.unit === chosen) return
    editing.send(withSetup(settings.value, newMachineInUnit(machine, chosen, catalog.value)).settings)
  }

  function saveNewMachine() {
    // A range with a fault is not saved; the addition goes on, so the machine can still be
    // corrected or cancelled.
    if (!newMachine.value || machineRangeFault(newMachine.value)) return
    // Ends the addition without touching the settings, which already hold the machine.
    addition.value = null
    editing.commit()
  }

  function cancelNewMachine() {
    if (!addition.value) return
    // An open field of this machine goes first, so that it can't outlive the machine. Sending
    // settingsBefore then takes back the machine with its field edits and unit changes, and as
    // nothing was committed, no commit follows.
    entry.closeFor(addition.value.setupId)
    editing.send(addition.value.settingsBefore)
    addition.value = null
  }

  return {
    entry,
    opened,
    unit,
    newMachine,
    open,
    close,
    chooseUnitMode,
    addBar,
    deleteSetup,
    addMachine,
    chooseNewMachineUnit,
    saveNewMachine,
    cancelNewMachine,
  }
}
