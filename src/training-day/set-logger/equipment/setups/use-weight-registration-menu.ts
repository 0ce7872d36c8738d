import { computed, ref, shallowRef } from 'vue'
import type { EquipmentLoadSettings } from '@/domain/equipment/load-settings'
import type { WeightUnit } from '@/domain/units/load-value'

export type SetupEditorMode = 'add' | 'edit'
export type QuickCreateKind = 'plate' | 'bar' | 'selectable'

/** Only one surface shows at a time: an editor takes the menu's place. */
export type WeightRegistrationMenuState =
  | { kind: 'closed' }
  | { kind: 'menu' }
  | { kind: 'machine'; mode: SetupEditorMode }
  | { kind: 'quick-create'; weightKind: QuickCreateKind; mode: SetupEditorMode; returnToMenu: boolean }

export type WeightRegistrationMenu = ReturnType<typeof useWeightRegistrationMenu>

/** Which surface of the equipment menu shows, and the choices made in it that are not confirmed yet. */
export function useWeightRegistrationMenu() {
  const state = shallowRef<WeightRegistrationMenuState>({ kind: 'closed' })
  const quickCreate = computed(() => (state.value.kind === 'quick-create' ? state.value : null))

  const flags = {
    showSelectableWeightEditor: ref(false),
    /** Closing the menu without a setup then cancels the start of the exercise. */
    liveStartAwaitingEquipmentSetup: ref(false),
  }
  const pending = {
    /** Those that the menu was opened on. */
    settingsAtOpening: shallowRef<EquipmentLoadSettings | null>(null),
    /** Replaced at every change, never changed in place: load ladders are cached by its identity. */
    pendingEquipmentLoadSettings: shallowRef<EquipmentLoadSettings | null>(null),
    pendingBodyweightOptionalSetupKey: ref<'none' | 'manual' | null>(null),
    pendingPhysicalLoadSetupId: ref<string | null>(null),
    pendingBarPlateUnit: ref<WeightUnit | null>(null),
    pendingEquipmentWeightUnit: ref<WeightUnit | null>(null),
  }

  function hide(): void {
    state.value = { kind: 'closed' }
  }

  function openMenu(): void {
    state.value = { kind: 'menu' }
  }

  return {
    ...flags,
    ...pending,
    showWeightRegistrationMenu: computed(() => state.value.kind === 'menu'),
    showMachineLoadSetupEditor: computed(() => state.value.kind === 'machine'),
    machineLoadEditorMode: computed(() => (state.value.kind === 'machine' ? state.value.mode : 'edit')),
    equipmentWeightQuickCreateKind: computed(() => quickCreate.value?.weightKind ?? null),
    barQuickCreateMode: computed(() => quickCreate.value?.mode ?? 'add'),

    openMenu,
    openMachineEditor(mode: SetupEditorMode): void {
      state.value = { kind: 'machine', mode }
    },
    openQuickCreate(weightKind: QuickCreateKind, mode: SetupEditorMode = 'add'): void {
      state.value = { kind: 'quick-create', weightKind, mode, returnToMenu: state.value.kind === 'menu' }
    },
    closeQuickCreate(returnToMenu = true): void {
      if (returnToMenu && quickCreate.value?.returnToMenu) openMenu()
      else hide()
    },
    /** Keeps the working values. */
    hide,
    reset(): void {
      hide()
      for (const flag of Object.values(flags)) flag.value = false
      for (const choice of Object.values(pending)) choice.value = null
    },
  }
}
