/*
 * Holds the one number a lifter is typing for a load: a new plate, a new weight, or one field of a
 * setup. Opening fills `entry`, and the pad's keys go through `press` to `show`, which stores the
 * entry and passes its value on. For a field that means sending the changed settings with each
 * key, so `cancel` has to put the old setup back. A custom value stays here until `save` adds it
 * to the settings.
 */
import { computed, ref, shallowRef } from 'vue'
import { withSetup } from '@/domain/equipment/edits/setup-replacement'
import { type EquipmentLoadSettings, type EquipmentLoadSetup, setupUnit } from '@/domain/equipment/load-settings'
import type { LoadValue, WeightUnit } from '@/domain/units/load-value'
import type { LoadEditing } from '../use-load-editing'
import { entryKeys, freshNumber, type TypedNumber, valueOfTyped } from './entry-keys'
import { fieldFault, isDuplicateBar, loadOfField, type SetupField, withCustomWeight, withFieldLoad } from './load-edits'
import { withCustomPlate } from './plate-supply'

interface CustomTarget {
  kind: 'plate' | 'weight'
  equipmentKey: string
}

interface FieldTarget {
  kind: 'field'
  equipmentKey: string
  setupId: string
  field: SetupField
  /** A new bar may be marked in either unit; a new machine is saved by its own dialog. */
  isNew: boolean
}

export interface OpenEntry extends TypedNumber {
  target: CustomTarget | FieldTarget
  unit: WeightUnit
  /** With the setup that Cancel goes back to. */
  settingsBefore: EquipmentLoadSettings
}

export type NumericEntry = ReturnType<typeof useNumericEntry>

/** One number typed on the pad. A field of a setup shows each key at once, but only Save commits it. */
export function useNumericEntry(editing: LoadEditing) {
  const { settings } = editing
  const entry = shallowRef<OpenEntry | null>(null)
  const padHeight = ref(0)
  // Taken off `padHeight` to get `coveredHeight`: a pad of 300 dragged by 120 covers 180, and an
  // offset past the height covers 0.
  const padDragOffset = ref(0)
  /** A custom value that was cancelled fills the next entry of its kind. */
  const pendingValues = { plate: 0, weight: 0 }

  // Looks the setup up by id each time, because every key replaces its record in the settings. It
  // gives undefined once the setup has been removed.
  const setupOf = ({ setupId }: FieldTarget, within = settings.value) => within.setups.find(({ id }) => id === setupId)

  // The typed number, not the stored one: that never falls below 0.1, and a cleared field must not pass for it.
  const value = computed(() => (entry.value ? valueOfTyped(entry.value) : 0))
  // Custom values have no fault here; for them `isValid` only asks for more than 0.
  const fault = computed(() => {
    if (entry.value?.target.kind !== 'field') return null
    const { target, unit } = entry.value
    const setup = setupOf(target)
    return setup ? fieldFault(setup, target.field, { value: value.value, unit }) : null
  })
  // Zero passes only for a setup's `minimum`, and only without a fault. A plate of 0 cannot be
  // saved.
  const isValid = computed(() => {
    const target = entry.value?.target
    const mayBeZero = target?.kind === 'field' && target.field === 'minimum'
    return fault.value === null && (mayBeZero || value.value > 0)
  })

  function openCustom(target: CustomTarget, unit: WeightUnit) {
    // The pending value is kept by kind alone, so a weight cancelled for one equipment is offered
    // for the next, whatever its unit.
    entry.value = { target, unit, settingsBefore: settings.value, ...freshNumber(pendingValues[target.kind]) }
  }

  // A caller that has just added the setup can pass the settings from before it as
  // `settingsBefore`; `cancel` then finds no earlier setup and removes the new one.
  function openField(
    setup: EquipmentLoadSetup,
    field: SetupField,
    { isNew = false, settingsBefore = settings.value } = {},
  ) {
    const load = loadOfField(setup, field)
    const unit = load?.unit ?? setupUnit(setup) ?? editing.preferredUnit.value
    const target: FieldTarget = { kind: 'field', equipmentKey: setup.equipmentKey, setupId: setup.id, field, isNew }
    entry.value = { target, unit, settingsBefore, ...freshNumber(load?.value ?? 0) }
  }

  function show(next: OpenEntry) {
    // This has to come first: `value` is computed from `entry`, and both the pending value and the
    // sent load read it below.
    entry.value = next
    const { target, unit } = next
    if (target.kind !== 'field') {
      pendingValues[target.kind] = value.value
      return
    }
    const setup = setupOf(target)
    if (setup)
      editing.send(withSetup(settings.value, withFieldLoad(setup, target.field, { value: value.value, unit })).settings)
  }

  function press(key: (shown: TypedNumber) => TypedNumber) {
    if (entry.value) show({ ...entry.value, ...key(entry.value) })
  }

  function chooseUnit(unit: WeightUnit) {
    // The number is kept and not converted: 20 kg becomes 20 lb. Choosing the unit already shown
    // changes nothing.
    if (entry.value && unit !== entry.value.unit) show({ ...entry.value, unit, isFresh: true })
  }

  function close() {
    entry.value = null
  }

  /** Only the setup goes back: another phone may have changed the rest since. */
  function cancel() {
    if (entry.value?.target.kind === 'field') {
      const { target, settingsBefore } = entry.value
      // An empty list makes `flatMap` drop the setup, which is how a new bar disappears on Cancel.
      // If the setup is already gone from the current settings, nothing matches and it is not
      // brought back.
      const before = setupOf(target, settingsBefore) ?? []
      const setups = settings.value.setups.flatMap((setup) => (setup.id === target.setupId ? before : setup))
      editing.send({ ...settings.value, setups })
    }
    close()
  }

  function saveCustom({ kind, equipmentKey }: CustomTarget, load: LoadValue) {
    const next =
      kind === 'plate' ? withCustomPlate(settings.value, load) : withCustomWeight(settings.value, equipmentKey, load)
    // A refused addition leaves the pad open with its number, and the pending value is cleared
    // only after a successful one.
    if (!editing.sendAndCommit(next)) return
    pendingValues[kind] = 0
    close()
  }

  function saveField(target: FieldTarget, settingsBefore: EquipmentLoadSettings) {
    const setup = setupOf(target)
    // A bar that equals another one is not kept twice: the entry is undone as if it had been
    // cancelled.
    if (!setup || isDuplicateBar(settings.value, setup)) return cancel()
    close()
    if (target.isNew && setup.kind === 'fixed_increment') return
    // Counts from the setup before the entry, so revision 3 is saved as 4 however many keys were
    // pressed. A new bar has no earlier setup and counts from its own revision.
    const revision = (setupOf(target, settingsBefore) ?? setup).revision + 1
    editing.sendAndCommit(withSetup(settings.value, { ...setup, revision }).settings)
  }

  function save() {
    if (!entry.value || !isValid.value) return
    const { target, unit, settingsBefore } = entry.value
    if (target.kind === 'field') saveField(target, settingsBefore)
    else saveCustom(target, { value: value.value, unit })
  }

  /** For a setup that is gone: there is nothing left to go back to. */
  function closeFor(setupId: string) {
    if (entry.value?.target.kind === 'field' && entry.value.target.setupId === setupId) close()
  }

  return {
    current: entry,
    value,
    fault,
    isValid,
    padHeight,
    padDragOffset,
    coveredHeight: computed(() => (entry.value ? Math.max(0, padHeight.value - padDragOffset.value) : 0)),
    openCustom,
    openField,
    typeDigit: (digit: string) => press((shown) => entryKeys.digit(shown, digit)),
    typeDecimal: () => press(entryKeys.decimal),
    backspace: () => press(entryKeys.backspace),
    clear: () => press(entryKeys.clear),
    step: (step: number) => press((shown) => entryKeys.step(shown, step)),
    chooseUnit,
    save,
    cancel,
    closeFor,
  }
}
